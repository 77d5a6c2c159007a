import {useEffect, useEffectEvent, useRef} from 'react'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {useCellValue} from '@/core/state/useCell'

import {aOrderPushCount, aRefetchTransaction} from './state'

/**
 * Calls `reload` when an order changes while the screen is in front. After the first change, each
 * return to the screen reloads too, since more orders may have changed.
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

/** Calls `reload` when an order changes, even while another screen covers this one. */
export function useOnOrderPush(reload: () => void) {
  const pushCount = useCellValue(aOrderPushCount)
  const countAtOpening = useRef(pushCount)
  const onPush = useEffectEvent(reload)

  useEffect(() => {
    if (pushCount !== countAtOpening.current) onPush()
  }, [pushCount])
}
