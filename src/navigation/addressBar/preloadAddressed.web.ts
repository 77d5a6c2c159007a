import {ownStack} from '@/core/navigation/openRoute'

import {memberRoutes} from '../stacks/AfterAuthNavigator'
import {guestRoutes} from '../stacks/BeforeAuthNavigator'
import {marketplaceRoutes} from '../stacks/MarketplaceNavigator'
import type {RouteTable} from '../table/routeTable'
import {destinationAt} from './addresses'

/** Starts to download the code of the screen that the URL names. */
export function preloadAddressed() {
  const name = location.search ? destinationAt(location.search)?.name : undefined
  if (!name) return

  // Guests and members have different routes, so call this function only after the session is
  // restored.
  const ownRoutes = ownStack() === 'AfterAuthStack' ? memberRoutes : guestRoutes
  const routes: RouteTable = {...marketplaceRoutes, ...ownRoutes}
  routes[name]?.screen.preload?.()
}
