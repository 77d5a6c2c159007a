import {useState} from 'react'

import {useFetched} from '@/core/query/useFetched'
import {useCellValue} from '@/core/state/useCell'
import {aPaymentConfirmationBuyNow} from '@/shared/payment/paymentState'

import {paymentConfirmation} from './api'

const fetchPaymentConfirmation = (transactionCode: string) => ({
  key: ['paymentConfirmation', transactionCode] as const,
  fetch: () => paymentConfirmation(transactionCode),
  // An earlier answer may ask for money that has been paid since.
  endsWithPage: true,
})

/**
 * The record that the payment has just left, or else the server's. Never another transaction's:
 * the member would transfer to its account.
 */
export function usePaymentResult(transactionCode: string) {
  // Leaving clears the cell, which must not start a request on the way out.
  const [held] = useState(useCellValue(aPaymentConfirmationBuyNow))
  const isHeld = held !== null && (!transactionCode || held.transaction_code === transactionCode)
  const loaded = useFetched(isHeld ? undefined : fetchPaymentConfirmation(transactionCode))

  if (isHeld) return {record: held, isLoading: false}
  return {record: loaded.data?.[0], isLoading: loaded.status === 'loading'}
}
