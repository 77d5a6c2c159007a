import {
  CommonActions,
  StackActions,
  type NavigationAction,
  type NavigationContainerRef,
} from '@react-navigation/native'

import type {RootStackName, RouteName, RouteParams, SigninParams} from './routes'

type Container = NavigationContainerRef<RouteParams>

/** A route's name, and its parameters unless it can do without. */
export type RouteArgs<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]]

let container: Container | undefined

/** The root hands the container in once it is ready. */
export function registerNavigationRef(handle: Container) {
  container = handle
}

const dispatch = (action: NavigationAction) => container?.dispatch(action)

/** Opens a route. One of that name in the stack is brought back and gets the new parameters. */
export const openRoute = <Name extends RouteName>(...[name, params]: RouteArgs<Name>) =>
  dispatch(CommonActions.navigate(name, params, {pop: true}))

/** Opens a route on top, even when it is open already. */
export const pushRoute = <Name extends RouteName>(...[name, params]: RouteArgs<Name>) =>
  dispatch(StackActions.push(name, params))

/** Opens a route in place of the current screen. */
export const replaceRoute = <Name extends RouteName>(...[name, params]: RouteArgs<Name>) =>
  dispatch(StackActions.replace(name, params))

/** Replaces the whole navigation by one of the root stacks. */
export const resetRoot = (name: RootStackName, params?: SigninParams) =>
  container?.resetRoot({index: 0, routes: [{name, params}]})
