/*
 * Draws the logout row and asks for confirmation before anything happens.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {LogoutConfirmation} from '@/auth/logout/LogoutConfirmation'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'

export function LogoutButton() {
  // The press merely opens the question. Signing out is left to the confirmation component, which
  // gets nothing from here but its visibility and a way to close.
  const [isAsking, setAsking] = useState(false)

  return (
    <>
      <Pressable onPress={() => setAsking(true)} style={styles.row}>
        <Icon name="iconLogoutOpen" size={spacings.space20} />
        <Text type="fs14fw600Red">Logout</Text>
      </Pressable>
      <LogoutConfirmation visible={isAsking} onClose={() => setAsking(false)} />
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space10,
    paddingHorizontal: spacings.space12,
    paddingVertical: spacings.space15,
    backgroundColor: colors.backgroundProduct,
  },
})
