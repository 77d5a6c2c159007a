import {readCell} from '@/core/state/cells'
import {firstMethod, wholeNumber} from '@/shared/payment/rules'
import type {PaymentCategory} from '@/shared/payment/types'

import {aSubTotal} from './cells'
import type {CartDesign} from './designs'
import {splitCart} from './receiveCart'
import {SubTotalCounting} from './rules'

/** Tells whether prices have risen since the cart was loaded. */
export async function checkPrices(design: CartDesign, categories: PaymentCategory[]) {
  const method = firstMethod(categories)
  if (!method) return 'asShown'
  const shownSubtotal = readCell(aSubTotal)
  const shownTotal = shownSubtotal + method.layanan_fee + method.payment_fee
  if (wholeNumber(method.transaction_total) <= shownTotal) return 'asShown'

  // A higher total doesn't prove that prices have risen. Higher subtotals do, since they contain
  // only prices.
  const answer = await design.api.getCartlist()
  const {subTotal} = SubTotalCounting(splitCart(answer?.data ?? []).ready_stock)
  // The server has just calculated a total, so the cart can't be empty: a subtotal of 0 means that
  // the request failed.
  if (subTotal === 0) return 'unknown'
  return subTotal > shownSubtotal ? 'risen' : 'asShown'
}
