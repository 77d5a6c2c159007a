import {
  NavigationContainerRefContext,
  StackActions,
  useNavigation,
  useRoute,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import {use} from 'react'

import {keepScreens} from './planMove'

/** For a screen that closes once it has saved, even if another screen is in front by then. */
export function useCloseScreen() {
  const container = use(NavigationContainerRefContext)
  const navigation = useNavigation()
  const {key} = useRoute()

  // Asks the root, because `navigation.getState()` still lists the screen after its whole stack has
  // been closed.
  const isOpen = () => holds(container?.getRootState(), key)

  function close() {
    if (navigation.isFocused()) return navigation.goBack()
    const stack = navigation.getState()
    if (!stack || !isOpen()) return

    const others = stack.routes.filter(route => route.key !== key)
    if (others.length > 0) return navigation.dispatch(keepScreens(stack, others))
    // The screen is the only one in its stack, so the route that contains the stack is closed.
    const holder = navigation.getParent()
    holder?.dispatch({...StackActions.pop(), target: holder.getState()?.key})
  }

  return {isOpen, close}
}

const holds = (
  state: NavigationState | PartialState<NavigationState> | undefined,
  key: string,
): boolean => Boolean(state?.routes.some(route => route.key === key || holds(route.state, key)))
