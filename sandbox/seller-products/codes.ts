import type {Product} from '../catalogue/model.ts'
import {refuse} from '../frame/envelope.ts'
import {addCode, codesInStock, holderOf, knownCodesOf, takeCode} from '../orders/codeStock.ts'
import type {State} from '../state.ts'

const LONGEST_CODE = 77

const STATES = {
  forSale: {voucher_status_code: '1', voucher_status_text: 'Tersedia'},
  sold: {voucher_status_code: '0', voucher_status_text: 'Terjual'},
  withdrawn: {voucher_status_code: '2', voucher_status_text: 'Ditarik'},
}

const recordsOf = (state: State, product: Product) =>
  state.orders.codeRecords.filter(record => record.productId === product.id)

const soldCodesOf = (state: State, product: Product) =>
  state.orders.book
    .flatMap(order => order.items)
    .flatMap(item => (item.productId === product.id ? item.codes : []))

/** A variation's codes as its seller sees them, newest first, without those of unpaid orders. */
export function codeRows(state: State, product: Product) {
  const {codeRecords} = state.orders
  const forSale = new Set(codesInStock(state, product))
  const sold = new Set(soldCodesOf(state, product))
  const recorded = new Set(recordsOf(state, product).map(({code}) => code))
  for (const code of new Set([...sold, ...forSale])) {
    if (recorded.has(code)) continue
    codeRecords.push({id: String(codeRecords.length + 1), productId: product.id, code})
  }

  return recordsOf(state, product)
    .filter(({code, reason}) => forSale.has(code) || sold.has(code) || reason !== undefined)
    .map(({id, code, reason}) => ({
      id,
      voucher_value: code,
      ...(forSale.has(code) ? STATES.forSale : sold.has(code) ? STATES.sold : STATES.withdrawn),
      voucher_withdrawal_reason: reason ?? null,
    }))
    .reverse()
}

/**
 * Leaves out repeated and overlong codes, those that the store has in stock or has sold, and those
 * that were withdrawn from this variation. The unsold codes of a deleted variation count as new.
 */
export function newCodesAmong(state: State, product: Product, codes: string[]) {
  const {storeId} = product
  const withdrawn = recordsOf(state, product).filter(({reason}) => reason !== undefined)
  const known = new Set([...knownCodesOf(state, storeId), ...withdrawn.map(({code}) => code)])
  const isNew = (code: string) =>
    !known.has(code) ||
    state.catalogue.removedProducts.has(holderOf(state, storeId, code)?.id ?? '')
  return [...new Set(codes)].filter(code => code && code.length <= LONGEST_CODE && isNew(code))
}

/** Adds the codes that are new at the end of the variation's stock, and returns their number. */
export function stockCodes(state: State, product: Product, codes: string[]) {
  const added = newCodesAmong(state, product, codes)
  const inStock = codesInStock(state, product)
  for (const code of added) {
    takeCode(state, product.storeId, code)
    addCode(state, product, code)
  }
  if (product.isInstant) product.stock = inStock.length
  return added.length
}

/** The store may still send the code itself, or add it to another variation. */
export function withdrawCode(state: State, product: Product, code: string) {
  if (!codesInStock(state, product).includes(code)) refuse('Kode voucher sudah tidak tersedia')
  takeCode(state, product.storeId, code)
  knownCodesOf(state, product.storeId).delete(code)
}
