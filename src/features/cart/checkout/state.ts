import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {getSelectedCart} from '@/core/analytics/items'
import {failureMessage, isVerdict} from '@/core/api/envelope'
import {derived, readCell} from '@/core/state/cells'
import type {TaskStore} from '@/core/tasks/runTask'
import {refreshCounters} from '@/shared/notifications/counters'
import {aSelectedPayment, choosePayment} from '@/shared/payment/paymentState'
import type {PayAnswer} from '@/shared/payment/road/paymentApi'
import {payOutcomeOf} from '@/shared/payment/road/payTask'
import type {PaymentCategory, PaymentConfirmationRecord} from '@/shared/payment/types'

import {cartWriter} from '../editing/cartWriter'
import {sNotesToResend} from '../editing/noteEdits'
import {rereadInTurn} from '../editing/rereadCart'
import {aFinalSelectedPromo, cartPromo} from '../promo/state'
import {reloadQuote} from '../state/beginCheckout'
import {aCartLists, aIsCartBeingPaid, aIsCartStale, aQuote} from '../state/cells'
import type {CartDesign} from '../state/designs'
import {allCartLines, dropPaidLines} from '../state/receiveCart'
import {isSamePurchase, onlyOpenStores, tickedLines} from '../state/rules'

/** True if the loaded payment methods, with their totals, belong to the cart as it is now. */
export const sHasCheckout = derived(get => {
  const quote = get(aQuote)
  const unsaved = [...get(cartWriter.sChanges), ...get(sNotesToResend)]
  if (!quote || unsaved.length > 0) return false
  return isSamePurchase(quote.cart, get(aCartLists))
})

/**
 * Why the payment was refused. Undefined once its goods have left the cart, since they may have been
 * paid for.
 */
export const sRefusal = derived(get => {
  const quote = get(aQuote)
  const ids = tickedLines(onlyOpenStores(quote?.cart ?? [])).map(line => line.id)
  return allCartLines(get).some(line => ids.includes(line.id)) ? quote?.refusal : undefined
})

/** Pays for the cart. Until the payment ends, the member can't change the cart or pay again. */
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
    // If the payment did work, its products have left the cart.
    if (kind !== 'refused') turn.set(aIsCartStale, true)
    else if (quote && isVerdict(answer) && !answer.reason) {
      turn.set(aQuote, {...quote, refusal: failureMessage(answer)})
    }
    // Returning true after a payment could let a second checkout open for the same goods.
    return kind === 'refused'
  })
  if (isNothingBought) {
    // The server may have refused because a line is gone. The next try needs the new cart.
    void rereadInTurn(design, async turn => {
      if (!readCell(sHasCheckout)) return
      // The cart has not changed, so the checkout stays open. A later change has another reason.
      turn.set(aQuote, quote => quote && {...quote, refusal: undefined})
      await reloadQuote(turn, design)
    })
  }
  return answer
}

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
