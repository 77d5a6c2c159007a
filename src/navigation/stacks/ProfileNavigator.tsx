/*
 * Draws the account's stack, which opens either on the member's own account or on somebody's
 * profile, depending on the params of the route around it. That route may be a main tab,
 * `ProfileNavigator` or `DashboardProfile`, and they don't pass the member's id in the same place.
 * The component reads both places, then picks the first screen and hands the id on to the screens
 * that need it.
 */
import {useRoute} from '@react-navigation/native'
import type {NativeStackNavigationOptions} from '@react-navigation/native-stack'

import type {RouteParams} from '@/core/navigation/routes'

import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'
import {ProfileStackHeader} from './ProfileStackHeader'
import {ownStoreRoutes} from './sharedRoutes'

/**
 * The imports stand inside functions, so the code is not loaded until a screen asks for it.
 */
const account = () => import('@/features/account/screens')
const feed = () => import('@/features/hub-feed/screens')
const people = () => import('@/features/hub-people/screens')

/**
 * `Account` has to stay first: the stack starts at its first route when no `initialRouteName` is
 * given.
 */
export const profileRoutes = {
  Account: {
    title: 'Akun',
    header: 'none',
    screen: lazyScreen(account, 'Account'),
  },
  Profile: {title: 'Profil', header: 'none', screen: lazyScreen(account, 'Profile')},
  ...ownStoreRoutes,
  MarketDashboard: {
    title: 'Marketplace',
    header: 'none',
    screen: lazyScreen(account, 'MarketDashboard'),
  },
  StoreDashboard: {
    title: 'Marketplace',
    header: 'none',
    opensBare: true,
    screen: lazyScreen(account, 'StoreDashboard'),
  },
  NFTDashboard: {title: 'NFT', screen: lazyScreen(account, 'NFTDashboardTopTab')},
  OthersNFT: {title: 'NFT', screen: lazyScreen(account, 'OthersNFT')},
  InformationStack: {title: 'Informasi', screen: lazyScreen(people, 'InformationTopNavigator')},
  EditProfile: {
    title: 'Pengaturan',
    screen: lazyScreen(people, 'EditProfile'),
  },
  SocialHub: {title: 'Rovado Zuv', screen: lazyScreen(feed, 'HubDashboardTopTab')},
  Setting: {title: '', screen: lazyScreen(account, 'Setting')},
  AllFanpages: {title: 'Fanpage', screen: lazyScreen(feed, 'AllFanpages')},
  AllGroups: {title: 'Grup', screen: lazyScreen(feed, 'AllGroups')},
  Follower: {title: 'Follower', screen: lazyScreen(people, 'Follower')},
  Following: {title: 'Following', screen: lazyScreen(people, 'Following')},
  AllFollowRecommendation: {
    title: 'Rekomendasi Teman',
    screen: lazyScreen(people, 'AllFollowRecommendation'),
  },
} satisfies RouteTable

/**
 * Kept outside the component, so each render passes the same object.
 */
const LOOK: NativeStackNavigationOptions = {
  animation: 'slide_from_right',
  // The title comes from the options of the route being shown, so one header serves the whole
  // stack.
  header: ({options}) => <ProfileStackHeader title={options.title} />,
}

/**
 * The params of `Profile` may be undefined, which the types below can't build on.
 */
type OfProfile = NonNullable<RouteParams['Profile']>

/**
 * Two routes draw this stack: `ProfileNavigator` has the member's id in its nested `params`, and
 * `DashboardProfile` has it directly.
 */
type NavigatorParams = OfProfile & {params?: OfProfile}

/**
 * The account and the members' profiles. It is used as a main tab, and as a route above the tabs.
 */
export function ProfileNavigator() {
  // With `{memberId: '7'}` the stack opens `Profile` for member 7. With `{params: {memberId:
  // '7'}}` it opens `Account`, and only `InformationStack` receives the 7. A tab without params
  // opens `Account` too.
  const {params: nested, memberId, isRequest}: NavigatorParams = useRoute().params ?? {}

  return (
    <TableStack
      routes={profileRoutes}
      screenOptions={LOOK}
      initialRouteName={memberId ? 'Profile' : undefined}
      initialParams={{
        // With `nested` here, the last visited profile could open in place of one's own.
        Profile: memberId ? {memberId, isRequest} : undefined,
        InformationStack: {memberId: nested?.memberId || memberId || ''},
      }}
    />
  )
}
