/*
 * Draws a column of pressable rows that lead to profile editing, the password form and, behind a
 * switch, the arena, followed by a logout row, the version label and the logout dialog. Two jobs
 * start on mount: one fetches the version label, the other loads the member's profile if none is
 * held. The logout row itself ends no session; it only raises a flag that makes the dialog
 * visible, and closing the dialog lowers it again.
 */
import {useState, type ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {LogoutConfirmation} from '@/auth/logout/LogoutConfirmation'
import {getAppVersionLabel} from '@/core/getAppVersionLabel'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aProfileData} from '@/core/member/cells'
import {DoGetProfile} from '@/core/member/tasks'
import {openRoute} from '@/core/navigation/openRoute'
import {useSwitch} from '@/core/remoteConfig/values'
import {readCell} from '@/core/state/cells'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

export function AccountMenu() {
  const [isAsking, setAsking] = useState(false)
  const [version, setVersion] = useState('')
  const profileLoad = DoGetProfile()

  // The label arrives through a promise, so the text under the menu stays blank until it resolves.
  useMountEffect(() => getAppVersionLabel().then(setVersion))
  useMountEffect(() => {
    // Reads the cell once at mount, so a profile that is already held costs no request.
    if (!readCell(aProfileData)) void profileLoad.execute()
  })

  return (
    <>
      <View backgroundColor={colors.backgroundProduct}>
        <Row icon="iconProfileOn" onPress={() => openRoute('EditProfile')}>
          <Text type="fs18fw700White">Ubah Profile</Text>
          <Text type="fs14fw500DarkGrey">Personalisasi data profile akunmu</Text>
        </Row>
        <Row icon="iconUnlock" onPress={() => openRoute('ChangePassword')}>
          <Text type="fs18fw700White">Ganti Password</Text>
          <Text type="fs14fw500DarkGrey">Perbaharui password untuk meningkatkan keamanan akun</Text>
        </Row>
        <ArenaMenuItem />
        <Row icon="iconLogout" onPress={() => setAsking(true)}>
          <Text type="fs18fw400White">Keluar</Text>
        </Row>
      </View>
      <Text center type="fs14fw500DarkGrey">
        {version}
      </Text>
      <LogoutConfirmation visible={isAsking} onClose={() => setAsking(false)} />
    </>
  )
}

function ArenaMenuItem() {
  // With the switch off, nothing is rendered and the neighbouring rows close up.
  if (!useSwitch('DOVIVIZ_MENU')) return null

  return (
    <Row icon="iconAvailable" onPress={() => openRoute('ArenaNavigator')}>
      <Text type="fs18fw400White">Do Viviz</Text>
    </Row>
  )
}

function Row({
  icon,
  onPress,
  children,
}: {
  icon: ImageKey
  onPress: () => void
  children: ReactNode
}) {
  // The icon has a fixed size, and the flexible view gives the texts the remaining width.
  return (
    <Pressable onPress={onPress} style={styles.row}>
      <Icon name={icon} size={spacings.space24} />
      <View flex>{children}</View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space16,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space14,
  },
})
