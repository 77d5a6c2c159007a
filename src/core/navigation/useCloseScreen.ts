import {StackActions, useNavigation, useRoute} from '@react-navigation/native'

/** For a screen that its own save closes, whichever screen is in front by then. */
export function useCloseScreen() {
  const navigation = useNavigation()
  const {key} = useRoute()

  const isOpen = () => Boolean(navigation.getState()?.routes.some(route => route.key === key))

  function close() {
    if (navigation.isFocused()) return navigation.goBack()
    const stack = navigation.getState()
    if (isOpen()) navigation.dispatch({...StackActions.pop(), source: key, target: stack?.key})
  }

  return {isOpen, close}
}
