import {toDate} from '@/core/format/dates'
import {thousandSeparator} from '@/core/format/money'

import type {SellerProductDetail} from '../editor/addProductApi'
import type {MyProductFilters, MyProductRow, PartialChange} from './myProductApi'

const HIGHEST_RESTOCK = 3

/** How many voucher codes the variation with this id has. */
export type CodeCount = {id: number; value: number}

export type QuickEditType = 'PRICE' | 'STOCK'

type PriceLock = Pick<MyProductRow, 'variation_price_time' | 'variation_price_time_expired'>

export const NO_FILTERS: MyProductFilters = {
  category: '',
  brand: '',
  stock: '0',
  instant: false,
  kilat: false,
}

export const hasFilter = ({category, brand, stock, instant, kilat}: MyProductFilters) =>
  category !== '' || brand !== '' || stock !== '0' || instant || kilat

export const isInstant = (row: MyProductRow) => row.variation_instant_status === 'Aktif'

export const isKilat = (row: MyProductRow) => row.status_product_tenmin === '1'

/** In the restock view, leaves out rows that were restocked after the list was loaded. */
export const rowsInView = (rows: MyProductRow[], {stock}: MyProductFilters) =>
  stock === '1' ? rows.filter(row => !(Number(row.variation_stock) > HIGHEST_RESTOCK)) : rows

/**
 * The number of unsold codes of an Instant variation. Other variations may have codes too, but don't
 * sell them.
 */
export const codeCountOf = (row: MyProductRow, counts: CodeCount[]) =>
  isInstant(row) ? counts.find(count => count.id === Number(row.variation_id))?.value : undefined

/** Whether the server already has this new price or stock. */
export function holdsEdit(
  product: SellerProductDetail | null | undefined,
  variationId: string,
  change: PartialChange,
) {
  const stored = product?.data_variant.find(one => one.variation_id === variationId)
  return 'stock' in change
    ? Number(stored?.variation_stock) === change.stock
    : Number(stored?.variation_price) === change.price
}

/** The row after the server has saved its new price or stock. */
export function withEdit(row: MyProductRow, change: PartialChange, lock?: PriceLock | null) {
  if ('stock' in change) {
    const {stock} = change
    return {...row, variation_stock: String(stock), variation_stock_text: thousandSeparator(stock)}
  }
  return {
    ...row,
    variation_price_text: thousandSeparator(change.price),
    variation_price_time: lock?.variation_price_time ?? 0,
    variation_price_time_expired: lock?.variation_price_time_expired ?? '',
  }
}

/** Why the price can't be changed now. Undefined when it can. */
export function priceLockWarning(lock: PriceLock) {
  if (lock.variation_price_time <= 0) return undefined
  const end = toDate(lock.variation_price_time_expired, 'HH:mm')
  return end
    ? `kamu dapat merubah harga lagi, pada jam ${end}`
    : 'Kamu belum dapat mengubah harga lagi'
}
