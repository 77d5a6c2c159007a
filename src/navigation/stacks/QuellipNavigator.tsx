import {getFocusedRouteNameFromRoute, useRoute} from '@react-navigation/native'

import {useExitOnDoubleBack} from '@/core/navigation/useExitOnDoubleBack'

import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'

const loadQuellip = () => import('@/features/catalogue/quellip/screens')

export const quellipRoutes = {
  QuellipBrands: {title: 'Quellip', header: 'none', screen: lazyScreen(loadQuellip, 'QuellipBrandsScreen')},
  Quellip: {title: 'Quellip', header: 'none', screen: lazyScreen(loadQuellip, 'QuellipScreen')},
} satisfies RouteTable

/** The quick-buy tab. */
export function QuellipNavigator() {
  // The checkout answers the back key itself, also when the tab is come back to.
  useExitOnDoubleBack(getFocusedRouteNameFromRoute(useRoute()) !== 'Quellip')
  return <TableStack routes={quellipRoutes} />
}
