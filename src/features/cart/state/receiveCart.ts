import {agreed, asList, type Answer} from '@/core/api/envelope'
import {readCell, type Getter, type Setter} from '@/core/state/cells'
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
 * Takes over the cart from the server's answer. Returns false if the answer has no usable cart, so
 * that the caller can load it again.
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
    // An answer without `data` means an empty cart only if the app knows of no line.
    return agreed(asList(answer)) && Boolean(answer?.data || allCartLines().length === 0)
  }
  if (!agreed(answer)) return false
  if (occasion === 'deleteAll') return true
  // An empty cart may be the server's way to refuse the change.
  const cart = answer.data ?? []
  return allLinesOf(cart).length > 0 && (occasion === 'delete' || !hasLineMoved(cart))
}

/** True if a line seems to be sold out or back in stock. The cart is then loaded again. */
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

/** Includes the lines that can't be bought now. */
export const allCartLines = (get: Getter = readCell) =>
  [aCartLists, aCartListNoItem, aCartListStoreClosed].flatMap(stores => linesOf(get(stores)))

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

/** The legacy endpoints return a single list, which counts as `ready_stock`. */
export const splitCart = (reply: CartReply): RevampCartReply =>
  Array.isArray(reply)
    ? {ready_stock: reply, out_of_stock: [], store_closed: [], layanan_fee: []}
    : reply

/** Null when nothing is ticked, even if the server names a fee. */
function serviceFeeOf({ready_stock, layanan_fee: [fee]}: RevampCartReply) {
  return tickedLines(onlyOpenStores(ready_stock)).length > 0 ? featureFeeOf(fee ?? {}) : null
}
