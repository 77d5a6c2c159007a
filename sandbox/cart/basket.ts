import {rowOf} from '../catalogue/model.ts'
import {serverTime} from '../frame/formats.ts'
import {randomCode, randomDigits} from '../frame/random.ts'
import type {Purchase} from '../orders/book.ts'
import type {State} from '../state.ts'

export type Line = {id: string; productId: string; qty: number; note: string; isChecked: boolean}

/** A member has two: the cart, and the single line of buy-now. */
export type Basket = {
  memberId: string
  kind: 'cart' | 'buyNow'
  lines: Line[]
  /** The discount holds for the subtotal that it was granted on. */
  promo?: {code: string; discount: number; subtotal: number}
  /** The last checkout: the code to sign, and what it was asked for. */
  quote?: {code: string; contents: string}
  /** What the web checkout knows the next order by. */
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

/** The ticked ones of these lines. */
export const purchasesOf = (state: State, lines: Line[]): Purchase[] =>
  lines
    .filter(line => line.isChecked)
    .map(line => ({product: productOf(state, line), qty: line.qty, note: line.note}))

/** Equal for two lists that cost the same for the same goods. Notes may still change. */
export const contentsOf = (purchases: Purchase[]) =>
  purchases.map(({product, qty}) => `${qty} of ${product.id} at ${product.price}`).join(', ')
