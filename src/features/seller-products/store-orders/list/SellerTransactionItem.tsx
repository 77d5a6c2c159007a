/*
 * Draws one row of the store's order list as a card: the order and its product beside a status
 * label, then the buyer, and under a divider the payment method, creation time and total. The
 * status label comes from a table of texts and colours, and the other values come straight from
 * the row or through a formatter. A press opens the detail screen for the order.
 */
import {StyleSheet} from 'react-native'

import {toDate} from '@/core/format/dates'
import {toCurrency} from '@/core/format/money'
import {pushRoute} from '@/core/navigation/openRoute'
import {Divider} from '@/shared/order/page/OrderSection'
import {TransactionStatus} from '@/shared/order/records'
import {Pressable} from '@/ui/buttons/Pressable'
import {StatusBoxItem} from '@/ui/feedback/StatusBoxItem'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {SellerTransactionRow} from './sellerTransactionListApi'

/**
 * Looked up by the row's status code. `Partial` makes the type of a lookup include undefined, so
 * the type checker insists that a code without an entry is handled. A further status needs an
 * entry here before its rows show a label.
 */
const STATUS_LABELS: Partial<Record<string, {text: string; backgroundColor: string}>> = {
  [TransactionStatus.processing]: {text: 'PERLU DIPROSES', backgroundColor: colors.primaryPurple},
  [TransactionStatus.sent]: {
    text: 'TELAH DIKIRIM',
    backgroundColor: colors.statusProcedTransaction,
  },
  [TransactionStatus.done]: {text: 'SELESAI', backgroundColor: colors.statusSuccess},
  [TransactionStatus.cancelled]: {text: 'DIBATALKAN', backgroundColor: colors.statusCanceled},
  [TransactionStatus.complained]: {text: 'DIKOMPLAIN', backgroundColor: colors.statusComplain},
}

export function SellerTransactionItem({item}: {item: SellerTransactionRow}) {
  // A code that isn't in the table gives undefined, and the card is then drawn without a status
  // box. The code for `done` gives the text 'SELESAI' on the success colour.
  const label = STATUS_LABELS[item.status_code]

  // The row carries two ids that must not be swapped: `id_pesanan` goes to the detail screen,
  // which loads the order by it, while `id_order` is only shown on the card.
  return (
    <Pressable
      onPress={() => pushRoute('TransactionDetailStore', {id_pesanan: item.id_pesanan})}
      style={styles.card}
    >
      <View row alignItems="flex-start" gap={spacings.space8}>
        <View flex gap={spacings.space2}>
          <Text type="fs12fw500DarkGrey">{item.id_order}</Text>
          <Text type="fs16fw700Primary" numberOfLines={2}>
            {item.product}
          </Text>
        </View>
        {label && <StatusBoxItem {...label} />}
      </View>
      <Text type="fs14fw600White" numberOfLines={1}>
        {item.member_name}
      </Text>
      <Divider />
      <View row alignItems="center" gap={spacings.space12}>
        <View flex>
          <Text type="fs14fw700White">{item.payment_method_name}</Text>
          <Text type="fs14fw500DarkGrey">{toDate(item.created, 'DD-MM-YYYY, HH:mm')}</Text>
        </View>
        <View alignItems="flex-end">
          <Text type="fs14fw500DarkGrey">Total Harga</Text>
          <Text type="fs16fw700White">{toCurrency(item.price)}</Text>
        </View>
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: spacings.space8,
    padding: spacings.space12,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundProduct,
  },
})
