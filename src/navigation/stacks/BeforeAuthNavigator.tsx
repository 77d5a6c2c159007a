import {ForceUpdateModal} from '../ForceUpdateModal'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'
import {MainTabNavigator} from '../tabs/MainTabNavigator'
import {shopRoutes, signInRoutes, storeRoutes} from './sharedRoutes'

export const guestRoutes = {
  MainTabStack: {header: 'none', screen: MainTabNavigator},
  ...signInRoutes,
  ...shopRoutes,
  ...storeRoutes,
} satisfies RouteTable

export const BeforeAuthNavigator = () => (
  <>
    <TableStack routes={guestRoutes} />
    <ForceUpdateModal />
  </>
)
