import type {Product} from '../catalogue/model.ts'
import {randomCode} from '../frame/random.ts'
import type {State} from '../state.ts'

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
export function addCode({orders}: State, {id: productId}: Product, code: string) {
  orders.codeStock.get(productId)?.push(code)
  orders.codeIntake.push({productId, code})
}
