import {memberCell} from '@/core/state/cells'
import type {PaymentCategory} from '@/shared/payment/types'

import type {CartStoreRecord} from './types'

// The cart as in the server's last answer. Only `receiveCart.ts` writes these five cells.
export const aCartLists = memberCell<CartStoreRecord[]>('cartLists', [])
export const aSubTotal = memberCell('subTotal', 0)
export const aCheckAll = memberCell('checkAll', true)
export const aCartListNoItem = memberCell<CartStoreRecord[]>('aCartListNoItem', [])
export const aCartListStoreClosed = memberCell<CartStoreRecord[]>('aCartListStoreClosed', [])

export type SentNote = {
  lineId: string
  text: string
  /**
   * The notes that the line may still have if this one is not saved: the note that it showed when
   * the sheet opened and, if that note was itself still being saved, the notes that it was to
   * replace.
   */
  replaces: string[]
}

/**
 * Notes that were sent from the revamped cart, kept for another try if the server refuses them or
 * the request is lost. `receiveCart` removes a note once the line has none of its `replaces` any
 * more: then this note or a newer one is saved. An old note must not be sent again, since a note
 * names the game account that gets the goods.
 */
export const aSentNotes = memberCell<SentNote[]>('sentNotes', [])

/**
 * The cart must load again, for example because a product was added on a page above it. The load
 * waits until the cart's screen is in front, because it cancels the promo.
 */
export const aIsCartStale = memberCell('isCartStale', false)

/**
 * Variations whose addition got no answer, each with the quantity that the cart held before. At the
 * next press, a higher quantity in the cart means that the addition has worked. A load of the cart
 * empties this: the member has then seen the cart, and a press means one more piece.
 */
export const aUnansweredAdditions = memberCell<Record<string, number>>('unansweredAdditions', {})

/** True while a payment has the cart's turn. Until it ends, the cart can't be read or changed. */
export const aIsCartBeingPaid = memberCell('isCartBeingPaid', false)

/** The payment methods that the server offers for a cart, with their fees and totals. */
export type Quote = {
  methods: PaymentCategory[]
  /** The cart for which these methods were requested. */
  cart: CartStoreRecord[]
}

/** The newest quote, for the checkout. Null after the payment. */
export const aQuote = memberCell<Quote | null>('cartQuote', null)
