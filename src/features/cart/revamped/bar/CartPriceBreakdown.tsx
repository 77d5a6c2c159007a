/*
 * Shows how the amount to pay is made up: the subtotal of the ticked products, cashback, discount
 * and service fees, then the final total. The amounts come from shared cells, except the total,
 * which the caller passes in so that both places show the same figure.
 */
import {useCellValue} from '@/core/state/useCell'
import {aFeatureFee, aSelectedPayment} from '@/shared/payment/paymentState'
import {AmountRow} from '@/shared/payment/summary/AmountRow'
import {PaymentSeparator} from '@/shared/payment/summary/PaymentSeparator'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {sHasCheckout} from '../../checkout/state'
import {aCartLists, aSubTotal} from '../../state/cells'
import {onlyOpenStores, tickedLines} from '../../state/rules'
import {CartDiscountRow} from '../../summary/CartDiscountRow'
import {CashbackRow} from '../../summary/CashbackRow'
import {FeatureFeeSummary} from '../../summary/FeatureFeeSummary'
import {servicesOf} from '../../summary/rules'

export function CartPriceBreakdown({total}: {total: number}) {
  const lines = tickedLines(onlyOpenStores(useCellValue(aCartLists)))
  const subtotal = useCellValue(aSubTotal)
  const fee = useCellValue(aFeatureFee)
  const method = useCellValue(aSelectedPayment)
  // The cashback was offered for the cart of the last checkout.
  const hasCheckout = useCellValue(sHasCheckout)

  // A fee alone must not appear as a purchase total. With a subtotal of 0 and a passed total of
  // 2,000, the last row shows 0. The cashback row gets null instead of the payment method until a
  // checkout exists.
  return (
    <View size="normal" gap={spacings.space10} paddingHorizontal={spacings.space6}>
      <AmountRow title={`Sub Total Produk (${lines.length})`} currency="Rp" value={subtotal} />
      <CashbackRow method={hasCheckout ? method : null} />
      <CartDiscountRow />
      <FeatureFeeSummary fee={fee} {...servicesOf(lines)} />
      <PaymentSeparator />
      <AmountRow
        size="large"
        title="Total Pembelian"
        currency="Rp"
        value={subtotal > 0 ? total : 0}
      />
    </View>
  )
}
