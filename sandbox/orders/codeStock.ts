import type {Product} from '../catalogue/model.ts'
import {randomCode} from '../frame/random.ts'
import type {State} from '../state.ts'

export const newCode = () =>
  randomCode(12)
    .toUpperCase()
    .replace(/(.{4})(?=.)/g, '$1-')

/**
 * The unsold codes of an Instant product, one for each piece in stock. Those of the seeded stock
 * are only made up when they are first needed, which keeps a new sandbox quick.
 */
export function codesInStock(state: State, product: Product) {
  const codes = state.orders.codeStock.get(product.id) ?? []
  state.orders.codeStock.set(product.id, codes)
  while (product.isInstant && codes.length < product.stock) takeIn(state, product, newCode())
  return codes
}

/** Puts a code on sale, behind those that `codesInStock` has given. */
export function takeIn({orders}: State, {id: productId}: Product, code: string) {
  orders.codeStock.get(productId)?.push(code)
  orders.codeIntake.push({productId, code})
}
