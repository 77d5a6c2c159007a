import {StackActions, useNavigation, useRoute} from '@react-navigation/native'

import {keepScreens} from './planMove'

/** For a screen that its own save closes, whichever screen is in front by then. */
export function useCloseScreen() {
  const navigation = useNavigation()
  const {key} = useRoute()

  const isOpen = () => Boolean(navigation.getState()?.routes.some(route => route.key === key))

  function close() {
    if (navigation.isFocused()) return navigation.goBack()
    const stack = navigation.getState()
    if (!stack || !isOpen()) return

    const others = stack.routes.filter(route => route.key !== key)
    if (others.length > 0) return navigation.dispatch(keepScreens(stack, others))
    // Alone in its stack, the screen goes with the route that holds the stack.
    const holder = navigation.getParent()
    holder?.dispatch({...StackActions.pop(), target: holder.getState()?.key})
  }

  return {isOpen, close}
}
