import {useId, useState} from 'react'

import {useFetched} from '@/core/query/useFetched'
import {useCellValue} from '@/core/state/useCell'
import {aPaymentConfirmationBuyNow} from '@/shared/payment/paymentState'

import {paymentConfirmation} from './api'

/** Kept for one visit only: an earlier answer may ask for money that has been paid since. */
const fetchPaymentConfirmation = (transactionCode: string, visit: string) => ({
  key: ['paymentConfirmation', transactionCode, visit] as const,
  fetch: () => paymentConfirmation(transactionCode),
})

/**
 * The record that the payment has just left, or else the server's. Never another transaction's:
 * the member would transfer to its account.
 */
export function usePaymentResult(transactionCode: string) {
  // Leaving clears the cell, which must not start a request on the way out.
  const [held] = useState(useCellValue(aPaymentConfirmationBuyNow))
  const isHeld = held !== null && (!transactionCode || held.transaction_code === transactionCode)
  const visit = useId()
  const loaded = useFetched(isHeld ? undefined : fetchPaymentConfirmation(transactionCode, visit))

  if (isHeld) return {record: held, isLoading: false}
  return {record: loaded.data?.[0], isLoading: loaded.status === 'loading'}
}
