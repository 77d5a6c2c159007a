import {memberCell} from '@/core/state/cells'

import type {CartProductRecord, CartStoreRecord} from './types'

// The cart as the server last told it. Only `receiveCart` writes these five.
export const aCartLists = memberCell<CartStoreRecord[]>('cartLists', [])
export const aSubTotal = memberCell('subTotal', 0)
export const aCheckAll = memberCell('checkAll', true)
export const aCartListNoItem = memberCell<CartStoreRecord[]>('aCartListNoItem', [])
export const aCartListStoreClosed = memberCell<CartStoreRecord[]>('aCartListStoreClosed', [])

/** A product was added since the last load, perhaps on a page above the cart, or a price has risen. */
export const aIsCartStale = memberCell('isCartStale', false)

/** The discount of the applied promo. */
export const aCoupon = memberCell('coupon', 0)

/** The ticked lines when the checkout began, for the purchase's analytics. */
export const aSelectedCart = memberCell<CartProductRecord[]>('selectedCart', [])

/** The ticked lines of open stores, which the legacy checkout draws. */
export const aCartCheckedList = memberCell<CartProductRecord[]>('cartCheckedList', [])

/** The very list that the ways to pay were asked for. */
export const aCartAtCheckout = memberCell<CartStoreRecord[] | null>('cartAtCheckout', null)
