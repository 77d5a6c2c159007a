import type {RouteParams} from '@/core/navigation/routes'
import type {Counters} from '@/shared/notifications/types'

import type {ChatConversation, ChatSide} from '../api'
import type {InboxType, PushedChat} from '../inboxState'

const COUNTERS: Record<InboxType, (keyof Counters)[]> = {
  event: ['counter_event_market'],
  member: ['counter_buyer_message', 'counter_buyer_moderation'],
  store: ['counter_seller_message', 'counter_seller_moderation'],
}

/** Whether the inbox's tab shows the dot for unread messages. */
export const showsDot = (counters: Counters | null, type: InboxType) =>
  counters !== null && COUNTERS[type].some(name => Number(counters[name]) !== 0)

/** The other person in a chat: the store in the buyer's inbox, the buyer in the store's inbox. */
export const counterpartIn = (row: ChatConversation, side: ChatSide) =>
  side === 'member'
    ? {id: row.receiver_id, name: row.store_name, photo: row.store_logo, code: row.receiver_code}
    : {id: row.sender_id, name: row.sender_name, photo: row.sender_photo, code: row.sender_code}

/** Whether the inbox row already shows the pushed message or a newer one. */
export const includesPush = (row: ChatConversation, {chat, chat_created}: PushedChat) =>
  row.last_message === chat || (chat_created !== '' && row.message_created > chat_created)

export function conversationParamsOf(
  row: ChatConversation,
  side: ChatSide,
): RouteParams['ChatDetail'] {
  const {name, photo, code} = counterpartIn(row, side)
  return {
    memberid: row.sender_id,
    receiverid: row.receiver_id,
    type: side,
    lastMessage: row.last_message,
    senderName: name,
    senderPhoto: photo,
    senderCode: code,
  }
}
