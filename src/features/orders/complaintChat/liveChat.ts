import type {ApiResponse} from '@/core/api/envelope'
import {askAnew, askOnceMore, queryClient} from '@/core/query/queryClient'
import {memberCell, readCell} from '@/core/state/cells'

import type {ComplaintMessage} from './api'

// The push handler needs this file at the app's start, so it imports no more of the chat than types.

/** The order item whose complaint chat was last in front; null while none is open. */
export const aOpenComplaintItemId = memberCell<string | null>('openComplaintItemId', null)

/** Under this key lie a case's messages, newest first. */
export const complaintChatKey = (transactionId: string) => ['complaintChat', transactionId] as const

export const EMPTY_COMPLAINT_MESSAGE: ComplaintMessage = {
  id: '',
  resolusi: '',
  resolusi_image: '',
  type: '',
  resolusi_created: '',
  reason: '',
  sender_code: '',
  admin_name: '',
  is_message: '',
  is_read_member: '',
  is_read_store: '',
}

/**
 * A load that is under way may be older than what has just happened, and so no longer counts. But a chat
 * that is opening shows it first. Gives whether the chat is now as the server has it.
 */
export async function reloadComplaintChat(transactionId: string) {
  const queryKey = complaintChatKey(transactionId)
  const isOpening = queryClient.getQueryData(queryKey) === undefined
  await (isOpening ? askOnceMore({queryKey}) : askAnew({queryKey, type: 'active'}))
  return queryClient.getQueryState(queryKey)?.status === 'success'
}

/** The chat is loaded, and no answer is on its way that would replace it. */
export function isComplaintChatSettled(transactionId: string) {
  const chat = queryClient.getQueryState(complaintChatKey(transactionId))
  return chat?.data !== undefined && chat.fetchStatus === 'idle'
}

export const messagesInChat = (transactionId: string) =>
  queryClient.getQueryData<ApiResponse<ComplaintMessage[]>>(complaintChatKey(transactionId))?.data

/** Puts a message at the newest end of a loaded chat, unless a load has brought it already. */
export function addComplaintMessage(transactionId: string, message: ComplaintMessage) {
  queryClient.setQueryData<ApiResponse<ComplaintMessage[]>>(
    complaintChatKey(transactionId),
    chat =>
      chat?.data && !chat.data.some(held => isSameMessage(held, message))
        ? {...chat, data: [message, ...chat.data]}
        : undefined,
  )
}

const isSameMessage = (one: ComplaintMessage, other: ComplaintMessage) =>
  one.id && other.id
    ? one.id === other.id
    : one.resolusi_created === other.resolusi_created && one.resolusi === other.resolusi

/** A pushed message shows at once. It tells neither its id nor its author: the reload does. */
export function sComplaintMessageFromNotif(
  pushed: Partial<ComplaintMessage>,
  aboutItemId?: string,
) {
  const openItemId = readCell(aOpenComplaintItemId)
  if (!openItemId || (aboutItemId && aboutItemId !== openItemId)) return
  addComplaintMessage(openItemId, {...EMPTY_COMPLAINT_MESSAGE, ...pushed})
  void reloadComplaintChat(openItemId)
}
