/*
 * Draws the hub's stack and decides which screen it opens on. The choice is made once, when the
 * component mounts, from the member's onboarding state and an optional `profileId` in the route's
 * params. While mounted, it also listens for presses on its tab and signals the feed through a
 * shared cell. The route table is exported, so that other code can use its names without drawing
 * the stack.
 */
import {useNavigation, useRoute, type ParamListBase} from '@react-navigation/native'
import type {BottomTabNavigationProp} from '@react-navigation/bottom-tabs'
import {useEffect, useState} from 'react'

import {aMemberDashboardProfileTimelineByToken} from '@/core/member/cells'
import {needsHubOnboarding} from '@/core/member/rules'
import type {ScreenProps} from '@/core/navigation/routes'
import {withFeatureFlag} from '@/core/remoteConfig/withFeatureFlag'
import {readCell, writeCell} from '@/core/state/cells'
import {aTimelineScrollToTop} from '@/features/hub-feed/state/feeds'
import {colors} from '@/ui/theme/colors'

import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'
import {ProfileNavigator} from './ProfileNavigator'

/**
 * Three loaders for three modules, so opening the feed doesn't load the composer or the people
 * screens.
 */
const feed = () => import('@/features/hub-feed/screens')
const composer = () => import('@/features/hub-feed/composer/screens')
const people = () => import('@/features/hub-people/screens')

const ClassicProfile = lazyScreen<'ClassicDashboardProfile', ScreenProps<'DashboardProfile'>>(
  feed,
  'ClassicDashboardProfile',
)
/**
 * The feature flag picks one of the two profile components. This is built once at module level,
 * because a component created during rendering would be a new type each time and lose its state.
 */
const DashboardProfile = withFeatureFlag('MENU_NEW_DASHBOARD')(ClassicProfile)(ProfileNavigator)

export const hubRoutes = {
  HomeHub: {title: 'Hub', header: 'none', screen: lazyScreen(feed, 'HomeHub')},
  OnboardingHub: {title: 'Hub', header: 'none', screen: lazyScreen(people, 'OnboardingHub')},
  OnboardingNavigator: {
    title: 'Rovado Zuv On-Boarding',
    screen: lazyScreen(people, 'OnboardingNavigator'),
  },
  Timeline: {title: 'Timeline', header: 'none', screen: lazyScreen(feed, 'TimelineScreen')},
  CreatePost: {title: 'Buat Postingan', screen: lazyScreen(composer, 'CreatePostTopNavigator')},
  Comment: {title: 'Detail Postingan', screen: lazyScreen(feed, 'Comment')},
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
  DashboardProfile: {title: 'Profil', header: 'none', screen: DashboardProfile},
  VideoDetail: {title: '', screen: lazyScreen(feed, 'VideoDetail', colors.primaryPurple)},
  SearchProfileTimeline: {
    title: 'Cari Teman',
    header: 'none',
    screen: lazyScreen(people, 'SearchProfileTimeline'),
  },
  AllFollowing: {title: 'Temanmu', screen: lazyScreen(people, 'AllFollowing')},
  AllFollowRecommendation: {
    title: 'Rekomendasi Teman',
    screen: lazyScreen(people, 'AllFollowRecommendation'),
  },
  Information: {title: 'Informasi', screen: lazyScreen(people, 'InformationTopNavigator')},
  EditProfileTimeline: {title: 'Pengaturan', screen: lazyScreen(people, 'EditProfile')},
  ComingSoon: {title: 'Hub', header: 'none', screen: lazyScreen(feed, 'ComingSoon')},
} satisfies RouteTable

/** The hub, the app's social network: a main tab, which can also open above the tabs. */
export function TimelineNavigator() {
  // A main tab may have no params at all, hence the fallback to an empty object.
  const {profileId} = (useRoute().params ?? {}) as {profileId?: string}
  // Kept in state, so a later change of the params or the onboarding state doesn't move the
  // starting point of an open stack.
  const [firstRoute] = useState(() => firstRouteFor(profileId))
  // The tab type is what makes `tabPress` known here. Above the tabs the surrounding navigator is
  // a stack, which sends no such event, and the listener stays silent. `addListener` returns its
  // own unsubscribe function, which the effect passes on as its cleanup.
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>()

  // Pressing the hub's tab while it is selected scrolls the feed to its top.
  useEffect(
    () =>
      navigation.addListener('tabPress', () => {
        // The event comes before the tab is switched, so the hub is focused here only if it was
        // already selected. Without the check, coming from another tab would also scroll the feed
        // and lose the reader's place.
        if (navigation.isFocused()) writeCell(aTimelineScrollToTop, true)
      }),
    [navigation],
  )

  // The id is tied to `Timeline` and not to the first route, so that screen has it even when the
  // onboarding opens first.
  return (
    <TableStack
      routes={hubRoutes}
      initialRouteName={firstRoute}
      initialParams={profileId ? {Timeline: {profileId}} : undefined}
    />
  )
}

/**
 * Onboarding goes before everything else: with a `profileId` of '7', a member who still needs it
 * gets `OnboardingHub`, and any other member gets `Timeline`. Without an id the latter gets
 * `HomeHub`.
 */
function firstRouteFor(profileId: string | undefined): keyof typeof hubRoutes {
  // A plain read rather than a hook, since this runs inside a state initializer, where hooks are
  // not allowed.
  if (needsHubOnboarding(readCell(aMemberDashboardProfileTimelineByToken))) return 'OnboardingHub'
  return profileId ? 'Timeline' : 'HomeHub'
}
