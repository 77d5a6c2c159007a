/*
 * Builds the revamped checkout screen and tells the shared `useCheckout` how this design differs
 * from the legacy one. `DESIGN` goes into the hook, and the hook's one result feeds the method
 * field, the summary, the pay bar, the method sheet and the payment steps, so they agree with each
 * other. The pay bar sits outside the `ScrollView` and so stays in place while the goods scroll.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {PaymentMethodSheet} from '@/shared/payment/methods/PaymentMethodSheet'
import {aPaymentConfirmationBuyNow} from '@/shared/payment/paymentState'
import {PayBar} from '@/shared/payment/road/PayBar'
import {PaymentSteps} from '@/shared/payment/road/PaymentSteps'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {MethodField} from '../../components/MethodField'
import {OrderCard} from '../../components/OrderCard'
import {REVAMPED_CART} from '../../state/designs'
import {useCheckout, type CheckoutDesign} from '../useCheckout'
import {CheckoutStoreGroups} from './CheckoutStoreGroups'
import {RevampCheckoutSummary} from './RevampCheckoutSummary'

const DESIGN: CheckoutDesign = {
  cart: REVAMPED_CART,
  confirmation: 'beforeBalanceCheck',
  // Without a chosen method the fee counts as 0, so the total can be worked out before the choice.
  adminFeeOf: method => method?.payment_fee ?? 0,
  // `useCheckout` subtracts the discount from this itself. A `transaction_total` of 50000 with a
  // discount of 5000 makes 45000 due; subtracting here as well would count the promo twice.
  totalOf: method => Number(method.transaction_total),
  resultCell: aPaymentConfirmationBuyNow,
  // The route carries only the code. The record itself reaches the result screen through
  // `resultCell`, which `useCheckout` fills once the payment is made.
  resultRoute: record => ({
    name: 'PaymentConfirmationBuyNow',
    params: {transactionCode: record.transaction_code},
  }),
}

export function RevampCheckout() {
  const checkout = useCheckout(DESIGN)
  const {road} = checkout

  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <OrderCard>
          <CheckoutStoreGroups />
          <MethodField method={checkout.method} onPress={checkout.openMethods} />
        </OrderCard>
        <RevampCheckoutSummary checkout={checkout} />
      </ScrollView>
      <View style={styles.bar}>
        <PayBar label="Total" amount={checkout.total} loading={road.isPaying} onPay={road.start} />
      </View>
      <PaymentMethodSheet {...checkout.methodSheet} />
      <PaymentSteps road={road} />
    </>
  )
}

const styles = StyleSheet.create({
  content: {gap: spacings.space20, padding: spacings.space16},
  bar: {
    paddingVertical: spacings.space6,
    paddingHorizontal: spacings.space16,
    borderTopWidth: spacings.space4,
    borderColor: colors.backgroundImage,
  },
})
