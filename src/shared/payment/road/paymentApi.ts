import {apiClientIntercepted} from '@/core/api/clients'
import {MP_PAYMENT_PROCESS} from '@/core/api/endpoints'
import type {Answer} from '@/core/api/envelope'
import {send} from '@/core/api/send'
import {list} from '@/core/api/shape'
import type {Amount} from '@/core/format/money'
import {sToken} from '@/core/member/cells'
import {readCell} from '@/core/state/cells'
import {sha256} from '@/platform/digest/sha256'

import {firstMethod, wholeNumber} from '../rules'
import {
  paymentConfirmationShape,
  type PaymentCategory,
  type PaymentConfirmationRecord,
  type PaymentMethod,
} from '../types'

/** The server holds the request for the minute that the member has to approve it in an e-wallet. */
export const PAY_TIMEOUT_MS = 120_000

/** What the member gave on the way, where the method asks for it. */
export type Proof = {pin?: string; phone?: string}

/** All that the road brings to a pay request. */
export type Payment = Proof & {
  method: Pick<PaymentMethod, 'payment_method_id' | 'transaction_code'>
  tokenPayment: string
  /** The member's token at the press. */
  session: string
}

export type PayAnswer = Answer<PaymentConfirmationRecord[]>

/** The `token` of a pay request: it proves that the app has built the request. */
export const paymentRequestToken = (key: string, ...pieces: (string | number)[]) =>
  sha256(['mobile', key, ...pieces].join('-'))

async function payProcess(payment: Payment, total: number, ownFields = {}): Promise<PayAnswer> {
  const {method, tokenPayment, session, pin, phone} = payment
  const id = method.payment_method_id
  const signing = paymentRequestToken(tokenPayment, id, method.transaction_code, total)
  const token = await signing.catch(() => undefined)
  // Whoever has signed in anew since the press has not asked for this payment.
  if (!token || readCell(sToken) !== session) return {status: false}

  return send(apiClientIntercepted, {
    path: MP_PAYMENT_PROCESS,
    form: {id, type: 'mobile', token, ...ownFields, ...(pin && {pin}), ...(phone && {phone})},
    expects: list(paymentConfirmationShape),
    refusesByEmptyList: true,
    onFailure: 'outcome',
    timeoutMs: PAY_TIMEOUT_MS,
  })
}

/** Pays the cart. The server wants the first method's total signed, whichever is chosen. */
export const getSnapUrl = (payment: Payment, paymentList: PaymentCategory[]) =>
  payProcess(payment, wholeNumber(firstMethod(paymentList)?.transaction_total))

type BuyNowLine = {product_variation_id: string | number; transaction_subtotal?: Amount}

/** Pays what is bought at once. Unlike the cart's, this total is signed with its decimals. */
export const payProcessBuyNow = (payment: Payment, line: BuyNowLine | null) =>
  payProcess(payment, Number(line?.transaction_subtotal) || 0, {
    variationid: line?.product_variation_id ?? '',
  })
