/*
 * Draws the stack of a signed-in member, with the main tabs as its first route and the other
 * screens above them. The routes are split in two tables: those a guest may also see, and the
 * members' own. `TableStack` gets the full table and, separately, the members' part, so that it
 * can treat those screens differently once the session has ended. The route that a guest had asked
 * for passes through here to the tabs.
 */
import {getFocusedRouteNameFromRoute} from '@react-navigation/native'

import type {ScreenProps} from '@/core/navigation/routes'
import {HeaderTitle} from '@/ui/navigation/HeaderTitle'

import {ForceUpdateModal} from '../ForceUpdateModal'
import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'
import {MainTabNavigator} from '../tabs/MainTabNavigator'
import {buyingRoutes} from './buyingRoutes'
import {NotificationCentre} from './NotifNavigator'
import {ProfileNavigator} from './ProfileNavigator'
import {sellingRoutes} from './sellingRoutes'
import {listingRoutes, shopRoutes, sellerStoreRoutes, signInRoutes} from './sharedRoutes'
import {TimelineNavigator} from './TimelineNavigator'

/**
 * These are not handed over as `membersRoutes`, so they are not treated as the member's own when
 * the session ends.
 */
const publicRoutes = {
  MainTabStack: {header: 'none', screen: MainTabNavigator},
  ...listingRoutes,
  ...shopRoutes,
  ...sellerStoreRoutes,
} satisfies RouteTable

/**
 * A route added here is also in `membersRoutes`, and makes way for a guest when the session ends.
 * Put a screen that guests may see in `publicRoutes` instead.
 */
const membersOwnRoutes = {
  // Products
  Wishlist: {screen: lazyScreen(() => import('@/features/product/screens'), 'Wishlist')},
  ReportReasonProduct: {
    title: 'Laporkan Produk',
    screen: lazyScreen(() => import('@/features/product/screens'), 'ReportReasonProduct'),
    // A title in the params is used in place of the fixed one. A missing or empty title adds no
    // option.
    options: ({params}) => (params?.title ? {title: params.title} : {}),
  },

  ...buyingRoutes,
  ...sellingRoutes,

  // Chat and notifications
  Chat: {
    title: 'Percakapan',
    screen: lazyScreen(() => import('@/features/chat/screens'), 'ChatInboxScreen'),
    // `children` is the title text that the navigator passes in, here "Percakapan", so this
    // changes only its look.
    options: () => ({headerTitle: ({children}) => <HeaderTitle isLarge>{children}</HeaderTitle>}),
  },
  ChatDetail: {
    title: 'Percakapan',
    header: 'none',
    screen: lazyScreen(() => import('@/features/chat/screens'), 'ChatDetailScreen'),
  },
  EventDetail: {
    title: 'Event',
    screen: lazyScreen(() => import('@/features/chat/screens'), 'EventDetailScreen'),
  },
  Notification: {
    title: 'Notifikasi',
    screen: NotificationCentre,
    // The stack inside has a route for the member's own store, and this header would otherwise
    // stand above it. With no stack drawn inside, the focused name is normally undefined and the
    // header stays.
    options: route => ({headerShown: getFocusedRouteNameFromRoute(route) !== 'StoreStack'}),
  },
  StoreNotification: {
    title: 'Notifikasi Toko',
    screen: lazyScreen(() => import('@/features/notifications/screens'), 'StoreNotificationScreen'),
  },
  Announcment: {
    title: 'Pengumuman',
    screen: lazyScreen(() => import('@/features/notifications/screens'), 'AnnouncementScreen'),
  },
  RazurNotification: {
    title: 'Notifikasi RaZur',
    screen: lazyScreen(() => import('@/features/notifications/screens'), 'HubNotificationScreen'),
  },

  // Hub
  TimelineNavigator: {title: 'Hub', header: 'none', screen: TimelineNavigator},
  EditProfile: {
    title: 'Edit Profile',
    screen: lazyScreen(() => import('@/features/hub-people/screens'), 'EditProfile'),
  },
  SocialHubSetting: {
    title: 'Rovado Zuv',
    screen: lazyScreen(() => import('@/features/hub-people/screens'), 'SocialHubSetting'),
  },

  // Account
  ProfileNavigator: {title: 'Akun', header: 'none', screen: ProfileNavigator},
  BurgerMenu: {
    title: 'Menu',
    transition: 'slide_from_right',
    screen: lazyScreen(() => import('@/features/account/screens'), 'BurgerMenu'),
  },
  SettingMenu: {
    title: 'Pengaturan',
    transition: 'slide_from_right',
    screen: lazyScreen(() => import('@/features/account/screens'), 'SettingMenu'),
  },
  Setting: {
    title: 'Pengaturan',
    screen: lazyScreen(() => import('@/features/account/screens'), 'Setting'),
  },
  ChangePassword: {
    title: 'Keamanan',
    screen: lazyScreen(() => import('@/features/account/screens'), 'ChangePassword'),
  },
  NotificationSetting: {
    title: 'Notifikasi',
    screen: lazyScreen(() => import('@/features/account/screens'), 'NotificationSetting'),
  },
  BadgesSetting: {
    title: 'Badges',
    screen: lazyScreen(() => import('@/features/account/screens'), 'BadgesSetting'),
  },
  MarketplaceNftSetting: {
    title: 'Marketplace NFT',
    screen: lazyScreen(() => import('@/features/account/screens'), 'MarketplaceNftSetting'),
  },
  ArenaNavigator: {
    title: 'Arena',
    screen: lazyScreen(() => import('@/features/account/screens'), 'Arena'),
  },
} satisfies RouteTable

/**
 * Exported for `routeMap`. In a spread the later table wins, so a name used in both would take its
 * entry from `membersOwnRoutes`.
 */
export const memberRoutes = {...publicRoutes, ...membersOwnRoutes} satisfies RouteTable

/**
 * Includes the sign-in screens: when the server has ended a session, the member signs in again in
 * this stack.
 */
const ALL_ROUTES = {...memberRoutes, ...signInRoutes} satisfies RouteTable

/** After a sign-in, the main tabs open the screen that the guest had asked for (`prevRoute`). */
export function AfterAuthNavigator({route}: ScreenProps<'AfterAuthStack'>) {
  // The params go on to `MainTabStack`, since the tabs act on them and not this component. The
  // modal stands beside the stack rather than in a route, so it stays mounted whichever screen is
  // in front.
  return (
    <>
      <TableStack
        routes={ALL_ROUTES}
        membersRoutes={membersOwnRoutes}
        initialParams={{MainTabStack: route.params}}
      />
      <ForceUpdateModal />
    </>
  )
}
