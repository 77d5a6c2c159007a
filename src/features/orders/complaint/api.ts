import {apiClient} from '@/core/api/clients'
import {MP_CHAT_LIST, RESOLUSI, RESOLUSI_ADD} from '@/core/api/endpoints'
import {send, sendPaged} from '@/core/api/send'
import {each, id, list, number, record, text, type Shaped} from '@/core/api/shape'

const PAGE_SIZE = 15

/** The `status_code` of a complaint. */
export const ComplaintStatus = {open: '1', finished: '2'} as const

const complaintShape = record({
  /** The order item that the complaint is about. Requests of the complaint's chat use this id. */
  transaction_detail_id: id,
  ...each(text, 'id', 'code', 'trans_code', 'status_code', 'status', 'resolusi_created'),
  /** The reason of the complaint. */
  resolusi: text,
  ...each(text, 'store_name', 'product_name', 'sender_name', 'sender_photo'),
  ...each(number, 'product_price', 'member_unread_count', 'store_unread_count'),
})
/** A complaint about an item of an order, as the lists of complaints show it. */
export type ComplaintRecord = Shaped<typeof complaintShape>

export const postComplaint = ({transactionId, reason}: {transactionId: string; reason: string}) =>
  send(apiClient, {
    path: RESOLUSI_ADD,
    form: {transactionid: transactionId, reason},
    expects: list(record({code: text})),
    onFailure: 'serverBody',
  })

export const getComplaintList = ({page, memberId}: {page: number; memberId: string}) =>
  sendPaged(apiClient, {
    path: RESOLUSI,
    query: {page, limit: PAGE_SIZE, type: 'member', memberid: memberId},
    rows: complaintShape,
    onFailure: 'serverBody',
  })

/** The complaints against the member's own store. */
export const fetchChats = ({page}: {page: number}) =>
  sendPaged(apiClient, {
    path: MP_CHAT_LIST,
    query: {page, limit: PAGE_SIZE, type: 'store', chat_type: 'moderation'},
    rows: complaintShape,
  })
