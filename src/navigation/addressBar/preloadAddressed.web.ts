import {ownStack} from '@/core/navigation/openRoute'

import {memberRoutes} from '../stacks/AfterAuthNavigator'
import {guestRoutes} from '../stacks/BeforeAuthNavigator'
import {marketplaceRoutes} from '../stacks/MarketplaceNavigator'
import type {RouteTable} from '../table/routeTable'
import {destinationAt} from './addresses'

/**
 * Loads the code of the page that the address names. Otherwise that would wait until the navigation is
 * drawn, and so for the home's answers. For when it is known who is here.
 */
export function preloadAddressed() {
  // A start on the home has no need of the tables yet.
  const name = location.search ? destinationAt(location.search)?.name : undefined
  if (!name) return

  const ownRoutes = ownStack() === 'AfterAuthStack' ? memberRoutes : guestRoutes
  const routes: RouteTable = {...marketplaceRoutes, ...ownRoutes}
  routes[name]?.screen.preload?.()
}
