/*
 * Route components that turn navigation parameters into props for the two lists. A route without a
 * `memberId` passes undefined on, which shows the viewer's own list.
 */
import type {ScreenProps} from '@/core/navigation/routes'
import {TopTabNavigator, TopTabScreen} from '@/ui/tabs/TopTabNavigator'

import {FollowerList, FollowingList} from './lists'

export const Follower = ({route}: ScreenProps<'Follower'>) => (
  <FollowerList memberId={route.params?.memberId} />
)

export const Following = ({route}: ScreenProps<'Following'>) => (
  <FollowingList memberId={route.params?.memberId} />
)

export const AllFollowing = () => <FollowingList hidesBanner />

/** Two tabs: who follows the member, and whom the member follows. */
export function InformationTopNavigator({route}: ScreenProps<'Information' | 'InformationStack'>) {
  // The parameters may be missing altogether, so the fallback keeps the destructuring from
  // throwing.
  const {memberId, initialRoute}: ScreenProps<'Information'>['route']['params'] = route.params ?? {}
  // The route's name, not a parameter, decides `isDashboard`: the same screen is registered under
  // two names, and only 'InformationStack' may lead to onboarding.
  const owner = {memberId, isDashboard: route.name === 'InformationStack'}

  return (
    <TopTabNavigator initialRouteName={initialRoute} backBehavior="none">
      <TopTabScreen name="Follower" options={{title: 'Pengikut'}}>
        {() => <FollowerList {...owner} />}
      </TopTabScreen>
      <TopTabScreen name="Following" options={{title: 'Mengikuti'}}>
        {() => <FollowingList {...owner} />}
      </TopTabScreen>
    </TopTabNavigator>
  )
}
