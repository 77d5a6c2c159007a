/*
 * Prices a set of purchases and refuses those that can't be ordered. The service fee joins the
 * price of the goods before the payment method works out its own charges. `checkOrderable` puts
 * each purchase through `checkOnSale` and then `checkMinOrder`; the checks return nothing and
 * report a failure through `refuse`.
 */
import {rowOf, type Product} from '../catalogue/model.ts'
import {CATEGORY} from '../catalogue/seed/categories.ts'
import {refuse} from '../frame/envelope.ts'
import {priceOf, type Purchase} from '../orders/book.ts'
import {chargesOf, type Method} from '../payment/methods.ts'
import type {State} from '../state.ts'

/**
 * The fee for Instant and the fee for Kilat, each taken once per order. `usually` is the price that
 * the app shows struck through.
 */
const SERVICE_FEE = {now: 1_000, usually: 2_000}

export function serviceFeeOf(purchases: Purchase[]) {
  // Each `some` counts as 0 or 1, however many products match. Three Instant products cost 1,000;
  // one Instant and one Kilat cost 2,000, shown against a usual 4,000.
  const kinds =
    Number(purchases.some(({product}) => product.isInstant)) +
    Number(purchases.some(({product}) => product.isKilat))
  return {fee: kinds * SERVICE_FEE.now, usualFee: kinds * SERVICE_FEE.usually}
}

/** What the purchases cost with this payment method, before any promo. */
export function costOf(purchases: Purchase[], method: Method) {
  const serviceFee = serviceFeeOf(purchases).fee
  // The service fee is part of the amount that the method's charges are worked out on. `cashback`
  // is reported, but not taken off `total`.
  const amount = priceOf(purchases) + serviceFee
  const {adminFee, cashback} = chargesOf(method, amount)
  return {serviceFee, adminFee, cashback, total: amount + adminFee}
}

export const needsNote = ({categoryId}: Product) =>
  categoryId !== CATEGORY.voucher && categoryId !== CATEGORY.accounts

export const productWithId = (state: State, id: string) =>
  state.catalogue.products.get(id) ?? refuse('Produk tidak ditemukan')

export function checkOnSale(state: State, memberId: string, product: Product, qty: number) {
  const store = rowOf(state.catalogue.stores, product.storeId)
  if (store.ownerId === memberId) refuse('Kamu tidak bisa membeli produk dari tokomu sendiri')
  if (!store.isOpen) refuse(`${store.name} sedang tutup`)
  // This comes before the next check, which would otherwise tell the buyer that 0 are left.
  if (product.stock === 0) refuse(`Stok ${product.name} sudah habis`)
  if (qty > product.stock) refuse(`Stok ${product.name} hanya tersisa ${product.stock}`)
}

export function checkMinOrder({name, minOrder}: Product, qty: number) {
  if (qty < minOrder) refuse(`Minimal pembelian ${name} adalah ${minOrder}`)
}

export function checkOrderable(state: State, memberId: string, purchases: Purchase[]) {
  // The loop below would let an empty list through.
  if (purchases.length === 0) refuse('Belum ada produk yang dipilih')
  for (const {product, qty, note} of purchases) {
    checkOnSale(state, memberId, product, qty)
    checkMinOrder(product, qty)
    // Blanks or a lone "-" count as no note.
    const hasNote = !['', '-'].includes(note.trim())
    if (needsNote(product) && !hasNote) refuse(`Catatan untuk ${product.name} wajib diisi`)
  }
}
