import {useEffect, useRef} from 'react'

import {sIsMember} from '@/core/member/cells'
import {pushDestination} from '@/core/navigation/openRoute'
import type {PrevRoute} from '@/core/navigation/routes'
import {useCellValue} from '@/core/state/useCell'

export const OPEN_AFTER_MS = 100

/**
 * Opens the screen that a guest had asked for before the sign-in, as soon as the session is active.
 */
export function usePrevRoute(prevRoute: PrevRoute | undefined) {
  const isMember = useCellValue(sIsMember)
  const lastOpened = useRef<PrevRoute>(undefined)

  useEffect(() => {
    const {screen: name, params} = prevRoute ?? {}
    // If the member has to sign in again, the tabs may still have the earlier `prevRoute`. Its
    // screen must not open twice.
    if (!isMember || !name || prevRoute === lastOpened.current) return
    const timer = setTimeout(() => {
      lastOpened.current = prevRoute
      pushDestination({name, params})
    }, OPEN_AFTER_MS)
    return () => clearTimeout(timer)
  }, [isMember, prevRoute])
}
