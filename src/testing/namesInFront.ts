import {navigationRef} from '@/navigation/AppNavigation'

type State = {index?: number; routes: {name: string; state?: State}[]}

/** The names of the route in front and of those that contain it, the outermost first. */
export const namesInFront = () => namesIn(navigationRef.getRootState())

function namesIn(state: State | undefined): string[] {
  const route = state?.routes[state.index ?? 0]
  return route ? [route.name, ...namesIn(route.state)] : []
}
