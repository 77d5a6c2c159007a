import {useExitOnDoubleBack} from '@/core/navigation/useExitOnDoubleBack'

import {ComingScreen} from '../table/ComingScreen'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'

export const quellipRoutes = {
  QuellipBrands: {title: 'Quellip', header: 'none', screen: ComingScreen},
  Quellip: {title: 'Quellip', header: 'none', screen: ComingScreen},
} satisfies RouteTable

/** The quick-buy tab. */
export function QuellipNavigator() {
  useExitOnDoubleBack()
  return <TableStack routes={quellipRoutes} />
}
