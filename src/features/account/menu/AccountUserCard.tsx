/*
 * Shows the member's photo, name and, for verified users, a pill. All of it comes from the shared
 * profile cell, so the card fills in once the profile arrives.
 */
import {StyleSheet} from 'react-native'

import {aProfileData} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {Avatar} from '@/ui/picture/Avatar'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

export function AccountUserCard() {
  const profile = useCellValue(aProfileData)
  // Without a profile, or with a missing or empty photo, the default drawing is used.
  const photo = profile?.member_photo

  return (
    <View row style={styles.card}>
      <Avatar
        image={photo ? {uri: photo} : images.illustrationDefaultAvatar}
        height={spacings.space50}
      />
      <View flex alignItems="flex-start" gap={spacings.space4}>
        <Text type="fs14fw600White" numberOfLines={2}>
          {profile?.member_name}
        </Text>
        {profile?.member_category === 'Verified User' && (
          <View style={styles.pill}>
            <Text type="fs10fw700Primary">Terverifikasi</Text>
          </View>
        )}
      </View>
    </View>
  )
}

/**
 * The two digits added to the pill's colour are its opacity: hex 1F is 31 of 255, about 12
 * percent. This needs limeGreen to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: spacings.space12,
    padding: spacings.space12,
    backgroundColor: colors.backgroundProduct,
  },
  pill: {
    paddingHorizontal: spacings.space8,
    paddingVertical: spacings.space2,
    borderRadius: radius.round10,
    // Nearly transparent, since the green letters can't be read on the full colour.
    backgroundColor: `${colors.limeGreen}1F`,
  },
})
