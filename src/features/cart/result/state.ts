import {useState} from 'react'

import {useOnSight} from '@/core/hooks/useOnSight'
import {useFetched} from '@/core/query/useFetched'
import type {PaymentConfirmationRecord} from '@/shared/payment/types'

import {paymentConfirmation} from './api'

const fetchPaymentConfirmation = (transactionCode: string) => ({
  key: ['paymentConfirmation', transactionCode] as const,
  fetch: () => paymentConfirmation(transactionCode),
  // An earlier answer may ask for money that has been paid since.
  endsWithPage: true,
  refusesWithRows: true,
})

/**
 * How a payment stands. Until an answer has come, that is the record that it has left, if there is one. The
 * server is asked without one, and each time the member comes back, perhaps from having paid in a bank's app.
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
  // Only a no takes back what the member was told, and not a yes without the record.
  const record = isRefused ? null : (asked.data?.[0] ?? known)
  if (record !== known) setKnown(record)
  return {
    record,
    status: record ? 'ready' : asked.status,
    /** The server's words, as for a payment that was cancelled. */
    refusal: isRefused ? asked.message : undefined,
    reload: asked.reload,
  }
}
