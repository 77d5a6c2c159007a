/*
 * Draws the stack of a guest: the same main tabs as for a member, with the sign-in, shop and store
 * screens above them. It passes no `membersRoutes`, as its table has no separate members' part.
 */
import {ForceUpdateModal} from '../ForceUpdateModal'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'
import {MainTabNavigator} from '../tabs/MainTabNavigator'
import {shopRoutes, signInRoutes, sellerStoreRoutes} from './sharedRoutes'

export const guestRoutes = {
  MainTabStack: {header: 'none', screen: MainTabNavigator},
  ...signInRoutes,
  ...shopRoutes,
  ...sellerStoreRoutes,
} satisfies RouteTable

export const BeforeAuthNavigator = () => (
  <>
    <TableStack routes={guestRoutes} />
    <ForceUpdateModal />
  </>
)
