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
   * The notes that this one replaces. As long as the line has one of them, this note is not saved.
   * There are several if the note before this one was itself still being saved.
   */
  replaces: string[]
}

/**
 * Notes that were sent from the revamped cart. If the server refuses one or the request is lost,
 * the line's sheet shows it again for another try. `receiveCart` removes a note once the line has
 * none of its `replaces` any more: this note or a newer one is then saved. Sending the old one
 * again could deliver the goods to the wrong game account.
 */
export const aSentNotes = memberCell<SentNote[]>('sentNotes', [])

/**
 * True when the cart has changed on the server, for example because a product was added on its
 * page. The cart is loaded again when its screen is next in front. It is not loaded earlier,
 * because that removes the promo, which an open checkout may still use.
 */
export const aIsCartStale = memberCell('isCartStale', false)

/**
 * The variations that were added to the cart without getting an answer, each with its quantity in
 * the cart before that. If the member presses the button again and the cart contains more by then,
 * the first press has worked, and nothing is added. A load of the cart empties this: the member has
 * then seen the cart, and another press means one more piece.
 */
export const aUnansweredAdditions = memberCell<Record<string, number>>('unansweredAdditions', {})

/**
 * True while the cart is being paid for. Until the payment ends, the cart can't be loaded or
 * changed.
 */
export const aIsCartBeingPaid = memberCell('isCartBeingPaid', false)

/** The payment methods that the server offers for a cart, with their fees and totals. */
export type Quote = {
  methods: PaymentCategory[]
  /** The cart for which these methods were requested. */
  cart: CartStoreRecord[]
}

/**
 * The payment methods that the checkout shows. Null until they are loaded, and again after the
 * payment.
 */
export const aQuote = memberCell<Quote | null>('cartQuote', null)
