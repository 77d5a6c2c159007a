/*
 * Sends the requests that apply a voucher code, cancel the applied voucher and list the published
 * coupons. The list is fetched in pages of 10 rows.
 */
import {apiClient} from '@/core/api/clients'
import {MP_CART_VOUCHER, MP_CART_VOUCHER_CANCEL, MP_CART_VOUCHER_LIST} from '@/core/api/endpoints'
import {send, sendPaged} from '@/core/api/send'
import {list} from '@/core/api/shape'

import {appliedPromoShape, promoCouponShape} from './types'

/**
 * The server answers with a list even though one code is sent, so a granted promo has to be taken
 * out of it.
 */
export const applyPromocode = (promocode: string, productid: string) =>
  send(apiClient, {
    path: MP_CART_VOUCHER,
    form: {promocode, productid},
    expects: list(appliedPromoShape),
    refusesByEmptyList: true,
    onFailure: 'outcome',
  })

export const removePromocode = () =>
  send(apiClient, {path: MP_CART_VOUCHER_CANCEL, onFailure: 'serverBody'})

export const getPromocodeList = (page: number) =>
  sendPaged(apiClient, {
    path: MP_CART_VOUCHER_LIST,
    query: {page, limit: 10},
    rows: promoCouponShape,
  })
