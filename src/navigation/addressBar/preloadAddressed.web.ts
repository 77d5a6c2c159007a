import {ownStack} from '@/core/navigation/openRoute'

import {memberRoutes} from '../stacks/AfterAuthNavigator'
import {guestRoutes} from '../stacks/BeforeAuthNavigator'
import {marketplaceRoutes} from '../stacks/MarketplaceNavigator'
import type {RouteTable} from '../table/routeTable'
import {destinationAt} from './addresses'

/**
 * Starts to download the code of the screen that the URL names. Call it once it is known whether
 * somebody is signed in: guests and members have different routes.
 */
export function preloadAddressed() {
  // The home's URL has no query, and needs no preloading. `destinationAt` would take time, since it
  // runs the code of all route tables.
  const name = location.search ? destinationAt(location.search)?.name : undefined
  if (!name) return

  const ownRoutes = ownStack() === 'AfterAuthStack' ? memberRoutes : guestRoutes
  const routes: RouteTable = {...marketplaceRoutes, ...ownRoutes}
  routes[name]?.screen.preload?.()
}
