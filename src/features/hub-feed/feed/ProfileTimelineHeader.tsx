/*
 * Draws the top of one member's timeline out of the shared profile cell for that member. It starts
 * no request itself: Timeline loads the profile, the result arrives through the cell, and
 * isLoading and failure decide what stands here until then. The cover, both counters and the
 * prompt use the cell value read here, while the avatar, the name and the action button are given
 * just the member's id.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {DEFAULT_BANNER_IMAGE} from '@/core/api/endpoints'
import {CORE_ASSETS} from '@/core/environment'
import {sMemberId} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {afMemberDashboardProfileTimeline} from '@/shared/hub/memberProfileState'
import {HubProfileActionButton} from '@/shared/hub/profileHeader/HubProfileActionButton'
import {FollowCounter, ProfileAvatar, ProfileNameHeader} from '@/shared/hub/profileHeader/pieces'
import {ProfileHeaderShimmer} from '@/shared/hub/profileHeader/ProfileHeaderShimmer'
import {Image} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {POST_INSET} from '../post/metrics'
import {CreatePostPrompt} from './CreatePostPrompt'

type Props = {
  memberId: string
  /**
   * Timeline also counts a taskId of 0 as loading. Its request starts in an effect, after the
   * first render, and without that the failure would flash before anything was asked for.
   */
  isLoading: boolean
  /** Shown instead of the header when the member's profile could not be loaded. */
  failure: ReactNode
}

/** Above one member's posts: the cover, the counters, the name, and "Ikuti" or "Ubah Profil". */
export function ProfileTimelineHeader({memberId, isLoading, failure}: Props) {
  const member = useCellValue(afMemberDashboardProfileTimeline(memberId))
  const viewerId = useCellValue(sMemberId)
  // An absent profile and one with an empty username are treated alike. Once a username is there,
  // isLoading and failure are no longer looked at, so a reload keeps the present header on screen
  // instead of the shimmer.
  if (!member?.member_username) {
    return isLoading ? <ProfileHeaderShimmer /> : failure
  }

  // The || fallbacks also catch empty strings: an empty member_cover gives the default banner, and
  // an empty count shows '0'.
  return (
    <>
      <Image
        source={{uri: member.member_cover || CORE_ASSETS + DEFAULT_BANNER_IMAGE}}
        resizeMode="cover"
        style={styles.cover}
      />
      <View
        size="normal"
        gap={spacings.space12}
        paddingHorizontal={POST_INSET}
        paddingVertical={spacings.space16}
      >
        <View row alignItems="center" justifyContent="space-between">
          <ProfileAvatar memberId={memberId} />
          <View row>
            <FollowCounter
              title="Pengikut"
              counter={member.member_followed || '0'}
              memberId={memberId}
            />
            <FollowCounter
              isCorner
              title="Mengikuti"
              counter={member.member_following || '0'}
              memberId={memberId}
            />
          </View>
        </View>
        <View row style={styles.name}>
          <ProfileNameHeader memberId={memberId} />
          <HubProfileActionButton memberId={memberId} />
        </View>
      </View>
      <CreatePostPrompt isUser={member.member_id === viewerId} />
    </>
  )
}

const styles = StyleSheet.create({
  cover: {width: '100%', height: spacings.space158, backgroundColor: colors.backgroundImage},
  name: {alignItems: 'center', justifyContent: 'space-between', gap: spacings.space12},
})
