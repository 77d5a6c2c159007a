/*
 * Describes the server calls of the buy-now checkout: creating and updating the order, loading
 * payment methods, and applying or cancelling a promo. Each function hands `send` a body and the
 * shape expected back, and keeps no state. Callers therefore have to order the calls and ignore
 * late answers themselves.
 */
import {apiClient} from '@/core/api/clients'
import {
  MP_BUY_NOW_ADD,
  MP_BUY_NOW_CHECKOUT,
  MP_BUY_NOW_UPDATE,
  MP_BUY_NOW_VOUCHER_CANCEL,
  MP_BUY_NOW_VOUCHER_CHECK,
} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {each, list, number, optional, record} from '@/core/api/shape'
import type {CheckoutRequestBody} from '@/shared/payment/checkoutRequest'
import {paymentListShape} from '@/shared/payment/types'

import {appliedPromoShape} from '../promo/types'
import {cartStoreShape, type CartProductRecord} from '../state/types'

type VariationId = CartProductRecord['product_variation_id']

/** The server sends a buy-now order as if it were a cart with one store and one product. */
const orderShape = list(cartStoreShape)

/** Creates the member's buy-now order, in place of the previous one. */
export const postBuyNowAdd = (id: VariationId) =>
  send(apiClient, {
    path: MP_BUY_NOW_ADD,
    form: {id, qty: 1},
    expects: orderShape,
    refusesByEmptyList: true,
    onFailure: 'serverBody',
  })

/**
 * Quantity and note go out together, so a caller that changes one must also pass the current value
 * of the other. Calls aren't queued here; `updateOrder` makes those for the same product wait for
 * each other.
 */
export const postBuyNowUpdate = (id: VariationId, qty: number, notes: string) =>
  send(apiClient, {
    path: MP_BUY_NOW_UPDATE,
    form: {id, qty, notes},
    expects: orderShape,
    refusesByEmptyList: true,
    onFailure: 'outcome',
  })

export const fetchListBuyNowPaymentLists = (body: CheckoutRequestBody) =>
  send(apiClient, {
    path: MP_BUY_NOW_CHECKOUT,
    jsonText: body,
    expects: paymentListShape,
    refusesByEmptyList: true,
    onFailure: 'serverBody',
  })

export const applyPromocodeBuyNow = (promocode: string, productid: VariationId) =>
  send(apiClient, {
    path: MP_BUY_NOW_VOUCHER_CHECK,
    form: {promocode, productid},
    expects: list(appliedPromoShape),
    refusesByEmptyList: true,
    onFailure: 'outcome',
  })

/**
 * The answer is one record, not a list. Both fees may be absent, and `followFee` accepts such a
 * source.
 */
export const removePromocodeBuyNow = (variationid: VariationId) =>
  send(apiClient, {
    path: MP_BUY_NOW_VOUCHER_CANCEL,
    form: {variationid},
    expects: record(each(optional(number), 'layanan_fee', 'layanan_streak_fee')),
    onFailure: 'serverBody',
  })
