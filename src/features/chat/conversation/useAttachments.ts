import {useEffect, useState} from 'react'

import {readCell, resetCell} from '@/core/state/cells'

import {aProductDetailChat, aTransactionDetailChat, type Attachments} from '../attachments'

/** The order or product chosen on an earlier screen, to be attached to the next message. */
export function useAttachments(receiverId: string) {
  const attachments = useState<Attachments>(() => {
    const product = readCell(aProductDetailChat)
    return {
      order: readCell(aTransactionDetailChat) ?? undefined,
      // The product may be another store's: a guest can press its chat button, cancel the sign-in
      // and later open this chat.
      product: product?.ownerId === receiverId ? product : undefined,
    }
  })

  useEffect(() => {
    // Another chat must not attach the same order or product.
    resetCell(aTransactionDetailChat)
    resetCell(aProductDetailChat)
  }, [])

  return attachments
}
