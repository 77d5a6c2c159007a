import {useEffect, useState} from 'react'

import {readCell, resetCell} from '@/core/state/cells'

import {aProductDetailChat, aTransactionDetailChat, type Attachments} from '../attachments'

/**
 * Takes over the product or order that was chosen before the conversation opened. It then belongs
 * to this screen alone, so another conversation that opens above can neither send nor remove it.
 */
export function useAttachments(receiverId: string) {
  const attachments = useState<Attachments>(() => {
    const product = readCell(aProductDetailChat)
    return {
      order: readCell(aTransactionDetailChat) ?? undefined,
      product: product?.ownerId === receiverId ? product : undefined,
    }
  })

  useEffect(() => {
    resetCell(aTransactionDetailChat)
    resetCell(aProductDetailChat)
  }, [])

  return attachments
}
