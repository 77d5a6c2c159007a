import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {getSelectedCart} from '@/core/analytics/items'
import {derived, readCell} from '@/core/state/cells'
import type {TaskStore} from '@/core/tasks/runTask'
import {refreshCounters} from '@/shared/notifications/counters'
import {aSelectedPayment, choosePayment} from '@/shared/payment/paymentState'
import type {PayAnswer} from '@/shared/payment/road/paymentApi'
import {payOutcomeOf} from '@/shared/payment/road/payTask'
import type {PaymentCategory, PaymentConfirmationRecord} from '@/shared/payment/types'

import {cartWriter} from '../editing/cartWriter'
import {rereadInTurn} from '../editing/rereadCart'
import {aFinalSelectedPromo, cartPromo} from '../promo/state'
import {reloadQuote} from '../state/beginCheckout'
import {aCartLists, aIsCartBeingPaid, aIsCartStale, aQuote} from '../state/cells'
import type {CartDesign} from '../state/designs'
import {dropPaidLines} from '../state/receiveCart'
import {isSamePurchase, tickedLines} from '../state/rules'

/**
 * Whether the checkout can show: the payment methods must belong to the cart as it is now.
 * Otherwise the member would see one amount and pay another. This is false after a reload of the
 * app, after the payment, and when the ticked lines have changed.
 */
export const sHasCheckout = derived(get => {
  const quote = get(aQuote)
  if (!quote || get(cartWriter.sChanges).length > 0) return false
  return isSamePurchase(quote.cart, get(aCartLists))
})

/**
 * Pays while all other work on the cart waits (`inTurn`). Otherwise, a member who goes back to the
 * cart during the payment could change it and so cancel the promo, or press "Beli" and pay for the
 * same products twice.
 */
export async function payInTurn(
  design: CartDesign,
  pay: (methods: PaymentCategory[]) => Promise<PayAnswer>,
) {
  let answer: PayAnswer = {status: false}
  const isNothingBought = await cartWriter.inTurn(async turn => {
    turn.set(aIsCartBeingPaid, true)
    const quote = readCell(sHasCheckout) && readCell(aQuote)
    if (quote) {
      const renewal = await cartPromo.renew(turn)
      answer = renewal.status ? await pay(quote.methods) : renewal
    }
    turn.reset(aIsCartBeingPaid)

    const {kind} = payOutcomeOf(answer)
    // Either the products are paid for and have left the cart, or the outcome is unknown. So the
    // cart has to load again.
    if (kind !== 'refused') turn.set(aIsCartStale, true)
    // Another checkout may be waiting until this payment ends. False stops it, since its products
    // may already be paid for.
    return kind === 'refused'
  })
  if (isNothingBought) {
    // The server may have refused because a line is gone, and would then refuse every other try
    // too. So the cart is loaded again, and after it the payment methods.
    void rereadInTurn(design, async turn => {
      if (readCell(sHasCheckout)) await reloadQuote(turn, design)
    })
  }
  return answer
}

/**
 * Call it after a successful payment. Reports the purchase to analytics, and clears what must not
 * be used again: the payment methods, the promo and the paid lines.
 */
export function finishCheckout(record: PaymentConfirmationRecord, cells: TaskStore) {
  reportPurchase(record, cells)
  choosePayment(null, cells.set)
  cells.reset(aQuote)
  cells.reset(aFinalSelectedPromo)
  dropPaidLines(cells.set)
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
    items: getSelectedCart(tickedLines(snapshot(aQuote)?.cart ?? [])),
    value: Number(record.total) || 0,
  })
}
