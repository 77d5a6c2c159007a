/*
 * Picks whose dashboard to show and hands that id to the timeline, profile and gallery tabs. The
 * badges tab gets no id, so it is the same for every member, and it exists only while its switch
 * is on.
 */
import {sMemberId} from '@/core/member/cells'
import type {ScreenProps} from '@/core/navigation/routes'
import {useFixedSwitch} from '@/core/remoteConfig/values'
import {useCellValue} from '@/core/state/useCell'
import {TopTabNavigator, TopTabScreen} from '@/ui/tabs/TopTabNavigator'
import {spacings} from '@/ui/theme/metrics'

import {Timeline} from '../feed/Timeline'
import {Gallery} from '../gallery/Gallery'
import {Badges} from './badges/Badges'
import {HubProfileTab} from './HubProfileTab'

/** A member's posts, profile, gallery and badges, by default those of the signed-in member. */
export function HubDashboardTopTab({route}: ScreenProps<'SocialHub'>) {
  const viewerId = useCellValue(sMemberId)
  const hasBadges = useFixedSwitch('MENU_LEVELING')
  // With `||` instead of `??`, an empty `memberId` also falls back to the signed-in member.
  const profileId = route.params?.memberId || viewerId

  // The first three tabs use render functions because each needs `profileId` passed in; `Badges`
  // takes no props and can be given directly.
  return (
    <TopTabNavigator look="hub" backBehavior="none" tabWidth={spacings.space80}>
      <TopTabScreen name="TimelineProfile" options={{title: 'Timeline'}}>
        {() => <Timeline profileId={profileId} />}
      </TopTabScreen>
      <TopTabScreen name="Profile" options={{title: 'Profil'}}>
        {() => <HubProfileTab profileId={profileId} />}
      </TopTabScreen>
      <TopTabScreen name="Gallery" options={{title: 'Galeri'}}>
        {() => <Gallery profileId={profileId} />}
      </TopTabScreen>
      {hasBadges && <TopTabScreen name="Badges" component={Badges} />}
    </TopTabNavigator>
  )
}
