import {useEffect, useEffectEvent, useRef} from 'react'

import {useIsOnScreen} from './useIsOnScreen'

/** Calls back each time the screen comes to the front after it has been behind another. */
export function useOnReturn(onReturn: () => void) {
  const isOnScreen = useIsOnScreen()
  const wasOnScreen = useRef(isOnScreen)
  const tell = useEffectEvent(onReturn)

  useEffect(() => {
    if (isOnScreen && !wasOnScreen.current) tell()
    wasOnScreen.current = isOnScreen
  }, [isOnScreen])
}
