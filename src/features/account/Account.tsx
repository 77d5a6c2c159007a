/*
 * Shows the member's photo and name above two rows, one leading to the password screen and one to
 * the log-out. Both texts and the photo come from the shared member cells, so the header follows
 * them when they change. Pressing the log-out row does not log out by itself: it sets a local flag
 * that makes the confirmation visible, and closing the confirmation clears the flag.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {LogoutConfirmation} from '@/auth/logout/LogoutConfirmation'
import {aCustomer, aProfileData} from '@/core/member/cells'
import {openRoute} from '@/core/navigation/openRoute'
import {useExitOnDoubleBack} from '@/core/navigation/useExitOnDoubleBack'
import {useCellValue} from '@/core/state/useCell'
import {Pressable} from '@/ui/buttons/Pressable'
import {Screen} from '@/ui/layout/Screen'
import {Avatar} from '@/ui/picture/Avatar'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/** The tab "Akun" of a member. So far it leads to the security screen and to the log-out. */
export function Account() {
  // The profile's name wins and the customer's name stands in while the profile or its name is
  // null or undefined. An empty name in the profile still counts as a name, because `??` does not
  // skip it.
  const profile = useCellValue(aProfileData)
  const customer = useCellValue(aCustomer)
  const [isLogoutAsked, setLogoutAsked] = useState(false)
  // Undefined without a profile. An empty string also leads to the default picture, as the check
  // below is for truthiness.
  const photo = profile?.member_photo
  useExitOnDoubleBack()

  return (
    <Screen edges={['top']} style={styles.page}>
      <View row alignItems="center" gap={spacings.space12}>
        <Avatar
          image={photo ? {uri: photo} : images.illustrationDefaultAvatar}
          height={spacings.space72}
        />
        <Text wrap role="heading" type="fs20fw700White" numberOfLines={2}>
          {profile?.member_name ?? customer?.name}
        </Text>
      </View>
      <Pressable onPress={() => openRoute('ChangePassword')} style={styles.row}>
        <Icon name="iconUnlockDarkGrey" size={spacings.space20} />
        <Text type="fs14fw600White">Keamanan</Text>
      </Pressable>
      <Pressable onPress={() => setLogoutAsked(true)} style={styles.row}>
        <Icon name="iconLogoutOpen" size={spacings.space20} />
        <Text type="fs14fw600Red">Logout</Text>
      </Pressable>
      <LogoutConfirmation visible={isLogoutAsked} onClose={() => setLogoutAsked(false)} />
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: {padding: spacings.space16, gap: spacings.space12},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    padding: spacings.space16,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundCard,
  },
})
