import {StackActions, useNavigation, useRoute} from '@react-navigation/native'

/** For a screen that its own save closes, whichever screen is in front by then. */
export function useCloseScreen() {
  const navigation = useNavigation()
  const {key} = useRoute()

  const isOpen = () => Boolean(navigation.getState()?.routes.some(route => route.key === key))

  function close() {
    if (navigation.isFocused()) return navigation.goBack()
    if (!isOpen()) return

    // Alone in its stack, the screen goes with the route that holds the stack.
    const isAlone = navigation.getState()?.routes.length === 1
    const holder = isAlone ? navigation.getParent() : navigation
    holder?.dispatch({...StackActions.pop(), target: holder.getState()?.key})
  }

  return {isOpen, close}
}
