import {memberCell, readCell, writeCell, type Setter} from '@/core/state/cells'

import {featureFeeOf, findMethod, firstMethod} from './rules'
import type {ChosenMethod, FeatureFee, PaymentCategory, PaymentConfirmationRecord} from './types'

// The cart's checkout. Buying at once keeps a choice and a fee of its own.
export const aSelectedPayment = memberCell<ChosenMethod | null>('selectedPayment', null)
export const aFeatureFee = memberCell<FeatureFee | null>('featureFee', null)

/** What the classic checkout has paid last. */
export const aPaymentConfirmation = memberCell<PaymentConfirmationRecord | null>(
  'paymentConfirmation',
  null,
)
/** What buying at once or the revamped checkout has paid last. */
export const aPaymentConfirmationBuyNow = memberCell<PaymentConfirmationRecord | null>(
  'paymentConfirmationBuyNow',
  null,
)

/** Makes it the method of the cart's checkout; null clears the choice. */
export function choosePayment(method: ChosenMethod | null, set: Setter = writeCell) {
  set(aSelectedPayment, method)
}

/**
 * Begins a checkout of the cart with the list that its request brought. A method that is still
 * chosen from an earlier one carries that one's code, total and fee, so it is looked up anew.
 */
export function followPaymentList(set: Setter, categories: PaymentCategory[]) {
  const first = firstMethod(categories)
  if (first) set(aFeatureFee, featureFeeOf(first))

  const chosen = readCell(aSelectedPayment)
  if (chosen) choosePayment(findMethod(categories, chosen.payment_method_id) ?? null, set)
}
