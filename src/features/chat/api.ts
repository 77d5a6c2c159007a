import {apiClient} from '@/core/api/clients'
import {
  MP_CHAT,
  MP_CHAT_ADD,
  MP_CHAT_DETAIL,
  MP_CHAT_LIST,
  MP_CHAT_READ,
  MP_EVENT_CLICK,
  MP_EVENT_LIST,
  MP_EVENT_UNREAD,
} from '@/core/api/endpoints'
import {send, sendPaged} from '@/core/api/send'
import {each, id, number, optional, record, text, type Shaped} from '@/core/api/shape'
import {bannerTargetFields} from '@/core/navigation/bannerTarget'

import {orderAttachmentShape, productAttachmentShape} from './attachments'

export const PAGE_SIZE = 15

export const defaultTemplateText = ['Halo, item nya ada?', 'Terima Kasih!', 'Siap kak.']

/** The two sides of a conversation: "member" is the buyer, "store" the seller. */
export type ChatSide = 'member' | 'store'

/**
 * `memberid` is the buyer, `receiverid` the store's owner, and `type` the signed-in member's side.
 */
export type Conversation = {memberid: string; receiverid: string; type: ChatSide}

/** `type` tells whether the buyer ("member") or the store has written the message. */
const messageShape = record({
  ...each(text, 'id', 'chat', 'chat_created', 'type'),
  transaction_detail: optional(orderAttachmentShape),
  product_detail: optional(productAttachmentShape),
})
export type ChatMessage = Shaped<typeof messageShape>

/**
 * "sender" is always the buyer and "receiver" the store's owner, whoever wrote the last message.
 */
const conversationRowShape = record({
  ...each(id, 'sender_id', 'receiver_id'),
  ...each(text, 'id', 'last_message', 'message_created'),
  ...each(text, 'store_name', 'store_logo', 'receiver_code'),
  ...each(text, 'sender_name', 'sender_photo', 'sender_code'),
  unread_count: number,
})
export type ChatConversation = Shaped<typeof conversationRowShape>

/** An event is marked as read by its `id`, but a click on it is counted by its `event_id`. */
const eventShape = record({
  ...each(text, 'id', 'event_id', 'event_title', 'event_description', 'event_date'),
  ...each(text, 'event_banner', 'event_url'),
  ...each(number, 'event_clicks', 'unread_count'),
  ...bannerTargetFields,
})
export type MarketEvent = Shaped<typeof eventShape>

/**
 * In a conversation's header, `receiver_code` is the other party's code. In an inbox row, it is
 * always the store's.
 */
const headerShape = record(
  each(text, 'store_name', 'store_logo', 'sender_name', 'sender_photo', 'receiver_code'),
)

export const fetchChatDetails = (
  {memberid, receiverid}: Conversation,
  page: number,
  timeoutMs?: number,
) =>
  sendPaged(apiClient, {
    path: MP_CHAT,
    timeoutMs,
    query: {page, limit: PAGE_SIZE, memberid, receiverid},
    rows: messageShape,
    onFailure: 'outcome',
  })

export const addNewChat = ({memberid, receiverid, type}: Conversation, message: ChatMessage) =>
  send(apiClient, {
    path: MP_CHAT_ADD,
    form: {
      memberid,
      storeid: receiverid,
      title: 'Chat Toko',
      content: message.chat,
      ...(message.transaction_detail?.id && {transactionid: message.transaction_detail.id}),
      ...(message.product_detail?.id && {productid: message.product_detail.id}),
      type,
    },
    onFailure: 'outcome',
  })

export const fetchHeaderData = ({memberid, receiverid}: Conversation) =>
  send(apiClient, {
    path: MP_CHAT_DETAIL,
    query: {sender: memberid, receiver: receiverid},
    expects: headerShape,
  })

export const fetchChats = (type: ChatSide, page: number) =>
  sendPaged(apiClient, {
    path: MP_CHAT_LIST,
    query: {page, limit: PAGE_SIZE, type, chat_type: 'chat'},
    rows: conversationRowShape,
  })

export const fetchEvents = (page: number) =>
  sendPaged(apiClient, {
    path: MP_EVENT_LIST,
    query: {page, limit: PAGE_SIZE, type: 'event', chat_type: 'event'},
    rows: eventShape,
  })

type Entry = {id: string; type: string}

export const postChatRead = ({id, type}: Entry, token: string) =>
  send(apiClient, {path: MP_CHAT_READ, form: {id, type}, token})

export const getEventUnread = ({id, type}: Entry, token: string) =>
  send(apiClient, {path: MP_EVENT_UNREAD, query: {id, type}, token})

export const clickEvent = (id: string) => send(apiClient, {path: MP_EVENT_CLICK, form: {id}})
