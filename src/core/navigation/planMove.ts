import {
  CommonActions,
  StackActions,
  type NavigationAction,
  type NavigationState,
} from '@react-navigation/native'

import {isTopTabs, tabHolding, type RouteMap, type TabMap} from './routeMap'
import type {Destination} from './routes'

export type Move = Destination & {how: 'navigate' | 'push' | 'replace'}

const focusedRoute = (state: NavigationState) => state.routes[state.index]

/** The state of the navigator inside a route. Undefined until that navigator has been rendered. */
function stateInside(route: NavigationState['routes'][number] | undefined) {
  return route?.state?.stale === false ? (route.state as NavigationState) : undefined
}

/** The stack of a guest or of a member: the main tabs, and what is open above them. */
export const stackInFront = (root: NavigationState) => stateInside(focusedRoute(root))

/** The action that closes all screens of the stack except `routes`. */
export const keepScreens = (stack: NavigationState, routes: NavigationState['routes']) => ({
  ...CommonActions.reset({...stack, routes, index: routes.length - 1}),
  target: stack.key,
})

/** The navigators around the focused screen, the nearest first. */
function focusedNavigators(state: NavigationState | undefined): NavigationState[] {
  return state ? [...focusedNavigators(stateInside(focusedRoute(state))), state] : []
}

/**
 * The route in front, followed by the routes that contain it. Top tabs are left out, since they
 * only divide a screen.
 */
export const routesInFront = (state: NavigationState | undefined) =>
  focusedNavigators(state)
    .filter(navigator => !isTopTabs(navigator))
    .map(focusedRoute)

function actionIn(navigator: NavigationState, {how, name, params}: Move): NavigationAction {
  const action =
    how === 'navigate' || navigator.type !== 'stack'
      ? CommonActions.navigate(name, params, {pop: true})
      : StackActions[how](name, params)
  return {...action, target: navigator.key}
}

/**
 * Plans the move in the nearest navigator that has the route. Undefined if none around the focused
 * screen has it.
 */
export function planNearby(root: NavigationState, move: Move): NavigationAction[] | undefined {
  const navigators = focusedNavigators(root).filter(navigator => !isTopTabs(navigator))
  const holder = navigators.find(navigator => navigator.routeNames.includes(move.name))
  if (!holder) return undefined

  // The screen to replace lies inside a tab. Replacing in `holder`, the stack around the tabs,
  // would remove all tabs.
  if (move.how === 'replace' && focusedRoute(holder)?.name === 'MainTabStack') {
    const inner = navigators.find(navigator => navigator.type === 'stack')
    const leave = inner?.index ? [{...StackActions.pop(), target: inner.key}] : []
    return [...leave, actionIn(holder, {...move, how: 'push'})]
  }
  return [actionIn(holder, move)]
}

/** Plans the move to a main tab, or to a route inside a tab that is not selected. */
export function planIntoTabs(root: NavigationState, map: RouteMap, move: Move) {
  const stack = stackInFront(root)
  const tabs = stateInside(stack?.routes.find(route => route.name === 'MainTabStack'))
  if (!stack || !tabs) return undefined
  if (tabs.routeNames.includes(move.name)) return [actionIn(tabs, move)]

  const tab = tabHolding(map, move.name)
  if (!tab) return undefined

  // While a screen covers the tabs, the new one has to open above the tabs too.
  if (stack.index > 0 && tab.routeAboveTabs && stack.routeNames.includes(tab.routeAboveTabs)) {
    const params = {screen: move.name, params: move.params}
    const how = move.how === 'replace' ? 'replace' : 'push'
    return [actionIn(stack, {how, name: tab.routeAboveTabs, params})]
  }
  return planIntoTab(tabs, tab, move)
}

function planIntoTab(tabs: NavigationState, tab: TabMap, move: Move) {
  const select = (params?: object) => actionIn(tabs, {how: 'navigate', name: tab.name, params})
  const isFirstScreen = move.name === tab.routes[0]

  const tabStack = stateInside(tabs.routes.find(route => route.name === tab.name))
  if (!tabStack) return [select({screen: move.name, params: move.params, initial: isFirstScreen})]

  const how = move.how === 'navigate' || isFirstScreen ? 'navigate' : 'push'
  return [select(), actionIn(tabStack, {...move, how})]
}

/** The selected main tab, even if a screen above the tabs covers it. */
export function selectedTab(root: NavigationState) {
  const tabs = stateInside(stackInFront(root)?.routes[0])
  return tabs && focusedRoute(tabs)?.name
}
