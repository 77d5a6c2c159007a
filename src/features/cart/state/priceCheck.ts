import {readCell} from '@/core/state/cells'
import {firstMethod, wholeNumber} from '@/shared/payment/rules'
import type {PaymentCategory} from '@/shared/payment/types'

import {cartApi} from './api'
import {aCartLists, aSubTotal} from './cells'
import {linesOf, tickedLines} from './rules'

/**
 * The checkout adds up the prices that the cart was loaded with, and the server charges those of
 * now. A total above the shown one is only a suspicion, so the lines are read again to be sure.
 */
export async function hasPriceRisen(categories: PaymentCategory[]) {
  const method = firstMethod(categories)
  if (!method) return false
  const shownTotal = readCell(aSubTotal) + method.layanan_fee + method.payment_fee
  if (wholeNumber(method.transaction_total) <= shownTotal) return false

  const current = linesOf((await cartApi.getCartlist())?.data ?? [])
  return tickedLines(readCell(aCartLists)).some(shown =>
    current.some(line => line.id === shown.id && line.product_price > shown.product_price),
  )
}
