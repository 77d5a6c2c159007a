import {useEffect} from 'react'

import {sIsMember} from '@/core/member/cells'
import {pushDestination} from '@/core/navigation/openRoute'
import type {PrevRoute} from '@/core/navigation/routes'
import {useCellValue} from '@/core/state/useCell'

const OPEN_AFTER_MS = 100

/** Opens the screen that a guest had asked for, as soon as the screens see the member. */
export function usePrevRoute(prevRoute: PrevRoute | undefined) {
  const isMember = useCellValue(sIsMember)

  useEffect(() => {
    if (!isMember || !prevRoute?.screen) return
    const destination = {name: prevRoute.screen, params: prevRoute.params}
    const timer = setTimeout(() => pushDestination(destination), OPEN_AFTER_MS)
    return () => clearTimeout(timer)
  }, [isMember, prevRoute])
}
