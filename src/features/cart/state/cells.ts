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

/** The notes that were typed in the cart, until the server has saved them. */
export const aSentNotes = memberCell<SentNote[]>('sentNotes', [])

/** True when the cart may have changed on the server. The cart's screen then loads it again. */
export const aIsCartStale = memberCell('isCartStale', false)

/** For each variation id: its quantity in the cart before the unanswered addition. */
export const aUnansweredAdditions = memberCell<Record<string, number>>('unansweredAdditions', {})

/** Until the payment ends, the cart can't be loaded or changed. */
export const aIsCartBeingPaid = memberCell('isCartBeingPaid', false)

/** The payment methods that the server offers for a cart, with their fees and totals. */
export type Quote = {
  methods: PaymentCategory[]
  /** The cart for which these methods were requested. */
  cart: CartStoreRecord[]
  /** Why the server has refused to take a payment for this cart. */
  refusal?: string
}

/**
 * The checkout's quote: the payment methods, with their fees and totals. Null before they are
 * loaded and after the payment.
 */
export const aQuote = memberCell<Quote | null>('cartQuote', null)
