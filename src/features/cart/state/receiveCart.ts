import {agreed, type Answer} from '@/core/api/envelope'
import type {Setter} from '@/core/state/cells'
import {aFeatureFee} from '@/shared/payment/paymentState'
import {featureFeeOf} from '@/shared/payment/rules'

import {aCartListNoItem, aCartLists, aCartListStoreClosed, aCheckAll, aSubTotal} from './cells'
import type {CartDesign} from './designs'
import {SubTotalCounting} from './rules'
import type {CartReply, RevampCartReply} from './types'

type Occasion = 'load' | 'update' | 'delete'

/**
 * Judges the answer of a cart endpoint, and lets the cells follow an accepted one. A refusal or a
 * failure changes nothing: it must never look like an empty cart.
 */
export function receiveCart(
  set: Setter,
  design: CartDesign,
  occasion: Occasion,
  answer: Answer<CartReply>,
) {
  if (!isAccepted(occasion, answer)) return false

  const cart = split(answer?.data ?? [])
  set(aCartLists, cart.ready_stock)
  set(aSubTotal, SubTotalCounting(cart.ready_stock).subTotal)
  set(aCheckAll, design.isAllTicked(cart.ready_stock))
  if (design.hasServiceFee) set(aFeatureFee, serviceFeeOf(cart))
  if (occasion !== 'update') {
    set(aCartListNoItem, cart.out_of_stock)
    set(aCartListStoreClosed, cart.store_closed)
  }
  return true
}

function isAccepted(occasion: Occasion, answer: Answer<CartReply>) {
  // The server may say "no rows" with a no.
  if (occasion === 'load' && answer?.data && answer.errorStatus === undefined) return true
  if (!agreed(answer)) return false
  // An update removes no line, so its answer is of no use without the cart.
  if (occasion !== 'update') return true
  return Array.isArray(answer.data) ? answer.data.length > 0 : Boolean(answer.data)
}

/** The legacy cart has one list, which counts as what can be bought. */
export const split = (reply: CartReply): RevampCartReply =>
  Array.isArray(reply)
    ? {ready_stock: reply, out_of_stock: [], store_closed: [], layanan_fee: []}
    : reply

function serviceFeeOf({ready_stock, layanan_fee: [fee]}: RevampCartReply) {
  return ready_stock.length > 0 ? featureFeeOf(fee ?? {}) : null
}
