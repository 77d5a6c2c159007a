import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {agreed, failureMessage, GENERAL_FAILURE} from '@/core/api/envelope'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {readCell, type Setter} from '@/core/state/cells'
import type {ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {cartCheckoutBody} from '@/shared/payment/checkoutRequest'
import {followPaymentList} from '@/shared/payment/paymentState'
import {tellIfPaying} from '@/shared/payment/road/runningPayment'

import {cartWriter} from '../editing/cartWriter'
import {rereadInTurn} from '../editing/rereadCart'
import type {Turn} from '../editing/rowWriter'
import {cartPromo, sAppliedPromo, sCoupon} from '../promo/state'
import {fetchPaymentlist} from './api'
import {aCartLists, aIsCartStale, aQuote, aSubTotal, type Quote} from './cells'
import type {CartDesign} from './designs'
import {checkPrices} from './priceCheck'
import {isSamePurchase, onlyOpenStores, tickedLines} from './rules'

export type OnRefused = (message: string) => void
type CheckoutTask = ExclusiveTask<[CartDesign, OnRefused?]>

/** Requests the payment methods for the ticked lines. Resolves to true if the checkout can open. */
export const requestCheckoutTask: CheckoutTask = store => async (design, onRefused) => {
  const {set, hasMemberLeft} = store
  if (tellIfPaying() || !(await cartWriter.flush())) return false
  await cartWriter.askInTurn(cartPromo.repeatFailedCancel)

  const stores = readCell(aCartLists)
  if (tickedLines(onlyOpenStores(stores)).length === 0) return false

  const answer = await fetchPaymentlist(cartCheckoutBody(stores))
  if (hasMemberLeft()) return false
  if (!agreed(answer) || !answer.data?.length) {
    const message = failureMessage(answer)
    showSnackbar(message)
    onRefused?.(message)
    // The server may have refused because a line is gone or its stock has changed.
    void rereadInTurn(design)
    return false
  }

  const prices = await checkPrices(design, answer.data)
  if (hasMemberLeft()) return false
  const hasChanged = readCell(cartWriter.sIsBusy) || !isSamePurchase(stores, readCell(aCartLists))
  if (hasChanged) return requestCheckoutTask(store)(design, onRefused)

  // If the prices can't be checked, the payment could cost more than the checkout shows.
  if (prices === 'unknown') {
    showSnackbar(GENERAL_FAILURE)
    return false
  }
  if (prices === 'risen') {
    showSnackbar(
      'Harga produk telah berubah. Silakan periksa kembali keranjangmu.',
      SNACKBAR_LONG_MS,
    )
    set(aIsCartStale, true)
    return false
  }

  holdQuote(set, {methods: answer.data, cart: stores})
  return true
}

function holdQuote(set: Setter, quote: Quote) {
  followPaymentList(set, quote.methods)
  set(aQuote, quote)
}

/**
 * After a refused payment, loads the payment methods again. Another device may have loaded a newer
 * list, and the server accepts only the newest.
 */
export async function reloadQuote({set, isDropped}: Turn, design: CartDesign) {
  const cart = readCell(aCartLists)
  const answer = await fetchPaymentlist(cartCheckoutBody(cart))
  if (!agreed(answer) || !answer.data?.length) return
  const prices = await checkPrices(design, answer.data)
  if (prices === 'asShown' && !isDropped()) holdQuote(set, {methods: answer.data, cart})
}

export function checkoutCartAnalytics() {
  void AnalyticsMonitoring.logEvent(AnalyticsMonitoringEvent.name.checkoutCart, {
    currency: 'IDR',
    value: readCell(aSubTotal) - readCell(sCoupon),
    coupon: readCell(sAppliedPromo)?.voucher_code ?? '',
  })
}
