import {navigationRef} from '@/navigation/AppNavigation'

type State = {index?: number; routes: {name: string; state?: State}[]}

/** The route in front, after those that it lies in. */
export const namesInFront = () => namesIn(navigationRef.getRootState())

function namesIn(state: State | undefined): string[] {
  const route = state?.routes[state.index ?? 0]
  return route ? [route.name, ...namesIn(route.state)] : []
}
