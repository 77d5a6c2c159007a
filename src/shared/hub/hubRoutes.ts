import {isRouteNearby, pushDestination, pushRoute} from '@/core/navigation/openRoute'
import type {RouteArgs} from '@/core/navigation/openRoute'
import type {HubRoutes} from '@/core/navigation/routes'

/** Opens a screen of the hub on top of the current one, even from outside the hub. */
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
