import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {getSelectedCart} from '@/core/analytics/items'
import {derived, readCell} from '@/core/state/cells'
import type {TaskStore} from '@/core/tasks/runTask'
import {refreshCounters} from '@/shared/notifications/counters'
import {aSelectedPayment, choosePayment} from '@/shared/payment/paymentState'
import type {PayAnswer} from '@/shared/payment/road/paymentApi'
import {payOutcomeOf} from '@/shared/payment/road/payTask'
import type {PaymentConfirmationRecord} from '@/shared/payment/types'

import {cartWriter} from '../editing/cartWriter'
import {forgetPromo} from '../promo/state'
import {aCartAtCheckout, aCartLists, aIsCartStale, aSelectedCart} from '../state/cells'

/**
 * The ways to pay belong to the cart that the checkout would show. Not so after a reload, after the
 * payment, or when the cart has changed since: the member would see one thing and pay for another.
 */
export const sHasCheckout = derived(
  get => get(aCartAtCheckout) === get(aCartLists) && get(cartWriter.aChanges).length === 0,
)

/**
 * The payment holds the cart's turn. After Back, a tick or a load would else cancel the promo under
 * it, and "Beli" would ask for a second checkout of the same lines.
 */
export async function payInTurn(pay: () => Promise<PayAnswer>) {
  let answer: PayAnswer = {status: false}
  await cartWriter.inTurn(async turn => {
    if (readCell(sHasCheckout)) answer = await pay()
    const {kind} = payOutcomeOf(answer)
    // Only the server knows whether the lines are still in the cart.
    if (kind === 'unknown') turn.set(aIsCartStale, true)
    // A checkout that waits for this turn goes on only if nothing was bought.
    return kind === 'refused'
  })
  return answer
}

/** Reports the purchase, and clears what it has used up. */
export function finishCheckout(record: PaymentConfirmationRecord, cells: TaskStore) {
  reportPurchase(record, cells)
  choosePayment(null, cells.set)
  cells.reset(aSelectedCart)
  cells.reset(aCartAtCheckout)
  forgetPromo(cells)
  // The paid lines have left the cart, whichever way the result is left.
  refreshCounters(cells)
}

function reportPurchase(record: PaymentConfirmationRecord, {snapshot}: TaskStore) {
  const chosen = snapshot(aSelectedPayment)
  if (!chosen) return

  const {paymentCategory, ...method} = chosen
  const {addPaymentInfo, purchase} = AnalyticsMonitoringEvent.name
  void AnalyticsMonitoring.logEvent(addPaymentInfo, {...method, ...paymentCategory})
  void AnalyticsMonitoring.logEvent(purchase, {
    payment_method: method.payment_method_name,
    currency: 'IDR',
    transaction_id: record.transaction_code,
    items: getSelectedCart(snapshot(aSelectedCart)),
    value: Number(record.total) || 0,
  })
}
