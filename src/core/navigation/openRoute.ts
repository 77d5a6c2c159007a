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

/** A route's name and its parameters, which can be left out if the route opens without them. */
export type RouteArgs<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]]

const NO_ROUTES: RouteMap = {BeforeAuthStack: [], AfterAuthStack: [], tabs: []}

let container: Container | undefined
let map = NO_ROUTES

/**
 * The root calls this once its navigation container is ready. Until then, a call that opens a route
 * does nothing.
 */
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

/** The root stack for whoever uses the app now: a member or a guest. */
export const ownStack = () => (readCell(sIsSignedIn) ? 'AfterAuthStack' : 'BeforeAuthStack')

function go(move: Move) {
  const root = readyContainer()?.getRootState()
  if (!root) return

  const isSignedIn = readCell(sIsSignedIn)
  if (isSignedIn && isForGuestsOnly(map, move.name)) return
  if (!isSignedIn && isForMembersOnly(map, move.name)) return signInFirst(prevRouteOf(map, move))

  const actions = planNearby(root, move) ?? planIntoTabs(root, map, move)
  if (actions) return actions.forEach(action => container?.dispatch(action))

  // After a sign-in, the guests' stack may still be open, which lacks the members' routes.
  if (isForMembersOnly(map, move.name)) {
    const tabs = {name: 'MainTabStack', params: {screen: selectedTab(root)}}
    const routes = [tabs, {name: move.name, params: move.params}]
    container?.resetRoot({index: 0, routes: [{name: ownStack(), state: {index: 1, routes}}]})
  }
}

// These functions first look for the route in the navigators that contain the current screen, and
// then in the main tabs.

/** Opens a route. If the stack has it already, the app goes back there with the new parameters. */
export const openRoute = <Name extends RouteName>(...[name, params]: RouteArgs<Name>) =>
  go({how: 'navigate', name, params})

/** Opens a route on top, even when it is open already. */
export const pushRoute = <Name extends RouteName>(...[name, params]: RouteArgs<Name>) =>
  go({how: 'push', name, params})

export const replaceRoute = <Name extends RouteName>(...[name, params]: RouteArgs<Name>) =>
  go({how: 'replace', name, params})

/**
 * Runs `nextMove` once the previous move is in the browser's history. Two moves at once would share
 * one entry there.
 */
export function afterMove(nextMove: () => void) {
  const stopListening = container?.addListener('state', () => {
    stopListening?.()
    setTimeout(nextMove)
  })
}

/** `openRoute` for a route that comes from data, such as a menu table or a link. */
export const openDestination = ({name, params}: Destination) => go({how: 'navigate', name, params})

/** `pushRoute` for a route that comes from data, such as a menu table or a link. */
export const pushDestination = ({name, params}: Destination) => go({how: 'push', name, params})

/** Whether one of the navigators that contain the current screen has this route. */
export function isRouteNearby(name: RouteName) {
  const root = readyContainer()?.getRootState()
  return Boolean(root && planNearby(root, {how: 'push', name}))
}

/** Opens the sign-in form for a guest, and `prevRoute` after the sign-in. */
export function signInFirst(prevRoute: PrevRoute): void {
  openRoute('Signin', {prevRoute})
}

export const resetRoot = (name: RootStackName, params?: SigninParams) =>
  readyContainer()?.resetRoot({index: 0, routes: [{name, params}]})

// After the server has ended a session, the member's screens stay mounted but hidden until the next
// sign-in.

/**
 * Call it when the member whose session had ended signs in again. Closes the sign-in, and opens the
 * destination unless that is already in front.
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

/**
 * While somebody else signs in, closes the previous member's screens. Returns false if none were
 * open. The sign-in form stays in front.
 */
export function closeMembersStack() {
  const isOpen = readyContainer()?.getRootState()?.routes[0]?.name === 'AfterAuthStack'
  // Without this, a form with unsaved work would warn instead of closing.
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

export function popToMainTabs() {
  const stack = readyContainer()?.getRootState()?.routes[0]?.state
  if (stack?.index) container?.dispatch({...StackActions.popToTop(), target: stack.key})
}
