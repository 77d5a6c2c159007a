import {useEffect, useEffectEvent, useRef} from 'react'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {useCellValue} from '@/core/state/useCell'

import {aOrderPushCount, aRefetchTransaction} from './state'

/**
 * Calls `reload` while orders have changed and its screen is in front: on each return and push. Not at
 * its opening, when the screen loads anyway.
 */
export function useOnOrdersChanged(reload: () => void) {
  const haveChanged = useCellValue(aRefetchTransaction)
  const pushCount = useCellValue(aOrderPushCount)
  const isOnScreen = useIsOnScreen()
  const isOpen = useRef(false)
  const onChange = useEffectEvent(reload)

  useEffect(() => {
    if (isOpen.current && haveChanged && isOnScreen) onChange()
    isOpen.current = true
  }, [haveChanged, isOnScreen, pushCount])
}

/** Calls `reload` for each push, and other news, about an order while its screen is open or covered. */
export function useOnOrderPush(reload: () => void) {
  const pushCount = useCellValue(aOrderPushCount)
  const countAtOpening = useRef(pushCount)
  const onPush = useEffectEvent(reload)

  useEffect(() => {
    if (pushCount !== countAtOpening.current) onPush()
  }, [pushCount])
}
