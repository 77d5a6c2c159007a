import {agreed, asList, type Answer} from '@/core/api/envelope'
import {readCell, type Setter} from '@/core/state/cells'
import {aFeatureFee} from '@/shared/payment/paymentState'
import {featureFeeOf} from '@/shared/payment/rules'

import {
  aCartListNoItem,
  aCartLists,
  aCartListStoreClosed,
  aCheckAll,
  aSentNotes,
  aSubTotal,
  aUnansweredAdditions,
} from './cells'
import type {CartDesign} from './designs'
import {linesOf, onlyOpenStores, SubTotalCounting, tickedLines, unsavedNotes} from './rules'
import type {CartReply, CartStoreRecord, RevampCartReply} from './types'

type Occasion = 'load' | 'update' | 'delete' | 'deleteAll'

/**
 * Lets the cells follow an answer that brings the cart, and tells whether it did. A refusal, a failure
 * or a yes without a line changes nothing: a cart with lines must never look like an empty one. Nor does an
 * update that finds a line sold out or back in stock.
 */
export function receiveCart(
  set: Setter,
  design: CartDesign,
  occasion: Occasion,
  answer: Answer<CartReply>,
) {
  if (!isAccepted(occasion, answer)) return false

  const cart = splitCart(answer?.data ?? [])
  set(aCartLists, cart.ready_stock)
  set(aSubTotal, SubTotalCounting(cart.ready_stock).subTotal)
  set(aCheckAll, design.isAllTicked(cart.ready_stock))
  if (design.hasServiceFee) set(aFeatureFee, serviceFeeOf(cart))
  if (occasion === 'load') set(aUnansweredAdditions, {})
  if (occasion !== 'update') {
    set(aCartListNoItem, cart.out_of_stock)
    set(aCartListStoreClosed, cart.store_closed)
  }
  set(aSentNotes, unsavedNotes(readCell(aSentNotes), allCartLines()))
  return true
}

function isAccepted(occasion: Occasion, answer: Answer<CartReply>) {
  if (occasion === 'load') {
    // An answer without the cart says "nothing there" only to who knows of no line.
    return agreed(asList(answer)) && Boolean(answer?.data || allCartLines().length === 0)
  }
  if (!agreed(answer)) return false
  // An empty cart may be a no in other words, unless every line was to go.
  if (occasion === 'deleteAll') return true
  const cart = answer.data ?? []
  return allLinesOf(cart).length > 0 && (occasion === 'delete' || !hasLineMoved(cart))
}

/**
 * An update adds and removes no line, so other lines among those that can be bought mean that one has
 * changed lists. Of the other two lists an update may name only a part.
 */
const hasLineMoved = (cart: CartReply) =>
  !Array.isArray(cart) && idsIn(cart.ready_stock) !== idsIn(readCell(aCartLists))

const idsIn = (stores: CartStoreRecord[]) =>
  linesOf(stores)
    .map(line => line.id)
    .sort()
    .join()

function allLinesOf(cart: CartReply) {
  const {ready_stock, out_of_stock, store_closed} = splitCart(cart)
  return linesOf([...ready_stock, ...out_of_stock, ...store_closed])
}

/** Also those that can't be bought now. */
export const allCartLines = () =>
  [aCartLists, aCartListNoItem, aCartListStoreClosed].flatMap(stores => linesOf(readCell(stores)))

/** What was paid for has left the cart with its fee, and the server may say so without bringing the cart. */
export function dropPaidLines(set: Setter) {
  set(aCartLists, stores => {
    const paid = tickedLines(onlyOpenStores(stores))
    return stores
      .map(store => ({...store, products: store.products.filter(line => !paid.includes(line))}))
      .filter(store => store.products.length > 0)
  })
  set(aSubTotal, 0)
  set(aFeatureFee, null)
}

/** The legacy cart has one list, which counts as what can be bought. */
export const splitCart = (reply: CartReply): RevampCartReply =>
  Array.isArray(reply)
    ? {ready_stock: reply, out_of_stock: [], store_closed: [], layanan_fee: []}
    : reply

/** Without ticked goods there is nothing that it could be charged for. */
function serviceFeeOf({ready_stock, layanan_fee: [fee]}: RevampCartReply) {
  return tickedLines(onlyOpenStores(ready_stock)).length > 0 ? featureFeeOf(fee ?? {}) : null
}
