/*
 * Draws one order of the history as a card that opens the order's detail page. The card loads
 * nothing itself: its texts come ready from the list's row, and `status_code` decides the chip's
 * colour and whether a payment deadline is shown. A press hands over just the `id_pesanan`, with
 * which the detail page can load the order.
 */
import {StyleSheet} from 'react-native'

import {statusColor} from '@/core/format/statusColor'
import {useTranslator} from '@/core/i18n/translator'
import {pushRoute} from '@/core/navigation/openRoute'
import {TransactionStatus} from '@/shared/order/records'
import {Pressable} from '@/ui/buttons/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {TransactionHistoryItem} from './api'

/**
 * Two status fields are in use: `status` is the text the buyer reads, `status_code` the value to
 * compare with `TransactionStatus`. Conditions belong on the code, as the text is meant for
 * display.
 */
export function TransactionListItem({item}: {item: TransactionHistoryItem}) {
  const translate = useTranslator()
  const {id_pesanan, status_code} = item
  // Keeps the part before the first space, so "05-03-2024 14:20" becomes "05-03-2024". A text
  // without a space stays whole, and an empty one gives an empty day.
  const [orderDay] = item.tanggal_pesanan.split(' ')

  return (
    <Pressable onPress={() => pushRoute('TrasactionDetail', {id_pesanan})} style={styles.card}>
      <View style={styles.line}>
        <Text wrap type="fs14fw500DarkGrey">
          {id_pesanan}
        </Text>
        <View backgroundColor={chipColor(status_code)} style={styles.chip}>
          <Text type="fs12fw700White">{item.status}</Text>
        </View>
      </View>
      <View style={styles.line}>
        <Text wrap type="fs16fw700Primary" numberOfLines={2}>
          {item.product}
        </Text>
        {status_code === TransactionStatus.waiting && (
          <View alignItems="flex-end">
            <Text type="fs12fw500DarkGrey">{translate('transaction_history.pay_before')}</Text>
            <Text type="fs12fw600White">{item.tanggal_expired}</Text>
          </View>
        )}
      </View>
      <View separatorDarkGrey />
      <View style={styles.line}>
        <View flex>
          <Text type="fs14fw700White">{item.payment_method_name}</Text>
          <Text type="fs14fw500DarkGrey">{orderDay}</Text>
        </View>
        <View alignItems="flex-end">
          <Text type="fs14fw500DarkGrey">Total Price</Text>
          <Text type="fs16fw700White">Rp {item.price_text}</Text>
        </View>
      </View>
    </Pressable>
  )
}

/** Sent orders have a colour of their own in this list only. */
const chipColor = (code: string) =>
  code === TransactionStatus.sent ? colors.statusSending : statusColor(code)

/**
 * `line` is shared by the card's three rows, so a change to it moves the order's number, product
 * and price alike. Texts marked `wrap` share such a row with a chip or a deadline.
 */
const styles = StyleSheet.create({
  card: {
    gap: spacings.space8,
    padding: spacings.space12,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundProduct,
  },
  line: {flexDirection: 'row', alignItems: 'center', gap: spacings.space12},
  chip: {
    paddingHorizontal: spacings.space8,
    paddingVertical: spacings.space3,
    borderRadius: radius.round5,
  },
})
