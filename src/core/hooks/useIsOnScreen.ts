import {NavigationContext} from '@react-navigation/native'
import {createContext, use, useSyncExternalStore} from 'react'

/** True for a mounted screen that `MembersOnly` hides because nobody is signed in. */
export const CoveredContext = createContext(false)

/** Whether the screen that contains the caller is in front. Outside a navigator it always is. */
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
