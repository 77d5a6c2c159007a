/*
 * Sends the requests of a complaint chat and describes the records that come back. Each call goes
 * through `send` with the same client and the same `onFailure` mode, and differs in its path, its
 * fields and the answer that it expects. The record types are derived from the shapes with
 * `Shaped`, so a field that is added to a shape is in its type too. The calls for reading and
 * closing take an `id` and a `type` where the others take the order item.
 */
import {apiClient} from '@/core/api/clients'
import {
  RESOLUSI_CHAT,
  RESOLUSI_CHAT_LIST,
  RESOLUSI_CLOSE,
  RESOLUSI_DETAIL,
  RESOLUSI_INVITE,
  RESOLUSI_READ,
} from '@/core/api/endpoints'
import type {UploadFile} from '@/core/api/envelope'
import {send} from '@/core/api/send'
import {each, list, number, record, sometimes, text, type Shaped} from '@/core/api/shape'

/**
 * Kept apart from `messageShape`, because the answer to a reply spreads the same fields and then
 * overrides `resolusi_image`. The flags are text too: test them against '1', since a plain truth
 * test would also accept '0'.
 */
const messageFields = {
  ...each(text, 'id', 'resolusi', 'resolusi_image', 'type', 'resolusi_created', 'reason'),
  ...each(text, 'sender_code', 'admin_name', 'is_message', 'is_read_member', 'is_read_store'),
}
const messageShape = record(messageFields)
/** `resolusi` is the text; `reason` is why the complaint was opened. */
export type ComplaintMessage = Shaped<typeof messageShape>

const detailShape = record({reason: text, receiver_name: text, store_rating: number})
export type ComplaintDetailRecord = Shaped<typeof detailShape>

/** Identifies a complaint by the order item that it is about (`transaction_detail_id`). */
type Case = {transactionId: string}

export const postComplaintChatList = ({transactionId}: Case) =>
  send(apiClient, {
    path: RESOLUSI_CHAT_LIST,
    query: {transactionid: transactionId},
    expects: list(messageShape),
    onFailure: 'serverBody',
  })

export const getComplaint = ({transactionId}: Case) =>
  send(apiClient, {
    path: RESOLUSI_DETAIL,
    query: {transactionid: transactionId},
    expects: list(detailShape),
    onFailure: 'serverBody',
  })

/**
 * Without a proof, `image` is undefined and its key is left out of the form altogether.
 */
type Reply = Case & {reason: string; content: string; image?: UploadFile}

/** The answer has the URL of the sent photo or video in `image`, not in `resolusi_image`. */
export const postComplaintChat = ({transactionId, reason, content, image}: Reply) =>
  send(apiClient, {
    path: RESOLUSI_CHAT,
    form: {transactionid: transactionId, reason, content, ...(image && {image})},
    expects: list(record({...messageFields, resolusi_image: sometimes(text), image: text})),
    onFailure: 'serverBody',
  })

export const postComplaintRead = (form: {id: string; type: 'member' | 'store'}) =>
  send(apiClient, {path: RESOLUSI_READ, form, onFailure: 'serverBody'})

export const postComplaintInviteAdmin = ({transactionId}: Case) =>
  send(apiClient, {
    path: RESOLUSI_INVITE,
    form: {transactionid: transactionId},
    onFailure: 'serverBody',
  })

export const postComplaintClose = ({
  id,
  type,
  status,
}: {
  id: string
  type: string
  /**
   * Left out of the form when it is undefined or empty, so that only `id` and `type` are sent.
   */
  status?: string
}) =>
  send(apiClient, {
    path: RESOLUSI_CLOSE,
    form: {id, type, ...(status && {status})},
    onFailure: 'serverBody',
  })
