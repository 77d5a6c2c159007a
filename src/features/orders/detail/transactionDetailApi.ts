/*
 * Sends the requests behind an order's detail page and describes the answers they expect. An order
 * is read as a list of rows, although one id is asked for, so `buyerOrder` takes the first row and
 * treats an empty list as no order. The item shape is nested in the order shape, and the exported
 * types are derived from both, so a field added to a shape reaches its type too.
 */
import {apiClient} from '@/core/api/clients'
import {
  MEMBER_GTMSTAT,
  MEMBER_TRASACTION_DETAIL,
  MP_REVIEW_ADD,
  STORE_UPDATE_STATUS,
} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {each, flag, list, number, optional, record, text, type Shaped} from '@/core/api/shape'
import {orderFields, orderItemFields} from '@/shared/order/records'

const itemShape = record({
  ...orderItemFields,
  ...each(text, 'product_id', 'variation_tenmin_status', 'moderasi_code_transaction'),
  ...each(text, 'store_name', 'store_photo'),
  store_rating: number,
})
/** One item of a buyer's order. */
export type dataDetail = Shaped<typeof itemShape>

const orderShape = record({
  ...orderFields,
  ...each(text, 'id_transaksi', 'status_code', 'voucher_name', 'layanan_fee_text'),
  ...each(text, 'payment_method_image', 'link_type'),
  /** A link, the URL of a QR code or an account number, depending on `link_type`. */
  bank_account: text,
  /** 0 until the payment has been reported to analytics. */
  gtm: optional(number),
  first_transaction: number,
  total: flag,
  data_detail: list(itemShape),
})
/** An order as its buyer sees it. */
export type detailTransaction = Shaped<typeof orderShape>

export const fetchTransactionDetail = (orderId: string) =>
  send(apiClient, {path: MEMBER_TRASACTION_DETAIL, query: {id: orderId}, expects: list(orderShape)})

export type StatusChange = {detailId: string; status: string; statusreason?: string}

/**
 * `transactionid` carries the item's id here, but the whole order's `id_transaksi` in
 * `addReviewProduct`. Spreading an undefined or empty `statusreason` adds nothing, so a receipt
 * confirmation sends two fields and a cancellation three.
 */
export const changeTransactionStatus = ({detailId, status, statusreason}: StatusChange) =>
  send(apiClient, {
    path: STORE_UPDATE_STATUS,
    form: {transactionid: detailId, status, ...(statusreason && {statusreason})},
    onFailure: 'outcome',
  })

export type Review = {description: string; rating: number}

/**
 * A caller must allow for an answer without `data`: `addReviewTask` then counts 0 points.
 */
export const addReviewProduct = (transactionId: string, productId: string, review: Review) =>
  send(apiClient, {
    path: MP_REVIEW_ADD,
    form: {transactionid: transactionId, productid: productId, ...review},
    expects: record({point_value: number}),
    onFailure: 'outcome',
  })

export const updateGTMStats = (orderId: string) =>
  send(apiClient, {path: MEMBER_GTMSTAT, form: {id: orderId}})
