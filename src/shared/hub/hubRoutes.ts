import {isRouteNearby, pushDestination, pushRoute} from '@/core/navigation/openRoute'
import type {RouteArgs} from '@/core/navigation/openRoute'
import type {HubRoutes} from '@/core/navigation/routes'

/**
 * Opens a screen of the hub above the current one. Where the hub's stack is not open, as on a
 * member's dashboard, the screen opens above the tabs, so that Back returns to where the viewer
 * was.
 */
export function openHubRoute<Name extends keyof HubRoutes>(...[name, params]: RouteArgs<Name>) {
  pushDestination(
    isRouteNearby(name)
      ? {name, params}
      : {name: 'TimelineNavigator', params: {screen: name, params}},
  )
}

/** An empty id stands for the signed-in member. */
export const openProfile = (memberId: string) =>
  pushRoute('ProfileNavigator', {screen: 'Profile', params: {memberId}})
