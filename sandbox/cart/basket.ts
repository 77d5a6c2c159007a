import {rowOf} from '../catalogue/model.ts'
import {serverTime} from '../frame/formats.ts'
import {randomCode, randomDigits} from '../frame/random.ts'
import type {Purchase} from '../orders/book.ts'
import type {State} from '../state.ts'

export type Line = {id: string; productId: string; qty: number; note: string; isChecked: boolean}

/**
 * What a member is about to buy. Each member has two: the cart, and one for buy-now with a single
 * line.
 */
export type Basket = {
  memberId: string
  kind: 'cart' | 'buyNow'
  lines: Line[]
  /** The discount is only valid for this subtotal. */
  promo?: {code: string; discount: number; subtotal: number}
  /**
   * Set by the last checkout: the order code that the app must sign when it pays, and what the
   * basket contained. If the basket has changed since then, the payment is refused.
   */
  quote?: {code: string; contents: string}
  /**
   * The app makes the URL of the web checkout from these. They change after each order, so that an
   * old URL stops working.
   */
  handOff: {id: string; date: string; signature: string}
}

export const newHandOff = (): Basket['handOff'] => ({
  id: `TX${randomDigits(8)}`,
  date: serverTime().slice(0, 10),
  signature: randomCode(),
})

export const createBasket = (
  memberId: string,
  kind: Basket['kind'],
  lines: Line[] = [],
): Basket => ({
  memberId,
  kind,
  lines,
  handOff: newHandOff(),
})

export const productOf = (state: State, line: Line) =>
  rowOf(state.catalogue.products, line.productId)

export const storeOfLine = (state: State, line: Line) =>
  rowOf(state.catalogue.stores, productOf(state, line).storeId)

/** Turns the lines that the buyer has ticked into purchases, and leaves out the others. */
export const purchasesOf = (state: State, lines: Line[]): Purchase[] =>
  lines
    .filter(line => line.isChecked)
    .map(line => ({product: productOf(state, line), qty: line.qty, note: line.note}))

/** A text that changes when the products, quantities or prices do. Notes are not part of it. */
export const contentsOf = (purchases: Purchase[]) =>
  purchases.map(({product, qty}) => `${qty} of ${product.id} at ${product.price}`).join(', ')
