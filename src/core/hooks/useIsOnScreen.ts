import {NavigationContext} from '@react-navigation/native'
import {createContext, use, useSyncExternalStore} from 'react'

/** True around a screen in whose place another page is shown. */
export const CoveredContext = createContext(false)

/** Whether the screen around this part is the one in front. Outside a navigator it always is. */
export function useIsOnScreen() {
  const navigation = use(NavigationContext)
  const isCovered = use(CoveredContext)

  function subscribe(onChange: () => void) {
    const stops = [
      navigation?.addListener('focus', onChange),
      navigation?.addListener('blur', onChange),
    ]
    return () => stops.forEach(stop => stop?.())
  }

  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true) && !isCovered
}
