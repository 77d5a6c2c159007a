import type {MainTabName, PrevRoute, RouteName, Destination} from './routes'

export type TabMap = {
  name: MainTabName
  /** The routes of the tab's own stack, its first screen first. */
  routes: RouteName[]
  /** A guest sees the sign-in form instead of this tab. */
  isForMembers: boolean
  /** A second route with the same stack, which opens above the tabs instead of selecting one. */
  routeAboveTabs?: RouteName
}

/** The routes of each stack and tab, including those that the navigation has not opened yet. */
export type RouteMap = {
  BeforeAuthStack: RouteName[]
  AfterAuthStack: RouteName[]
  tabs: TabMap[]
}

export const HOME_TAB = 'MarketplaceStack'

/** The tab that has the route. If several tabs have it, the first rule below that fits decides. */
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

/** What the sign-in form needs to open the destination afterwards. */
export function prevRouteOf(map: RouteMap, {name, params}: Destination): PrevRoute {
  const tab = tabHolding(map, name)
  // A tab shows its first screen by itself, so the screen needs no name here.
  if (tab?.routes[0] === name) return {stack: tab.name}
  return {stack: tab?.name ?? HOME_TAB, screen: name, params}
}

/**
 * Whether a navigator only switches tabs inside a screen. Its tabs are not routes, even if one has
 * the name of a route.
 */
export const isTopTabs = (navigator: {type?: string; routeNames?: string[]} | undefined) =>
  navigator?.type === 'tab' && !navigator.routeNames?.includes(HOME_TAB)
