/*
 * Holds the two Quellip routes, which load their code on demand and serve twice: as a stack of
 * their own here, and spread into the marketplace's stack.
 */
import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'

const loadQuellip = () => import('@/features/catalogue/quellip/screens')

export const quellipRoutes = {
  QuellipBrands: {
    title: 'Quellip',
    header: 'none',
    screen: lazyScreen(loadQuellip, 'QuellipBrandsScreen'),
  },
  Quellip: {title: 'Quellip', header: 'none', screen: lazyScreen(loadQuellip, 'QuellipScreen')},
} satisfies RouteTable

/** The quick-buy tab. */
export const QuellipNavigator = () => <TableStack routes={quellipRoutes} />
