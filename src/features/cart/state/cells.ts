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
   * The notes that the line had before. If the cart still has one of them, `text` was not saved.
   */
  replaces: string[]
}

/**
 * The notes that the member has sent from the revamped cart. `receiveCart` removes each once it is
 * saved. After a failure, the sheet for the line's note opens with the text from here, so that the
 * member can try again.
 */
export const aSentNotes = memberCell<SentNote[]>('sentNotes', [])

/**
 * True when the cart has changed on the server. It is loaded again only when its screen is in
 * front: loading removes the promo, which an open checkout may still use.
 */
export const aIsCartStale = memberCell('isCartStale', false)

/**
 * For each variation whose addition to the cart got no answer: its earlier quantity in the cart. If
 * the cart contains more at the next press, the addition has worked, and is not repeated.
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
