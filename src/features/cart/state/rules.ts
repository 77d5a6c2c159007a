import type {SentNote} from './cells'
import type {CartProductRecord, CartStoreRecord} from './types'

const MOST_STORES = 10

export const isTicked = (line: CartProductRecord) => line.checked === '1'
export const isStoreTicked = (store: CartStoreRecord) => store.check_all === 1

/**
 * A line has room for one badge. A product with both Instant and Proses Kilat shows only Instant.
 */
export function badgeOf(line: CartProductRecord) {
  const isInstant = line.status_product_instant === '1'
  const isKilat = line.variation_tenmin_status === 'Aktif' || line.status_product_tenmin === '1'
  return {isInstant, isKilat: isKilat && !isInstant}
}

export const onlyOpenStores = (stores: CartStoreRecord[]) =>
  stores.filter(store => store.store_status === '1')

export const closedStores = (stores: CartStoreRecord[]) =>
  stores.filter(store => store.store_status === '0')

export const linesOf = (stores: CartStoreRecord[]) => stores.flatMap(store => store.products)
export const tickedLines = (stores: CartStoreRecord[]) => linesOf(stores).filter(isTicked)

export function SubTotalCounting(stores: CartStoreRecord[] = []) {
  const open = onlyOpenStores(stores)
  return {
    subTotal: open.reduce((sum, store) => sum + Math.max(store.store_total, 0), 0),
    allChecked: open.every(isStoreTicked),
  }
}

/** The sent notes that the server has not saved: their line still has an earlier note. */
export const unsavedNotes = (notes: SentNote[], lines: CartProductRecord[]) =>
  notes.filter(({lineId, text, replaces}) =>
    lines.some(({id, notes: saved}) => id === lineId && saved !== text && replaces.includes(saved)),
  )

/** What matters about a line for its checkout and its promo, as a text to compare. */
const lineKeyOf = (line: CartProductRecord) =>
  JSON.stringify([
    line.id,
    line.product_qty,
    line.product_price_text,
    line.notes,
    line.product_qty <= line.product_stock,
  ])

/** The ticked lines and the subtotal, as a text to compare. */
const purchaseKeyOf = (stores: CartStoreRecord[]) =>
  [
    SubTotalCounting(stores).subTotal,
    ...tickedLines(onlyOpenStores(stores)).map(lineKeyOf).sort(),
  ].join()

export const isSamePurchase = (one: CartStoreRecord[], other: CartStoreRecord[]) =>
  purchaseKeyOf(one) === purchaseKeyOf(other)

/** Whether goods of this store can be added: a cart takes ten stores, closed ones included. */
export const hasRoomForStore = (stores: CartStoreRecord[], storeId: string) =>
  stores.length < MOST_STORES || stores.some(store => store.store_id === storeId)

/** The products that a promo is requested for, as the server expects them: "12-34". */
export const generateProductId = (stores: CartStoreRecord[]) =>
  tickedLines(stores.filter(store => store.store_total > 0))
    .map(line => line.product_variation_id)
    .join('-')
