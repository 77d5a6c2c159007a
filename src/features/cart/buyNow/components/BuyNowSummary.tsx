/*
 * Lists the amounts of the order from the subtotal through the promo to the purchase total, then
 * the admin fee, the feature fee and the cashback. It adds nothing up itself: the three purchase
 * amounts arrive ready from the Buy Now cells, and the fee and cashback rows get the method or the
 * fee record.
 */
import {useCellValue} from '@/core/state/useCell'
import {AmountRow} from '@/shared/payment/summary/AmountRow'
import {PaymentSeparator} from '@/shared/payment/summary/PaymentSeparator'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {AdminFee} from '../../summary/AdminFee'
import {CashbackRow} from '../../summary/CashbackRow'
import {FeatureFeeSummary} from '../../summary/FeatureFeeSummary'
import {
  aCartProductBuyNow,
  aFeatureFeeBuyNow,
  aSelectedPaymentBuyNow,
  sCouponBuyNow,
  sSubtotalBuyNow,
  sTotalBuy,
} from '../buyNowState'

/** The amounts that add up to the total in the pay bar. */
export function BuyNowSummary() {
  const line = useCellValue(aCartProductBuyNow)
  const subtotal = useCellValue(sSubtotalBuyNow)
  const discount = useCellValue(sCouponBuyNow)
  const afterDiscount = useCellValue(sTotalBuy)
  const method = useCellValue(aSelectedPaymentBuyNow)
  const fee = useCellValue(aFeatureFeeBuyNow)

  // The discount is handed over as a positive number, with `isNegative` marking it as a deduction;
  // at 0 the row is left out. The two product flags are compared with the text '1', so a missing
  // line gives false for both.
  return (
    <View gap={spacings.space6}>
      <Text role="heading" type="fs16fw700White">
        Ringkasan Transaksi
      </Text>
      <AmountRow title="Subtotal Produk (1)" value={subtotal} />
      {discount > 0 && <AmountRow isNegative isPrimary title="Promo" value={discount} />}
      <AmountRow title="Total Pembelian" value={afterDiscount} />
      <PaymentSeparator />
      <AdminFee method={method} />
      <FeatureFeeSummary
        withModal
        currency="Rp "
        fee={fee}
        containInstant={line?.status_product_instant === '1'}
        containKilat={line?.status_product_tenmin === '1'}
      />
      <CashbackRow currency="Rp " method={method} />
    </View>
  )
}
