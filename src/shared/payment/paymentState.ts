import {memberCell, readCell, writeCell, type Setter} from '@/core/state/cells'

import {featureFeeOf, findMethod, firstMethod} from './rules'
import type {ChosenMethod, FeatureFee, PaymentCategory, PaymentConfirmationRecord} from './types'

// These two belong to the cart's checkout. Buy-now has its own, in `features/cart/buyNow/`.
export const aSelectedPayment = memberCell<ChosenMethod | null>('selectedPayment', null)
export const aFeatureFee = memberCell<FeatureFee | null>('featureFee', null)

/** The last payment of the classic checkout, for its result screen. */
export const aPaymentConfirmation = memberCell<PaymentConfirmationRecord | null>(
  'paymentConfirmation',
  null,
)
/** The last payment by buy-now or in the revamped checkout, for their result screens. */
export const aPaymentConfirmationBuyNow = memberCell<PaymentConfirmationRecord | null>(
  'paymentConfirmationBuyNow',
  null,
)

export function choosePayment(method: ChosenMethod | null, set: Setter = writeCell) {
  set(aSelectedPayment, method)
}

/** Updates the service fee and the chosen method from a new list of the cart's payment methods. */
export function followPaymentList(set: Setter, categories: PaymentCategory[]) {
  const first = firstMethod(categories)
  if (first) set(aFeatureFee, featureFeeOf(first))

  const chosen = readCell(aSelectedPayment)
  if (chosen) choosePayment(findMethod(categories, chosen.payment_method_id) ?? null, set)
}
