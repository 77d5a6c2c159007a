import {useEffect, useEffectEvent} from 'react'

import {backKey} from '@/platform/backKey/backKey'

/** Takes the phone's back key while mounted. A handler that returns true consumes the press. */
export function useBackBehave(handler: () => boolean | undefined) {
  const onBackPress = useEffectEvent(handler)
  useEffect(() => backKey.subscribe(() => onBackPress()), [])
}

export const useHardwareBackButton = useBackBehave
