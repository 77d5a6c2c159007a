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

/** Long, since the server answers only after the member has approved the payment in an e-wallet. */
export const PAY_TIMEOUT_MS = 120_000

/** What the member has typed for the payment, if the method asks for it. */
export type PinOrPhone = {pin?: string; phone?: string}

/** What `payTask` passes to the function that sends a payment, such as `getSnapUrl`. */
export type Payment = PinOrPhone & {
  method: Pick<PaymentMethod, 'payment_method_id' | 'transaction_code'>
  tokenPayment: string
  /**
   * The session's token when the member pressed "Bayar". If somebody else has signed in since, the
   * payment is not sent.
   */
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
  // Somebody else may have signed in since the press on "Bayar".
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

/** Pays for the cart, despite its name. The server expects the first payment method's total. */
export const getSnapUrl = (payment: Payment, paymentList: PaymentCategory[]) =>
  payProcess(payment, wholeNumber(firstMethod(paymentList)?.transaction_total))

type BuyNowLine = {product_variation_id: string | number; transaction_subtotal?: Amount}

/** With a rounded amount, the server would refuse the payment. */
export const payProcessBuyNow = (payment: Payment, line: BuyNowLine | null) =>
  payProcess(payment, Number(line?.transaction_subtotal) || 0, {
    variationid: line?.product_variation_id ?? '',
  })
