import {memberCell} from '@/core/state/cells'
import type {PaymentCategory} from '@/shared/payment/types'

import type {CartStoreRecord} from './types'

// The cart as the server last told it. Only `receiveCart.ts` writes these five.
export const aCartLists = memberCell<CartStoreRecord[]>('cartLists', [])
export const aSubTotal = memberCell('subTotal', 0)
export const aCheckAll = memberCell('checkAll', true)
export const aCartListNoItem = memberCell<CartStoreRecord[]>('aCartListNoItem', [])
export const aCartListStoreClosed = memberCell<CartStoreRecord[]>('aCartListStoreClosed', [])

export type SentNote = {
  lineId: string
  text: string
  /**
   * What the line shows if this note is not saved: the note that it had when the sheet opened, or, when that
   * one was still being saved and is refused, the note before it.
   */
  replaces: string[]
}

/**
 * Notes that were sent from the revamped cart, kept in case the server refuses them or the request is lost.
 * `receiveCart` forgets a note once its line has another one than it was to replace. The line then has that
 * very note or a newer one, perhaps from another phone, and the goods must go to the newest game account.
 */
export const aSentNotes = memberCell<SentNote[]>('sentNotes', [])

/**
 * A product was added since the last load, perhaps on a page above the cart, or a price has risen. A
 * flag, because a load ends the promo: a covered cart waits with it until it is seen.
 */
export const aIsCartStale = memberCell('isCartStale', false)

/**
 * Added products whose answer was lost, by variation, with the quantity that the cart held before. The
 * next press looks first whether they have arrived. Who has seen the cart presses for another piece.
 */
export const aUnansweredAdditions = memberCell<Record<string, number>>('unansweredAdditions', {})

/** The payment holds the cart's turn. */
export const aIsCartBeingPaid = memberCell('isCartBeingPaid', false)

export type Quote = {
  methods: PaymentCategory[]
  /** What these ways to pay were asked for. */
  cart: CartStoreRecord[]
}

/** What the checkout stands on, until it is paid for. */
export const aQuote = memberCell<Quote | null>('cartQuote', null)
