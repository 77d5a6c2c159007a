import {useState} from 'react'

import {useOnSight} from '@/core/hooks/useOnSight'
import {useFetched} from '@/core/query/useFetched'
import type {PaymentConfirmationRecord} from '@/shared/payment/types'

import {paymentConfirmation} from './api'

const fetchPaymentConfirmation = (transactionCode: string) => ({
  key: ['paymentConfirmation', transactionCode] as const,
  fetch: () => paymentConfirmation(transactionCode),
  // The cached answer is deleted when the page closes. Otherwise the page would open again with a
  // request for money that the member may have paid since.
  endsWithPage: true,
  refusesWithRows: true,
})

/**
 * Loads the state of a payment. `left` is the server's answer to the payment request, and is shown
 * until a newer state has loaded. The state is loaded at once if `left` is null, and each time the
 * member comes back to the page, perhaps from paying in a bank's app.
 */
export function usePaymentResult(left: PaymentConfirmationRecord | null, transactionCode = '') {
  const [known, setKnown] = useState(left)
  const [isAsking, setAsking] = useState(left === null)
  const code = transactionCode || left?.transaction_code
  const asked = useFetched(isAsking && code ? fetchPaymentConfirmation(code) : undefined)

  useOnSight(() => {
    if (isAsking) asked.reload()
    else setAsking(true)
  })

  const isRefused = asked.status === 'refused'
  // Only a refusal removes the payment from the screen. If an answer reports a success but has no
  // payment in it, the last known one stays.
  const record = isRefused ? null : (asked.data?.[0] ?? known)
  if (record !== known) setKnown(record)
  return {
    record,
    status: record ? 'ready' : asked.status,
    /** Why the server refuses to show the payment, for example because it was cancelled. */
    refusal: isRefused ? asked.message : undefined,
    reload: asked.reload,
  }
}
