import {useEffect, useState} from 'react'

import {readCell, resetCell} from '@/core/state/cells'

import {aProductDetailChat, aTransactionDetailChat, type Attachments} from '../attachments'

/**
 * The product or order that the member wants to ask about, to be sent with the next message. It was
 * chosen on an earlier screen. This removes it from the shared cells, so that another conversation
 * that opens above this one can't send it too.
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
