import {NavigationContext} from '@react-navigation/native'
import {use, useSyncExternalStore} from 'react'

/** Whether the screen around this part is the one in front. Outside a navigator it always is. */
export function useIsOnScreen() {
  const navigation = use(NavigationContext)

  function subscribe(onChange: () => void) {
    const stops = [
      navigation?.addListener('focus', onChange),
      navigation?.addListener('blur', onChange),
    ]
    return () => stops.forEach(stop => stop?.())
  }

  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true)
}
