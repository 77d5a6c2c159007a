/*
 * Defines an order as the store sees it, and the requests that load it, change a line's status and
 * deliver voucher codes. The two changes act on a single line, by its detail id, and hand failures
 * back as an outcome, so that the caller can tell a refusal from a lost reply.
 */
import {apiClient} from '@/core/api/clients'
import {STORE_SEND_VOUCHER, STORE_TRANSACTION_DETAIL, STORE_UPDATE} from '@/core/api/endpoints'
import {numbered} from '@/core/api/requestParts'
import {send} from '@/core/api/send'
import {each, list, record, text, type Shaped} from '@/core/api/shape'
import {orderFields, orderItemFields} from '@/shared/order/records'

const lineShape = record({
  ...orderItemFields,
  order_code: text,
  /** The buyer. */
  ...each(text, 'member_id', 'member_name'),
  /** "1" if the seller has to type voucher codes to send these goods. */
  is_voucher_status: text,
})
export type SellerOrderLineItem = Shaped<typeof lineShape>

const orderShape = record({
  ...orderFields,
  ...each(text, 'member_name', 'status', 'merchant_fee_text'),
  data_detail: list(lineShape),
})
export type SellerOrderRecord = Shaped<typeof orderShape>

export const fetchTransactionDetail = (orderId: string) =>
  send(apiClient, {path: STORE_TRANSACTION_DETAIL, query: {id: orderId}, expects: list(orderShape)})

export type StatusChange = {status: string; statusreason?: string}

/**
 * An empty or missing `statusreason` spreads to nothing, so the form then has no such field.
 */
export const changeTransactionStatus = (detailId: string, {status, statusreason}: StatusChange) =>
  send(apiClient, {
    path: STORE_UPDATE,
    form: {transactionid: detailId, status, ...(statusreason && {statusreason})},
    onFailure: 'outcome',
  })

/**
 * Codes become numbered fields: ['A', 'B'] is sent as `code[0]` = A and `code[1]` = B.
 */
export const addVoucher = (detailId: string, codes: string[]) =>
  send(apiClient, {
    path: STORE_SEND_VOUCHER,
    form: {
      transactionid: detailId,
      ...numbered('code', codes),
    },
    onFailure: 'outcome',
  })
