import {useEffect, useEffectEvent} from 'react'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {useCellValue} from '@/core/state/useCell'

import {aOrderPushCount, aRefetchTransaction} from './state'

/** Calls `reload` while orders have changed and its screen is in front: on each return and push. */
export function useOnOrdersChanged(reload: () => void) {
  const haveChanged = useCellValue(aRefetchTransaction)
  const pushCount = useCellValue(aOrderPushCount)
  const isOnScreen = useIsOnScreen()
  const onChange = useEffectEvent(reload)

  useEffect(() => {
    if (haveChanged && isOnScreen) onChange()
  }, [haveChanged, isOnScreen, pushCount])
}
