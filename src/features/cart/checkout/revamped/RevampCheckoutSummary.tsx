/*
 * Draws the price summary of the revamped checkout from two sources. The amounts and the method
 * come from `checkout`, while the cart cell gives the lines for the product count and for the
 * services that the fee row names.
 */
import {useCellValue} from '@/core/state/useCell'
import {AmountRow} from '@/shared/payment/summary/AmountRow'
import {PaymentSeparator} from '@/shared/payment/summary/PaymentSeparator'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aCartLists} from '../../state/cells'
import {onlyOpenStores, tickedLines} from '../../state/rules'
import {AdminFee} from '../../summary/AdminFee'
import {CartDiscountRow} from '../../summary/CartDiscountRow'
import {CashbackRow} from '../../summary/CashbackRow'
import {FeatureFeeSummary} from '../../summary/FeatureFeeSummary'
import {servicesOf} from '../../summary/rules'
import type {CartCheckout} from '../useCheckout'

const INFO_ICON = 'iconAlertCircleFillGrey'

/** The amounts that add up to the total in the pay bar. */
export function RevampCheckoutSummary({checkout}: {checkout: CartCheckout}) {
  // The purchase total is subtotal minus discount, so 100000 and 20000 give 80000. With a subtotal
  // of 0 it is set to 0, since a discount that is still there would make it negative.
  const {subtotal, discount, fee, method} = checkout
  // The number in the subtotal's title counts lines, not pieces: two ticked lines with quantities
  // 5 and 1 show as `(2)`. Ticked lines of stores that `onlyOpenStores` leaves out are not
  // counted.
  const lines = tickedLines(onlyOpenStores(useCellValue(aCartLists)))

  return (
    <View gap={spacings.space6}>
      <Text role="heading" type="fs16fw700White">
        Ringkasan Transaksi
      </Text>
      <AmountRow title={`Sub Total Produk (${lines.length})`} currency="Rp" value={subtotal} />
      <CartDiscountRow />
      <AmountRow
        title="Total Pembelian"
        currency="Rp"
        value={subtotal > 0 ? subtotal - discount : 0}
      />
      <PaymentSeparator />
      <AdminFee startsFree currency="Rp" infoIcon={INFO_ICON} method={method} />
      <FeatureFeeSummary withModal infoIcon={INFO_ICON} fee={fee} {...servicesOf(lines)} />
      <CashbackRow method={method} />
    </View>
  )
}
