import {useEffect, useState} from 'react'

import {readCell, resetCell} from '@/core/state/cells'

import {aProductDetailChat, aTransactionDetailChat, type Attachments} from '../attachments'

/**
 * Takes over what the opener has put ready. It then belongs to this screen alone: a conversation
 * that opens on top can neither send it to another store nor drop it.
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
