import {needsNotes} from './rules'

/** The JSON text with which the payment methods of an order are requested. */
export type CheckoutRequestBody = string

type CartLine = {id: string; product_qty: number; checked: string; notes: string}
export type StoreWith<Line> = {store_status: string; products: Line[]}

export const linesOfOpenStores = <Line>(stores: StoreWith<Line>[]) =>
  stores.filter(store => store.store_status === '1').flatMap(store => store.products)

export function cartCheckoutBody(stores: StoreWith<CartLine>[]): CheckoutRequestBody {
  const data = linesOfOpenStores(stores).map(line => ({
    id: Number.parseInt(line.id, 10),
    qty: line.product_qty,
    check: line.checked === '1' ? 1 : 0,
    note: line.notes,
  }))
  return JSON.stringify({data})
}

type BuyNowEntry = {id: string | number; qty: number; note: string}

/**
 * The payment methods are requested before the member has typed a required note, so a dash is sent
 * in its place.
 */
export function buyNowCheckoutBody(
  {id, qty, note}: BuyNowEntry,
  categoryName: string | undefined,
): CheckoutRequestBody {
  const sentNote = note === '' && needsNotes(categoryName) ? '-' : note
  return JSON.stringify({data: [{id, qty, note: sentNote, check: 1}]})
}
