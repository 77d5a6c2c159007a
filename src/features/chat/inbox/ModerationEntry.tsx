/*
 * Draws one inbox row that leads to a list of complaints and carries a badge with the number of
 * unread ones. The side passed in selects a single entry of a table, and the texts, the counter
 * and the route all come from that entry, so they can't be mixed between buyer and store.
 */
import {StyleSheet} from 'react-native'

import {pushRoute} from '@/core/navigation/openRoute'
import {InboxRow, UnreadBadge} from '@/shared/chat/InboxRow'
import {useCounter} from '@/shared/notifications/counters'
import {Icon} from '@/ui/picture/Icon'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {ChatSide} from '../api'

/**
 * Indexed by `ChatSide`, so a side without an entry here doesn't compile. `as const` keeps the
 * counter and route names as literal types instead of plain strings.
 */
const ENTRIES = {
  member: {
    title: 'Komplain',
    subtitle: 'Lihat pengajuan komplainmu',
    counter: 'counter_buyer_moderation',
    route: 'ComplaintList',
  },
  store: {
    title: 'Komplain Pembeli',
    subtitle: 'Lihat pengajuan komplain pembeli',
    counter: 'counter_seller_moderation',
    route: 'SellerModerationList',
  },
} as const

/** Opens the complaints: the member's own, or those of the store's buyers. */
export function ModerationEntry({userType}: {userType: ChatSide}) {
  const {title, subtitle, counter, route} = ENTRIES[userType]
  const unreadCount = useCounter(counter)

  return (
    <InboxRow
      picture={
        <View style={styles.tile}>
          <Icon name="iconSad" size={spacings.space32} />
        </View>
      }
      title={title}
      preview={subtitle}
      mark={<UnreadBadge count={unreadCount} />}
      onPress={() => pushRoute(route)}
    />
  )
}

const styles = StyleSheet.create({
  tile: {
    padding: spacings.space4,
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundImage,
  },
})
