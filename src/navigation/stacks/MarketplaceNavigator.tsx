import {useWhenIdle} from '@/core/hooks/useWhenIdle'
import {Marketplace} from '@/features/catalogue/home/Marketplace'

import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'
import {quellipRoutes} from './QuellipNavigator'
import {listingRoutes, shopRoutes} from './sharedRoutes'

export const marketplaceRoutes = {
  // The home is the first thing drawn: import it plainly, not through `lazyScreen`.
  Marketplace: {title: 'Marketplace', header: 'none', screen: Marketplace},
  ListSearchProduct: {
    title: 'Hasil Pencarian',
    header: 'none',
    screen: lazyScreen(() => import('@/features/catalogue/screens'), 'ListSearchProduct'),
  },
  AllBrand: {
    title: 'Semua Brand',
    header: 'none',
    screen: lazyScreen(() => import('@/features/catalogue/screens'), 'AllBrand'),
  },
  ...listingRoutes,
  ...shopRoutes,
  ...quellipRoutes,
} satisfies RouteTable

/** How long the home usually takes to draw. Loading more code sooner would slow it down. */
const HOME_SETTLED_MS = 1500

export function MarketplaceNavigator() {
  // Nearly everybody goes on to a product page, so its code is loaded in advance.
  useWhenIdle(shopRoutes.ProductDetail.screen.preload, HOME_SETTLED_MS)

  return <TableStack routes={marketplaceRoutes} />
}
