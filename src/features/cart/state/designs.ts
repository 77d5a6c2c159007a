import {cartApi, cartRevampApi, type CartApi} from './api'
import {isTicked, linesOf, onlyOpenStores, SubTotalCounting} from './rules'
import type {CartStoreRecord} from './types'

export type ChangeKind = 'quantity' | 'note' | 'tick' | 'tickAll'

/** Everything in which the legacy and the revamped cart behave differently. */
export type CartDesign = {
  api: CartApi
  /** How long a change waits for further changes of the same row, to be sent with them. */
  delaysMs: Record<ChangeKind, number>
  /**
   * After these changes, the server is asked to cancel any promo. It may still hold one that the
   * app has removed.
   */
  cancelsPromoAfter: ChangeKind[]
  /** Shown when the server refuses a change without giving a reason. */
  failureTexts: {quantity: string; note: string}
  /** Whether "Pilih semua" is ticked. */
  isAllTicked: (stores: CartStoreRecord[]) => boolean
  hasServiceFee: boolean
}

export const LEGACY_CART: CartDesign = {
  api: cartApi,
  delaysMs: {quantity: 1500, note: 1000, tick: 0, tickAll: 0},
  cancelsPromoAfter: ['quantity', 'tickAll'],
  failureTexts: {
    quantity: 'Gagal mengganti quantity atau catatan.',
    note: 'Gagal mengganti quantity atau catatan.',
  },
  isAllTicked: stores =>
    onlyOpenStores(stores).length > 0 &&
    SubTotalCounting(stores).allChecked &&
    linesOf(stores).every(isTicked),
  hasServiceFee: false,
}

export const REVAMPED_CART: CartDesign = {
  api: cartRevampApi,
  delaysMs: {quantity: 1500, note: 0, tick: 0, tickAll: 1500},
  cancelsPromoAfter: ['quantity', 'note'],
  failureTexts: {quantity: 'Gagal mengganti quantity.', note: 'Gagal mengganti catatan.'},
  isAllTicked: stores => SubTotalCounting(stores).allChecked,
  hasServiceFee: true,
}
