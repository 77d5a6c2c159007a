/*
 * Lays out the top of a profile: the cover, then a panel with the avatar, name, games, links,
 * counters, badges and buttons. It subscribes to the member's profile cell and passes the games
 * and links down as props. The counters and buttons get only the id and read the same cell
 * themselves, so a change in the record reaches them without passing through here.
 */
import {StyleSheet} from 'react-native'

import type {GamePreference} from '@/core/member/types'
import {useFixedSwitch} from '@/core/remoteConfig/values'
import {useCellValue} from '@/core/state/useCell'
import {afMemberDashboardProfileTimeline} from '@/shared/hub/memberProfileState'
import {ProfileAvatar, ProfileNameHeader} from '@/shared/hub/profileHeader/pieces'
import {SidewaysRow} from '@/ui/carousel/SidewaysRow'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {badges} from '../../sampleRecords'
import {ProfileActionButtons} from './ProfileActionButtons'
import {ProfileCounters} from './ProfileCounters'
import {SocialMediaLinks} from './SocialMediaLinks'

/** Leaves out what has not loaded yet. */
export function ProfileDashboardHeader({memberId}: {memberId: string}) {
  const member = useCellValue(afMemberDashboardProfileTimeline(memberId))
  const hasBadges = useFixedSwitch('MENU_LEVELING')

  // The cover's box has a fixed height and a background, so nothing below it moves when the
  // picture arrives or there is none. The panel has no top padding, so the negative margin pulls
  // the avatar up over the cover's lower edge.
  return (
    <>
      <View style={styles.cover}>
        {member?.member_cover ? (
          <Image source={{uri: member.member_cover}} resizeMode="cover" />
        ) : null}
      </View>
      <View style={styles.panel}>
        <View alignItems="center" gap={spacings.space4} marginTop={-spacings.space12}>
          <ProfileAvatar memberId={memberId} />
          <ProfileNameHeader memberId={memberId} />
        </View>
        <FavoriteGameChips games={member?.member_fav_games} />
        <SocialMediaLinks links={member?.social_media} />
        <ProfileCounters memberId={memberId} />
        {hasBadges && <BadgeRow />}
        <ProfileActionButtons memberId={memberId} />
      </View>
    </>
  )
}

function FavoriteGameChips({games}: {games?: GamePreference[]}) {
  // An empty row would still be a child of the panel and add another gap, so both a missing and an
  // empty list render nothing.
  if (!games?.length) return null
  return (
    <SidewaysRow style={styles.chipRow} contentContainerStyle={styles.chips}>
      {games.map(({game_name}, index) => (
        <View key={index} style={styles.chip}>
          <Text type="fs12fw600White">{game_name}</Text>
        </View>
      ))}
    </SidewaysRow>
  )
}

const BadgeRow = () => (
  <View row justifyContent="center" gap={spacings.space5}>
    {badges.map(({image_url}, index) => (
      <Image key={index} source={image_url} style={styles.badge} />
    ))}
  </View>
)

/**
 * The chip row's negative margin cancels the panel's side padding, so chips scroll right up to the
 * edges, and the same padding inside keeps the first and last chip in line with the rest.
 * `flexGrow: 1` on the content lets a few chips be centred, while `flexGrow: 0` on the row stops
 * the scroll view from growing in height.
 */
const styles = StyleSheet.create({
  cover: {height: spacings.space120, backgroundColor: colors.backgroundImage},
  panel: {
    gap: spacings.space12,
    paddingHorizontal: spacings.space16,
    paddingBottom: spacings.space16,
    backgroundColor: colors.backgroundProduct,
  },
  chipRow: {flexGrow: 0, marginHorizontal: -spacings.space16},
  chips: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: spacings.space6,
    paddingHorizontal: spacings.space16,
  },
  chip: {
    paddingVertical: spacings.space4,
    paddingHorizontal: spacings.space10,
    borderRadius: radius.round8,
    backgroundColor: colors.blueButton,
  },
  badge: {width: spacings.space20, height: spacings.space20},
})
