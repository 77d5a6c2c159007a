import type {MainTabName, PrevRoute, RouteName, Destination} from './routes'

export type TabMap = {
  name: MainTabName
  /** The routes of the tab's own stack, its first screen first. */
  routes: RouteName[]
  /** A guest sees the sign-in form in its place. */
  isForMembers: boolean
  /** The route under which the same stack opens above the main tabs. */
  routeAboveTabs?: RouteName
}

/** Where each route is registered. The navigation's state only tells of navigators that are built. */
export type RouteMap = {
  BeforeAuthStack: RouteName[]
  AfterAuthStack: RouteName[]
  tabs: TabMap[]
}

export const HOME_TAB = 'MarketplaceStack'

/**
 * The tab whose stack holds the route. Of several: the one that starts on it, else the marketplace,
 * else one that can also open above the tabs.
 */
export function tabHolding(map: RouteMap, name: RouteName) {
  const holders = map.tabs.filter(tab => tab.routes.includes(name))
  return (
    holders.find(tab => tab.routes[0] === name) ??
    holders.find(tab => tab.name === HOME_TAB) ??
    holders.find(tab => tab.routeAboveTabs) ??
    holders[0]
  )
}

export function isForMembersOnly(map: RouteMap, name: RouteName) {
  if (map.BeforeAuthStack.includes(name)) return false
  return tabHolding(map, name)?.isForMembers ?? map.AfterAuthStack.includes(name)
}

export const isForGuestsOnly = (map: RouteMap, name: RouteName) =>
  map.BeforeAuthStack.includes(name) && !map.AfterAuthStack.includes(name)

/** What takes a guest to the destination after signing in. */
export function prevRouteOf(map: RouteMap, {name, params}: Destination): PrevRoute {
  const tab = tabHolding(map, name)
  // A tab opens on its first screen by itself.
  if (tab?.routes[0] === name) return {stack: tab.name}
  return {stack: tab?.name ?? HOME_TAB, screen: name, params}
}

/** A screen's own tabs are no routes of the app, even where one has a route's name, like "Store". */
export const isTopTabs = (navigator: {type?: string; routeNames?: string[]} | undefined) =>
  navigator?.type === 'tab' && !navigator.routeNames?.includes(HOME_TAB)
