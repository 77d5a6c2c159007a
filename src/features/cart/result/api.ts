/*
 * Asks the server for the present state of one payment. The answer is a list, of which
 * `usePaymentResult` reads the first row.
 */
import {apiClientIntercepted} from '@/core/api/clients'
import {MP_PAYMENT_CONFIRMATION} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {list} from '@/core/api/shape'
import {paymentConfirmationShape} from '@/shared/payment/types'

export const paymentConfirmation = (transactionCode: string) =>
  send(apiClientIntercepted, {
    path: MP_PAYMENT_CONFIRMATION,
    form: {transaction_code: transactionCode},
    expects: list(paymentConfirmationShape),
    onFailure: 'serverBody',
  })
