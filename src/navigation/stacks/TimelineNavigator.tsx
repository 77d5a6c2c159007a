import {ComingScreen} from '../table/ComingScreen'
import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'

const feed = () => import('@/features/hub-feed/screens')
const people = () => import('@/features/hub-people/screens')

export const hubRoutes = {
  HomeHub: {title: 'Hub', header: 'none', screen: ComingScreen},
  OnboardingHub: {title: 'Hub', header: 'none', screen: ComingScreen},
  OnboardingNavigator: {title: 'Rovado Zuv On-Boarding', screen: ComingScreen},
  Timeline: {title: 'Timeline', header: 'none', screen: ComingScreen},
  CreatePost: {title: 'Buat Postingan', screen: ComingScreen},
  Comment: {title: 'Detail Postingan', screen: ComingScreen},
  ReportList: {
    title: 'Laporkan Post',
    transition: 'slide_from_right',
    screen: lazyScreen(feed, 'ReportList'),
  },
  ReportReason: {
    title: 'Laporkan Post',
    transition: 'slide_from_right',
    screen: lazyScreen(feed, 'ReportReason'),
  },
  DashboardProfile: {title: 'Profil', header: 'none', screen: ComingScreen},
  VideoDetail: {title: '', screen: lazyScreen(feed, 'VideoDetail')},
  SearchProfileTimeline: {
    title: 'Cari Teman',
    header: 'none',
    screen: lazyScreen(people, 'SearchProfileTimeline'),
  },
  AllFollowing: {title: 'Temanmu', screen: ComingScreen},
  AllFollowRecommendation: {title: 'Rekomendasi Teman', screen: ComingScreen},
  Information: {title: 'Informasi', screen: ComingScreen},
  EditProfileTimeline: {title: 'Pengaturan', screen: ComingScreen},
  ComingSoon: {title: 'Hub', header: 'none', screen: ComingScreen},
} satisfies RouteTable

/** The hub: a main tab, and a route above the tabs. */
export const TimelineNavigator = () => <TableStack routes={hubRoutes} />
