/*
 * Talks to the server about the member's balance: it pages through the history, lists the payment
 * methods for an amount and orders a top-up. The first two are plain queries, while a top-up is
 * first signed and then posted with its token. Each answer is checked against a shape, from which
 * the row type is derived too.
 */
import {apiClient} from '@/core/api/clients'
import {MP_BALANCE, MP_TOPUP_PAYMENT, MP_TOPUP_PROCESS} from '@/core/api/endpoints'
import {send, sendPaged} from '@/core/api/send'
import {each, list, record, text, type Shaped} from '@/core/api/shape'
import {TOPUP_KEY} from '@/core/environment'
import {PAY_TIMEOUT_MS, paymentRequestToken, type PayAnswer} from '@/shared/payment/road/paymentApi'
import {paymentConfirmationShape, paymentListShape} from '@/shared/payment/types'

import type {BalanceRange} from '../history/range'

const PAGE_SIZE = 15

const balanceRowShape = record({
  /** For the payment of an order, `code` is the order's `id_pesanan`. */
  ...each(text, 'code', 'status', 'status_text', 'description'),
  ...each(text, 'bank_name', 'date', 'value_text'),
})
export type BalanceHistoryRow = Shaped<typeof balanceRowShape>

export type BalanceFilter = BalanceRange & {sorter: string}

export const fetchBalance = ({page, sorter, startdate, enddate}: BalanceFilter & {page: number}) =>
  sendPaged(apiClient, {
    path: MP_BALANCE,
    query: {page, limit: PAGE_SIZE, sorter, startdate, enddate},
    rows: balanceRowShape,
  })

/**
 * The offer is asked for one amount, so another amount needs another request.
 */
export const fetchPaymnetMethods = (denom: number) =>
  send(apiClient, {path: MP_TOPUP_PAYMENT, query: {denom}, expects: paymentListShape})

/** `id` is that of the payment method. `total` is the amount without the fee. */
export type TopUpRequest = {id: string; total: number; memberid: string; phone?: string}

/** Signs a top-up. Without the build's `TOPUP_KEY`, none can be sent. */
const topUpToken = async ({id, total, memberid}: TopUpRequest) =>
  TOPUP_KEY && paymentRequestToken(TOPUP_KEY, id, total, memberid)

export async function fetchSnapUrlTopUp(request: TopUpRequest): Promise<PayAnswer> {
  const {id, total, phone} = request
  // A failure while signing counts as having no token, so the caller gets an answer and not a
  // rejection.
  const token = await topUpToken(request).catch(() => undefined)
  // Stops before the request, since the form must carry a token.
  if (!token) return {status: false}

  // `memberid` goes into the token but is not a form field. Without a phone the form has no
  // `phone` field, and no special timeout is set.
  return send(apiClient, {
    path: MP_TOPUP_PROCESS,
    form: {id, total, type: 'mobile', token, ...(phone && {phone})},
    expects: list(paymentConfirmationShape),
    refusesByEmptyList: true,
    onFailure: 'outcome',
    timeoutMs: phone ? PAY_TIMEOUT_MS : undefined,
  })
}
