import {hashKey} from '@tanstack/react-query'
import {StackActions, type NavigationContainerRef} from '@react-navigation/native'

import {aWasRefused, sIsSignedIn} from '../member/cells'
import {changeScene} from '../presses'
import {readCell, resetCell} from '../state/cells'
import {
  keepScreens,
  planIntoTabs,
  planNearby,
  routesInFront,
  selectedTab,
  stackInFront,
  type Move,
} from './planMove'
import {HOME_TAB, isForGuestsOnly, isForMembersOnly, prevRouteOf, type RouteMap} from './routeMap'
import type {
  Destination,
  PrevRoute,
  RootStackName,
  RouteName,
  RouteParams,
  SigninParams,
} from './routes'

type Container = NavigationContainerRef<RouteParams>

/** A route's name, and its parameters unless it can do without. */
export type RouteArgs<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]]

const NO_ROUTES: RouteMap = {BeforeAuthStack: [], AfterAuthStack: [], tabs: []}

let container: Container | undefined
let map = NO_ROUTES

/** The root hands the container in once it is ready, with the map of the routes in it. */
export function registerNavigationRef(handle: Container, routeMap = NO_ROUTES) {
  container = handle
  map = routeMap
  followScreens(handle)
}

function followScreens(handle: Container) {
  const screenInFront = () => routesInFront(handle.getRootState())[0]?.key
  let screen = screenInFront()
  handle.addListener('state', () => {
    const next = screenInFront()
    if (next !== screen) changeScene()
    screen = next
  })
}

const readyContainer = () => (container?.isReady() ? container : undefined)

export const routeInFront = () => readyContainer()?.getCurrentRoute()

/** The root stack that belongs to whoever uses the app now. */
export const ownStack = () => (readCell(sIsSignedIn) ? 'AfterAuthStack' : 'BeforeAuthStack')

function go(move: Move) {
  const root = readyContainer()?.getRootState()
  if (!root) return

  const isSignedIn = readCell(sIsSignedIn)
  if (isSignedIn && isForGuestsOnly(map, move.name)) return
  if (!isSignedIn && isForMembersOnly(map, move.name)) return signInFirst(prevRouteOf(map, move))

  const actions = planNearby(root, move) ?? planIntoTabs(root, map, move)
  if (actions) return actions.forEach(action => container?.dispatch(action))

  // A member may still be on the guests' stack.
  if (isForMembersOnly(map, move.name)) {
    const tabs = {name: 'MainTabStack', params: {screen: selectedTab(root)}}
    const routes = [tabs, {name: move.name, params: move.params}]
    container?.resetRoot({index: 0, routes: [{name: ownStack(), state: {index: 1, routes}}]})
  }
}

// A route is found wherever it is registered: in the nearest navigator around the focused screen,
// else inside the main tabs. A guest who asks for a member's route signs in on the way.

/** Opens a route. One of that name in the stack is brought back and gets the new parameters. */
export const openRoute = <Name extends RouteName>(...[name, params]: RouteArgs<Name>) =>
  go({how: 'navigate', name, params})

/** Opens a route on top, even when it is open already. */
export const pushRoute = <Name extends RouteName>(...[name, params]: RouteArgs<Name>) =>
  go({how: 'push', name, params})

/** Opens a route in place of the current screen. */
export const replaceRoute = <Name extends RouteName>(...[name, params]: RouteArgs<Name>) =>
  go({how: 'replace', name, params})

/**
 * For a second move on the heels of the one just made. A browser's history takes two moves at once
 * for one, and its Back would then return to a screen that has been replaced.
 */
export function afterMove(nextMove: () => void) {
  const stopListening = container?.addListener('state', () => {
    stopListening?.()
    setTimeout(nextMove)
  })
}

/** `openRoute` for a route that comes from data, such as a menu table or a link. */
export const openDestination = ({name, params}: Destination) => go({how: 'navigate', name, params})

/** `pushRoute` for a route that comes from data. */
export const pushDestination = ({name, params}: Destination) => go({how: 'push', name, params})

/** Does a navigator around the screen in front hold this route? */
export function isRouteNearby(name: RouteName) {
  const root = readyContainer()?.getRootState()
  return Boolean(root && planNearby(root, {how: 'push', name}))
}

/** Sends a guest to the sign-in form, and from there on to `prevRoute`. */
export function signInFirst(prevRoute: PrevRoute): void {
  openRoute('Signin', {prevRoute})
}

/** Replaces the whole navigation by one of the root stacks. */
export const resetRoot = (name: RootStackName, params?: SigninParams) =>
  readyContainer()?.resetRoot({index: 0, routes: [{name, params}]})

// After a refused session the members' stack is still open, with a guest in it.

/**
 * For the same member, who is back: closes what the sign-in has opened, and nothing else. `prevRoute`
 * opens unless it is the screen that comes to light.
 */
export function returnToScreens(destination?: SigninParams) {
  const root = readyContainer()?.getRootState()
  const stack = root?.routes[0]?.name === 'AfterAuthStack' ? stackInFront(root) : undefined
  if (!stack) return void resetRoot('AfterAuthStack', destination)

  const routes = stack.routes.filter(({name}) => !isForGuestsOnly(map, name as RouteName))
  if (routes.length < stack.routes.length) container?.dispatch(keepScreens(stack, routes))

  const {stack: tab, screen: name, params} = destination?.prevRoute ?? {}
  const isThere = routesInFront({...stack, routes, index: routes.length - 1}).some(
    route => route?.name === name && hashKey([route?.params]) === hashKey([params]),
  )
  if (name && !isThere) pushDestination({name, params})
  else if (!name && tab) openRoute(tab)
}

/** For anyone else, before they come in. True if there was such a stack. */
export function closeMembersStack() {
  const isOpen = readyContainer()?.getRootState()?.routes[0]?.name === 'AfterAuthStack'
  // Or a form in it would ask to be saved, by somebody who is not coming back.
  resetCell(aWasRefused)
  const routes = [{name: 'MainTabStack'}, {name: 'Signin', params: {prevRoute: {stack: HOME_TAB}}}]
  if (isOpen) container?.resetRoot({routes: [{name: 'BeforeAuthStack', state: {index: 1, routes}}]})
  return isOpen
}

/** Goes back one screen, or to the main tabs when there is nothing to go back to. */
export function goBack() {
  if (readyContainer()?.canGoBack()) container?.goBack()
  else resetRoot(ownStack())
}

/** Closes everything that lies above the main tabs. */
export function popToMainTabs() {
  const stack = readyContainer()?.getRootState()?.routes[0]?.state
  if (stack?.index) container?.dispatch({...StackActions.popToTop(), target: stack.key})
}
