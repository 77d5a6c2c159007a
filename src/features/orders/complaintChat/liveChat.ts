import type {ApiResponse} from '@/core/api/envelope'
import {refetchNow, refetchAfterRunning, queryClient} from '@/core/query/queryClient'
import {memberCell, readCell} from '@/core/state/cells'

import type {ComplaintMessage} from './api'

// Import only types from the chat's other files: this file is loaded when the app starts.

/** The order item whose complaint chat is open. If several are, the one that was in front last. */
export const aOpenComplaintItemId = memberCell<string | null>('openComplaintItemId', null)

/** The key under which the messages of a complaint chat are cached, newest first. */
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

/** Loads the chat's messages again, for example after a reply. Returns whether that succeeded. */
export async function reloadComplaintChat(transactionId: string) {
  const queryKey = complaintChatKey(transactionId)
  const isOpening = queryClient.getQueryData(queryKey) === undefined
  // A request that is already running may miss the caller's change, so a new one is always sent.
  await (isOpening ? refetchAfterRunning({queryKey}) : refetchNow({queryKey, type: 'active'}))
  return queryClient.getQueryState(queryKey)?.status === 'success'
}

/**
 * Whether the chat has loaded, and no request is running whose answer would replace its messages.
 */
export function isComplaintChatSettled(transactionId: string) {
  const chat = queryClient.getQueryState(complaintChatKey(transactionId))
  return chat?.data !== undefined && chat.fetchStatus === 'idle'
}

export const messagesInChat = (transactionId: string) =>
  queryClient.getQueryData<ApiResponse<ComplaintMessage[]>>(complaintChatKey(transactionId))?.data

/** Adds a message as the newest of a loaded chat, unless the chat has it already. */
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

/** Shows a pushed message at once, if its chat is open. */
export function sComplaintMessageFromNotif(
  pushed: Partial<ComplaintMessage>,
  aboutItemId?: string,
) {
  const openItemId = readCell(aOpenComplaintItemId)
  if (!openItemId || (aboutItemId && aboutItemId !== openItemId)) return
  addComplaintMessage(openItemId, {...EMPTY_COMPLAINT_MESSAGE, ...pushed})
  // A push lacks the message's id and author, which come with the reloaded chat.
  void reloadComplaintChat(openItemId)
}
