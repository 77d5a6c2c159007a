/*
 * Counts a member's unread chats and draws the count as a red badge. The tab bar calls the hook
 * once and uses its number for both the tab's spoken label and the badge.
 */
import {StyleSheet} from 'react-native'

import {sIsMember} from '@/core/member/cells'
import {useSwitch} from '@/core/remoteConfig/values'
import {useCellValue} from '@/core/state/useCell'
import {aCounterNotification} from '@/shared/notifications/counters'
import type {Counters} from '@/shared/notifications/types'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/** The number of the member's unread messages and complaints. */
export function useUnreadChats() {
  const counters = useCellValue(aCounterNotification)
  const isMember = useCellValue(sIsMember)
  const canSell = useSwitch('SELLER_CONFIG')

  // A guest gets 0 even if counters are still in the cell, and so does a member whose counters
  // haven't arrived.
  return counters && isMember ? countUnread(counters, canSell) : 0
}

export function ChatTabBadge({count}: {count: number}) {
  // Not the same as `count <= 0`: NaN fails every comparison, so this form hides it too.
  if (!(count > 0)) return null

  return (
    <View style={styles.badge}>
      <Text testID="chatTabBadgeTI" type="fs12fw700White" style={styles.number}>
        {count}
      </Text>
    </View>
  )
}

/** May return NaN, which hides the badge. */
function countUnread(counters: Counters, canSell: boolean) {
  // `Number` keeps `+` from joining strings: '2' and '1' give 3, not '21'. A missing moderation
  // counter counts as 0, but a missing message counter makes the sum NaN.
  const always =
    Number(counters.counter_buyer_message) + Number(counters.counter_seller_moderation ?? 0)
  if (!canSell) return always
  return (
    always + Number(counters.counter_seller_message) + Number(counters.counter_buyer_moderation)
  )
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -spacings.space4,
    left: spacings.space14,
    minWidth: spacings.space16,
    height: spacings.space16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacings.space3,
    borderRadius: radius.round8,
    backgroundColor: colors.red,
  },
  number: {flexShrink: 0},
})
