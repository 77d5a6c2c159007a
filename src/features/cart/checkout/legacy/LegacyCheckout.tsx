/*
 * Draws the legacy checkout as one scrolling card: the ticked lines, the amounts, the total, the
 * cashback and the pay button. `DESIGN` tells the shared `useCheckout` what is particular to this
 * design, and the hook returns the amounts, the method, the props of the method sheet and the
 * payment road. The sheet and the payment steps stand outside the scroll view, and the pay button
 * gets the whole `checkout`, so all of them act on the same payment.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {thousandSeparator} from '@/core/format/money'
import {useCellValue} from '@/core/state/useCell'
import {PaymentMethodSheet} from '@/shared/payment/methods/PaymentMethodSheet'
import {aPaymentConfirmation} from '@/shared/payment/paymentState'
import {PaymentSteps} from '@/shared/payment/road/PaymentSteps'
import {adminFeeFromText, wholeNumber} from '@/shared/payment/rules'
import {PaymentSeparator} from '@/shared/payment/summary/PaymentSeparator'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aCartLists} from '../../state/cells'
import {LEGACY_CART} from '../../state/designs'
import {onlyOpenStores, tickedLines} from '../../state/rules'
import {useCheckout, type CheckoutDesign} from '../useCheckout'
import {LegacyCheckoutPayButton} from './LegacyCheckoutPayButton'
import {
  AdminFeeRow,
  CheckoutCashbackRow,
  CheckoutFeatureFeeRow,
  LineRow,
  SingleDetail,
} from './rows'

/**
 * Lives outside the component, so that the hook gets the same object at each render.
 */
const DESIGN: CheckoutDesign = {
  cart: LEGACY_CART,
  // The cart has already asked the member to confirm.
  confirmation: 'none',
  adminFeeOf: adminFeeFromText,
  // The total comes from the method's own record and isn't summed up from the rows of the card.
  totalOf: method => wholeNumber(method.transaction_total),
  resultCell: aPaymentConfirmation,
  // The route has no parameters, unlike the Buy Now one with its transaction code; `resultCell`
  // names the cell for the result instead.
  resultRoute: () => ({name: 'PaymentConfirmation'}),
}

export function LegacyCheckout() {
  const checkout = useCheckout(DESIGN)
  const {subtotal, discount, adminFee, fee, total, method} = checkout
  // Lines of closed stores are left out even if they are ticked. The rows and the feature fee
  // share this list, so they speak of the same goods.
  const lines = tickedLines(onlyOpenStores(useCellValue(aCartLists)))

  // The promo row is left out at a discount of 0. The large total drops any fraction without
  // rounding: 25,000.9 is shown as 25,000.
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <Text role="heading" type="fs18fw700White">
            Ringkasan Pesanan
          </Text>
          {lines.map(line => (
            <LineRow key={line.id} line={line} />
          ))}
          <PaymentSeparator />
          <SingleDetail title="Sub total" value={subtotal} />
          {discount > 0 && <SingleDetail isNegative title="Kode Promo" value={discount} />}
          <AdminFeeRow method={method} adminFee={adminFee} />
          <CheckoutFeatureFeeRow lines={lines} fee={fee} />
          <SingleDetail title="Total Pembayaran" value={total} />
          <PaymentSeparator />
          <Text center type="fs30fw700White">
            <Text type="fs30fw700Primary">{'Rp '}</Text>
            {thousandSeparator(Math.trunc(total))}
          </Text>
          <PaymentSeparator />
          <CheckoutCashbackRow method={method} />
          <LegacyCheckoutPayButton checkout={checkout} />
        </View>
      </ScrollView>
      <PaymentMethodSheet isClassic ignoresBackdrop {...checkout.methodSheet} />
      <PaymentSteps road={checkout.road} />
    </>
  )
}

const styles = StyleSheet.create({
  content: {padding: spacings.space16},
  card: {
    gap: spacings.space8,
    padding: spacings.space16,
    borderRadius: radius.round12,
    backgroundColor: colors.backgroundProduct,
  },
})
