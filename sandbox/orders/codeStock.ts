import type {Product} from '../catalogue/model.ts'
import {randomCode} from '../frame/random.ts'
import type {State} from '../state.ts'
import {orderedProduct, type OrderItem} from './model.ts'

export const newCode = () =>
  randomCode(12)
    .toUpperCase()
    .replace(/(.{4})(?=.)/g, '$1-')

/**
 * The unsold codes of an Instant product, one for each piece in stock. The codes of the seeded
 * stock are created when they are first needed, so that a new sandbox starts fast.
 */
export function codesInStock(state: State, product: Product) {
  const codes = state.orders.codeStock.get(product.id) ?? []
  state.orders.codeStock.set(product.id, codes)
  while (product.isInstant && codes.length < product.stock) addCode(state, product, newCode())
  return codes
}

/** Adds a code at the end of a product's stock. Call `codesInStock` first: it creates the list. */
export function addCode(state: State, {id, storeId}: Product, code: string) {
  state.orders.codeStock.get(id)?.push(code)
  knownCodesOf(state, storeId).add(code)
}

/** The codes that the store has in stock, has reserved or has sold, so that none is sold twice. */
export function knownCodesOf({orders: {knownCodes}}: State, storeId: string) {
  const codes = knownCodes.get(storeId) ?? new Set()
  knownCodes.set(storeId, codes)
  return codes
}

/** The store's product that has this code in stock, even if the seller has deleted it since. */
export const holderOf = (state: State, storeId: string, code: string) =>
  [...state.orders.codeStock]
    .filter(([, codes]) => codes.includes(code))
    .map(([productId]) => orderedProduct(state, {productId}))
    .find(product => product.storeId === storeId)

/** Takes a code out of the store's stock, if it is there. */
export function takeCode(state: State, storeId: string, code: string) {
  const holder = holderOf(state, storeId, code)
  if (!holder) return
  const codes = codesInStock(state, holder)
  codes.splice(codes.indexOf(code), 1)
  if (holder.isInstant) holder.stock = codes.length
}

/** Gives the buyer codes that the store has chosen itself. */
export function deliverCodes(state: State, item: OrderItem, codes: string[]) {
  for (const code of codes) {
    takeCode(state, item.storeId, code)
    knownCodesOf(state, item.storeId).add(code)
  }
  item.codes = codes
}
