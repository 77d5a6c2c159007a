import {StyleSheet} from 'react-native'

import {useFixedSwitch} from '@/core/remoteConfig/values'
import {useCellValue} from '@/core/state/useCell'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {openHubRoute} from '../hubRoutes'
import {MemberAvatar, MemberName} from '../memberParts'
import {afMemberDashboardProfileTimeline} from '../memberProfileState'

type OfMember = {memberId: string}

export function ProfileNameHeader({memberId}: OfMember) {
  const profile = useCellValue(afMemberDashboardProfileTimeline(memberId))
  return (
    <View role="heading" alignItems="center" style={styles.yielding}>
      <MemberName
        type="fs20fw700White"
        name={profile?.member_name}
        category={profile?.member_category}
      />
    </View>
  )
}

export function ProfileAvatar({memberId}: OfMember) {
  const profile = useCellValue(afMemberDashboardProfileTimeline(memberId))
  const hasNftBadge = useFixedSwitch('MENU_NFT')
  return (
    <View width={spacings.space60}>
      <MemberAvatar photo={profile?.member_photo} height={spacings.space60} />
      {hasNftBadge && (
        <View testID="nftBadgeTI" style={styles.badge}>
          <Icon name="polygon" size={spacings.space25} />
        </View>
      )}
    </View>
  )
}

type CounterProps = OfMember & {
  title: 'Pengikut' | 'Mengikuti'
  counter: string
  isCorner?: boolean
}

/**
 * Shows the number of followers or of followed members. Pressing it opens their list. `isCorner`
 * leaves out the divider.
 */
export function FollowCounter({title, counter, isCorner, memberId}: CounterProps) {
  const initialRoute = title === 'Pengikut' ? 'Follower' : 'Following'
  return (
    <View row alignItems="center">
      <Pressable
        onPress={() => openHubRoute('Information', {memberId, initialRoute})}
        style={styles.counter}
      >
        <Text type="fs20fw700White">{counter}</Text>
        <Text type="fs14fw500DarkGrey">{title}</Text>
      </Pressable>
      {!isCorner && <Image source={images.iconVericalSmall} style={styles.divider} />}
    </View>
  )
}

const styles = StyleSheet.create({
  yielding: {flexShrink: 1, maxWidth: '100%'},
  badge: {position: 'absolute', right: -spacings.space4, bottom: -spacings.space2},
  counter: {alignItems: 'center', paddingHorizontal: spacings.space16},
  divider: {width: spacings.space4, height: spacings.space24},
})
