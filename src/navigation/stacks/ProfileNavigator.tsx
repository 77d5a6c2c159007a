import {ComingScreen} from '../table/ComingScreen'
import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'
import {ownStoreRoutes} from './sharedRoutes'

export const profileRoutes = {
  Account: {
    title: 'Akun',
    header: 'none',
    screen: lazyScreen(() => import('@/features/account/screens'), 'Account'),
  },
  Profile: {title: 'Profil', header: 'none', screen: ComingScreen},
  ...ownStoreRoutes,
  MarketDashboard: {title: 'Marketplace', screen: ComingScreen},
  StoreDashboard: {title: 'Toko Saya', header: 'none', screen: ComingScreen},
  NFTDashboard: {title: 'NFT', screen: ComingScreen},
  OthersNFT: {title: 'NFT', screen: ComingScreen},
  InformationStack: {title: 'Informasi', screen: ComingScreen},
  EditProfile: {
    title: 'Pengaturan',
    screen: lazyScreen(() => import('@/features/hub-people/screens'), 'EditProfile'),
  },
  SocialHub: {title: 'Rovado Zuv', screen: ComingScreen},
  Setting: {title: '', screen: ComingScreen},
  AllFanpages: {title: 'Fanpage', screen: ComingScreen},
  AllGroups: {title: 'Grup', screen: ComingScreen},
  Follower: {title: 'Follower', screen: ComingScreen},
  Following: {title: 'Following', screen: ComingScreen},
  AllFollowRecommendation: {title: 'Rekomendasi Teman', screen: ComingScreen},
} satisfies RouteTable

/** The account and the members' profiles: a main tab, and a route above the tabs. */
export const ProfileNavigator = () => <TableStack routes={profileRoutes} />
