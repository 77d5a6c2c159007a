/*
 * Hands an item over to the chat in two steps: it writes a summary of the item to a shared cell,
 * then opens the chat route with the store as receiver.
 */
import {useTranslator} from '@/core/i18n/translator'
import {sMemberId} from '@/core/member/cells'
import {pushRoute} from '@/core/navigation/openRoute'
import {readCell, writeCell} from '@/core/state/cells'
import {aTransactionDetailChat} from '@/features/chat/attachments'
import {Button} from '@/ui/buttons/Button'

import type {Purchase} from '../transactionDetailState'

/** Opens the chat with the item's store, with the item attached to the next message. */
export function ContactSellerButton({order, item}: Purchase) {
  const translate = useTranslator()

  function openChat() {
    // Written before the route is pushed, so that the chat finds the item as soon as it opens. The
    // code is the order's, but the id, status and photo belong to this one item.
    writeCell(aTransactionDetailChat, {
      id: item.transaction_detail_id,
      transaction_code: order.id_pesanan,
      transaction_status: item.status_code,
      transaction_status_text: item.status,
      product_photo: item.product_image,
    })
    pushRoute('ChatDetail', {
      memberid: readCell(sMemberId),
      receiverid: item.store_member_id,
      type: 'member',
      lastMessage: 'member',
      senderName: item.store_name,
      senderPhoto: item.store_photo,
    })
  }

  return (
    <Button
      preset="button35border"
      text={translate('transaction_detail.contact_seller')}
      onPress={openChat}
    />
  )
}
