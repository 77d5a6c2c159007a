import {useState} from 'react'

import {useOnSight} from '@/core/hooks/useOnSight'
import {useFetched} from '@/core/query/useFetched'
import {useOnOrderPush} from '@/features/orders/useOnOrdersChanged'
import type {PaymentConfirmationRecord} from '@/shared/payment/types'

import {paymentConfirmation} from './api'

const fetchPaymentConfirmation = (transactionCode: string) => ({
  key: ['paymentConfirmation', transactionCode] as const,
  fetch: () => paymentConfirmation(transactionCode),
  // A cached answer could ask the member to pay although they have paid since.
  endsWithPage: true,
  refusesWithRows: true,
})

/**
 * `left` is the answer to the payment request, handed over by the checkout. It shows until the
 * payment's newer state has loaded.
 */
export function usePaymentResult(left: PaymentConfirmationRecord | null, transactionCode = '') {
  const [known, setKnown] = useState(left)
  const [isAsking, setAsking] = useState(left === null)
  const code = transactionCode || left?.transaction_code
  const asked = useFetched(isAsking && code ? fetchPaymentConfirmation(code) : undefined)

  function askAgain() {
    if (isAsking) asked.reload()
    else setAsking(true)
  }
  // The member may come back from paying in a bank's app, or have paid with another device.
  useOnSight(askAgain)
  useOnOrderPush(askAgain)

  const isRefused = asked.status === 'refused'
  // Only a refusal removes the payment from the screen, not a success without data.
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
