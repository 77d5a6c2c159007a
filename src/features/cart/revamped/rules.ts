/*
 * Turns the cart's stores into one flat list of rows, and fits a typed quantity to what can be
 * ordered. `storeEntries` makes the rows of a section, and `headed` puts a heading above them only
 * if there are rows. Headings nest: a reason without stores gives no rows, so the unavailable
 * heading disappears when both reasons are empty.
 */
import type {CartProductRecord, CartStoreRecord} from '../state/types'

const MOST_TYPED = 1000

export type CartEntry = {key: string} & (
  | {kind: 'availableHeader' | 'unavailableHeader'}
  | {kind: 'reason'; title: string}
  | {kind: 'store'; store: CartStoreRecord; isUnavailable: boolean}
  | {kind: 'line'; line: CartProductRecord; isUnavailable: boolean}
)

type Sections = Record<'available' | 'closed' | 'outOfStock', CartStoreRecord[]>

/** The rows of the cart: first what can be bought, then what cannot, with the reason. */
export function cartEntries({available, closed, outOfStock}: Sections): CartEntry[] {
  const reason = (title: string, stores: CartStoreRecord[]) =>
    headed({kind: 'reason', key: title, title}, storeEntries(title, stores, true))

  return [
    ...headed({kind: 'availableHeader', key: 'available'}, storeEntries('available', available)),
    ...headed({kind: 'unavailableHeader', key: 'unavailable'}, [
      ...reason('Toko sudah tutup', closed),
      ...reason('Stok Kosong', outOfStock),
    ]),
  ]
}

const headed = (heading: CartEntry, entries: CartEntry[]) =>
  entries.length > 0 ? [heading, ...entries] : []

// The keys contain the section, because one store can have lines in two sections.
const storeEntries = (section: string, stores: CartStoreRecord[], isUnavailable = false) =>
  stores.flatMap((store): CartEntry[] => [
    {kind: 'store', key: `${section}/store/${store.store_i}`, store, isUnavailable},
    ...store.products.map((line): CartEntry => ({
      kind: 'line',
      key: `${section}/${line.id}`,
      line,
      isUnavailable,
    })),
  ])

export function fitTypedQuantity(typed: number, stock: number) {
  // The stock is compared first, so a stock can allow more than `MOST_TYPED`: 6000 typed with a
  // stock of 5000 gives 5000, while 2500 gives 1000.
  if (typed > stock) return {quantity: stock, notice: 'Jumlah melebihi stok'}
  if (typed > MOST_TYPED) return {quantity: MOST_TYPED, notice: `Maksimal ${MOST_TYPED}`}
  return {quantity: Math.max(typed, 1)}
}

export const isAboutNotes = (refusal: string) => refusal.toLowerCase().includes('catatan')
