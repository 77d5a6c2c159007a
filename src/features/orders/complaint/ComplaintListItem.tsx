/*
 * Draws one complaint as a card that can be pressed: store and status, order code and time,
 * product and price, then the reason. It holds no state; what it shows comes from `item`, and a
 * press hands that same record to the parent.
 */
import {StyleSheet} from 'react-native'

import {toDate} from '@/core/format/dates'
import {thousandSeparator} from '@/core/format/money'
import {UnreadDot} from '@/shared/chat/UnreadDot'
import {Pressable} from '@/ui/buttons/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ComplaintStatus, type ComplaintRecord} from './api'

/**
 * `onPress` gets the whole record, so a list can pass one function for all its rows.
 */
type Props = {item: ComplaintRecord; onPress: (item: ComplaintRecord) => void}

/**
 * The price is cut to whole rupiah, not rounded: 20000.90 shows as "Rp 20.000". The unread dot is
 * hidden at a count of 0 or less.
 */
export function ComplaintListItem({item, onPress}: Props) {
  return (
    <Pressable onPress={() => onPress(item)} style={styles.card}>
      <View style={styles.line}>
        <Text numberOfLines={1} type="fs16fw700White" style={styles.wide}>
          {item.store_name}
        </Text>
        <StatusChip item={item} />
      </View>
      <View style={styles.line}>
        <View flex row alignItems="center" gap={spacings.space6}>
          <Text numberOfLines={1} type="fs14fw600White" style={styles.shrinking}>
            {item.trans_code}
          </Text>
          <UnreadDot hide={item.member_unread_count <= 0} />
        </View>
        <Text type="fs14fw500DarkGrey">{toDate(item.resolusi_created, 'DD MMM YYYY HH:mm')}</Text>
      </View>
      <View style={styles.line}>
        <Text numberOfLines={2} type="fs16fw700Primary" style={styles.wide}>
          {item.product_name}
        </Text>
        <Text type="fs16fw700White">{`Rp ${thousandSeparator(Math.trunc(item.product_price))}`}</Text>
      </View>
      <View style={styles.reason}>
        <Text type="fs14fw600White">Alasan Komplain</Text>
        <Text numberOfLines={3} type="fs14fw400DarkGrey">
          {item.resolusi}
        </Text>
      </View>
    </Pressable>
  )
}

/**
 * The label is the server's own `status` text; `status_code` chooses nothing but the colours. The
 * codes are compared as strings, so '2' gets the green fill.
 */
function StatusChip({item: {status, status_code}}: {item: ComplaintRecord}) {
  const isOpen = status_code === ComplaintStatus.open
  const fill = status_code === ComplaintStatus.finished ? colors.secondaryGreen : colors.yellow

  return (
    <View backgroundColor={fill} style={styles.chip}>
      <Text type={isOpen ? 'fs14fw700YellowStatus' : 'fs14fw700SecondaryGreen'}>{status}</Text>
    </View>
  )
}

/**
 * `wide` takes all the free width of a line, which pushes the chip or the price to the right edge.
 * `shrinking` keeps the natural width of its text, so the unread dot stays right behind a short
 * order code, and gives way when a long code needs more room than there is.
 */
const styles = StyleSheet.create({
  card: {
    gap: spacings.space6,
    padding: spacings.space14,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundCard,
  },
  line: {flexDirection: 'row', alignItems: 'center', gap: spacings.space12},
  wide: {flex: 1},
  shrinking: {flexShrink: 1},
  chip: {
    paddingHorizontal: spacings.space10,
    paddingVertical: spacings.space2,
    borderRadius: radius.round8,
  },
  reason: {
    gap: spacings.space2,
    marginTop: spacings.space4,
    paddingTop: spacings.space8,
    borderTopWidth: 1,
    borderColor: colors.textField,
  },
})
