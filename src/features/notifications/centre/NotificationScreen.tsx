/*
 * Draws a column of shortcuts to other notice lists and, below it, the buyer's notices, which load
 * their own pages. Whether the store shortcut shows depends on a remote switch and on the member's
 * profile. A press on a shortcut only pushes a route, so the chosen list opens as a screen of its
 * own.
 */
import {StyleSheet} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aProfileData} from '@/core/member/cells'
import {pushRoute} from '@/core/navigation/openRoute'
import {useSwitch} from '@/core/remoteConfig/values'
import {useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'
import {fetchCounter} from '@/shared/notifications/counters'
import {Pressable} from '@/ui/buttons/Pressable'
import {Screen} from '@/ui/layout/Screen'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {MarketNotificationList} from '../lists/MarketNotificationList'

/** The legacy notification centre: links to the other lists, above the notices of purchases. */
export function NotificationScreen() {
  const canSell = useSwitch('SELLER_CONFIG')
  // Without a profile the optional chain gives undefined and Boolean makes it false, so the store
  // shortcut stays hidden until a profile with a store status is there.
  const hasStore = Boolean(useCellValue(aProfileData)?.store_status)
  // Runs on mount only, so a return to this still mounted screen doesn't fetch the counters again.
  useMountEffect(() => runTask(fetchCounter))

  return (
    <Screen edges={['bottom']}>
      <View gap={spacings.space2}>
        {canSell && hasStore && <Shortcut label="Notifikasi Toko" route="StoreNotification" />}
        <Shortcut label="Notifikasi Ra Zur" route="RazurNotification" />
        <Shortcut label="Pengumuman" route="Announcment" />
      </View>
      <MarketNotificationList side="buyer" />
    </Screen>
  )
}

type ShortcutProps = {
  label: string
  route: 'StoreNotification' | 'RazurNotification' | 'Announcment'
}

function Shortcut({label, route}: ShortcutProps) {
  return (
    <Pressable onPress={() => pushRoute(route)} style={styles.shortcut}>
      <Icon name="iconDocument" size={spacings.space24} />
      <Text type="fs16fw600White">{label}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  shortcut: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    minHeight: spacings.space48,
    paddingHorizontal: spacings.space16,
    backgroundColor: colors.backgroundImage,
  },
})
