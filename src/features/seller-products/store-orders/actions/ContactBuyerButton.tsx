/*
 * Leads from an order line to the conversation with its buyer. A press first writes the line's
 * details to a cell that the chat feature owns, then pushes two screens in turn, the second only
 * after the move to the first.
 */
import {useRef} from 'react'

import {afterMove, pushRoute} from '@/core/navigation/openRoute'
import {writeCell} from '@/core/state/cells'
import {aTransactionDetailChat} from '@/features/chat/attachments'
import {Button} from '@/ui/buttons/Button'

import type {SellerOrderLineItem} from '../sellerTransactionApi'

/** Opens the chat with the buyer, and attaches the order line to the next message. */
export function ContactBuyerButton({line}: {line: SellerOrderLineItem}) {
  // A ref changes at once, without waiting for a render, so a quick second tap is already stopped
  // and can't push the screens twice.
  const isOpening = useRef(false)

  function openChat() {
    if (isOpening.current) return
    isOpening.current = true
    writeCell(aTransactionDetailChat, {
      id: line.transaction_detail_id,
      transaction_code: line.order_code,
      transaction_status: line.status_code,
      transaction_status_text: line.status,
      product_photo: line.product_image,
    })
    // Back will lead to this list of chats.
    pushRoute('Chat')
    // The guard is released here, just before the last push, so the button works again once the
    // seller comes back.
    afterMove(() => {
      isOpening.current = false
      pushRoute('ChatDetail', {
        receiverid: line.store_member_id,
        memberid: line.member_id,
        type: 'store',
        lastMessage: 'member',
        senderName: line.member_name,
      })
    })
  }

  return <Button preset="button35border" text="Hubungi Pembeli" onPress={openChat} />
}
