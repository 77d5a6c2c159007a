import {useEffect, useState} from 'react'

import {readCell, resetCell} from '@/core/state/cells'

import {aProductDetailChat, aTransactionDetailChat, type Attachments} from '../attachments'

/**
 * The order or product that the member chose on an earlier screen, to be sent with the next
 * message. The shared cells are emptied, so that another chat can't send it too.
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
