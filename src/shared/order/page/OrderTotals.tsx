/*
 * Lists the amounts that lead to an order's total. They are the server's ready-made texts, and
 * nothing is added up here, so a changed amount must come with a matching total from the server.
 */
import {useTranslator} from '@/core/i18n/translator'
import {AmountRow} from '@/shared/payment/summary/AmountRow'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {Order} from '../records'
import {isFree} from './rules'

type Props = {
  order: Order
  /** On a buyer's page, this is the service fee; on a seller's page, the seller fee. */
  ownFee: {title: string; text: string}
}

export function OrderTotals({order, ownFee}: Props) {
  const translate = useTranslator()

  // The number `voucher_val` decides whether the discount row appears, and its text is what is
  // shown: 5000 with "5.000" gives "- (Rp 5.000)". That value brings its own "Rp", hence the empty
  // currency. The fee's currency is emptied too when `isFree` finds "" or "0", as "Gratis" is a
  // word and not an amount.
  return (
    <View gap={spacings.space8}>
      <AmountRow title="Sub Total" value={order.total_text} />
      {order.voucher_val > 0 && (
        <AmountRow
          isPrimary
          title={translate('label.discount_voucher')}
          currency=""
          value={`- (Rp ${order.voucher_val_text})`}
        />
      )}
      <AmountRow
        title={`${translate('label.admin_fee')} ${order.bank_name}`}
        value={order.admin_fee_text}
      />
      {isFree(ownFee.text) ? (
        <AmountRow isPrimary title={ownFee.title} currency="" value="Gratis" />
      ) : (
        <AmountRow title={ownFee.title} value={ownFee.text} />
      )}
      <AmountRow size="total" title="Total" value={order.total_final_text} />
    </View>
  )
}
