import {apiClient} from '@/core/api/clients'
import {
  MP_CART_ADD,
  MP_CART_BULK_DELETE,
  MP_CART_BULK_DELETE_DATA,
  MP_CART_CHECKOUT,
  MP_CART_DELETE,
  MP_CART_DELETE_DATA,
  MP_CART_LIST,
  MP_CART_LIST_NEW,
  MP_CART_UPDATE,
  MP_CART_UPDATE_CHECKED,
  MP_CART_UPDATE_CHECKED_DATA,
  MP_CART_UPDATE_DATA,
} from '@/core/api/endpoints'
import {numbered, type FormFields} from '@/core/api/requestParts'
import {send} from '@/core/api/send'
import {either, list, type Shape} from '@/core/api/shape'
import type {CheckoutRequestBody} from '@/shared/payment/checkoutRequest'
import {paymentListShape} from '@/shared/payment/types'

import {cartStoreShape, splitCartShape, type CartReply} from './types'

type Paths = Record<'list' | 'update' | 'checkAll' | 'delete' | 'bulkDelete', string>
type LineUpdate = {id: string; qty: number; note: string; checked?: boolean}

/**
 * The requests of one cart. The legacy and the revamped cart have different URLs that take the same
 * fields.
 */
function cartEndpoints<Reply extends CartReply>(paths: Paths, expects: Shape<Reply>) {
  const ask = (path: string, form?: FormFields) =>
    // Without a form, this requests the list, for which every 2xx status counts as a success.
    send(apiClient, {path, form, expects, onFailure: 'serverBody', acceptsAnySuccess: !form})

  return {
    getCartlist: () => ask(paths.list),

    updateItemCart: ({id, qty, note, checked}: LineUpdate) =>
      ask(paths.update, {id, qty, note, ...(checked !== undefined && {check_status: +checked})}),

    /**
     * Here `store_status` says whether the store's box is ticked, not whether the store is open.
     */
    checkStore: (storeId: string, checked: boolean) =>
      ask(paths.update, {id: 0, qty: 1, note: '', store_id: storeId, store_status: +checked}),

    checkAll: (checked: boolean) => ask(paths.checkAll, {status: +checked}),

    deleteItemCart: (id: string) => ask(paths.delete, {id}),

    bulkDeleteItemCart: (ids: string[]) => ask(paths.bulkDelete, numbered('id', ids)),
  }
}

export type CartApi = ReturnType<typeof cartEndpoints<CartReply>>

export const cartApi = cartEndpoints(
  {
    list: MP_CART_LIST,
    update: MP_CART_UPDATE,
    checkAll: MP_CART_UPDATE_CHECKED,
    delete: MP_CART_DELETE,
    bulkDelete: MP_CART_BULK_DELETE,
  },
  list(cartStoreShape),
)

export const cartRevampApi = cartEndpoints(
  {
    list: MP_CART_LIST_NEW,
    update: MP_CART_UPDATE_DATA,
    checkAll: MP_CART_UPDATE_CHECKED_DATA,
    delete: MP_CART_DELETE_DATA,
    bulkDelete: MP_CART_BULK_DELETE_DATA,
  },
  // An empty cart may come as an empty list.
  either(splitCartShape, list(cartStoreShape)),
)

export const postAddToCart = (form: {id: string; qty: string}) =>
  send(apiClient, {path: MP_CART_ADD, form, onFailure: 'outcome'})

export const fetchPaymentlist = (jsonText: CheckoutRequestBody) =>
  send(apiClient, {
    path: MP_CART_CHECKOUT,
    jsonText,
    expects: paymentListShape,
    refusesByEmptyList: true,
    onFailure: 'serverBody',
  })
