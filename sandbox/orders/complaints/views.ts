/*
 * Turns complaints and their chat messages into the records that the app receives, and counts what
 * each side has not read. The records are built anew for each call from the complaint, its order
 * and its item, with the names and photos looked up in the state. Nothing here changes the state.
 */
import {addressOf, type Call} from '../../frame/area.ts'
import {flag} from '../../frame/formats.ts'
import type {State} from '../../state.ts'
import type {Side} from '../model.ts'
import {partyOf, sideOf} from '../parties.ts'
import {writerOf} from './cases.ts'
import {ADMIN_NAME, unreadCount, type Complaint, type ComplaintMessage} from './model.ts'
import {proofPath} from './proofs.ts'

/**
 * The complaints that a member has filed ("member"), or received as the owner of a store ("store").
 * Newest first.
 */
export const complaintsOf = (state: State, memberId: string, side: Side) =>
  state.orders.complaints.filter(complaint => sideOf(state, complaint, memberId) === side).reverse()

/**
 * Counts for both sides of one member, who may be a buyer in some complaints and a store owner in
 * others. Without complaints on a side, its sum is 0.
 */
export function complaintCounters(state: State, memberId: string) {
  const unread = (side: Side) =>
    complaintsOf(state, memberId, side).reduce((sum, each) => sum + unreadCount(each, side), 0)
  return {counter_buyer_moderation: unread('member'), counter_seller_moderation: unread('store')}
}

/**
 * A complaint holds its order and item, so it can be passed to partyOf as a sale. Its status codes
 * are its own: '1' is open here, while an order item with '1' awaits payment.
 */
export function complaintRecord(c: Call, complaint: Complaint) {
  const {order, item, isOpen} = complaint
  const buyer = partyOf(c.var.state, complaint, 'member')
  const store = partyOf(c.var.state, complaint, 'store')
  return {
    id: complaint.id,
    transaction_detail_id: item.id,
    code: complaint.code,
    trans_code: order.code,
    status_code: isOpen ? '1' : '2',
    status: isOpen ? 'Dalam Proses' : 'Selesai',
    store_name: store.name,
    receiver_name: store.name,
    product_name: item.name,
    product_price: item.price.toFixed(2),
    resolusi: complaint.reason,
    reason: complaint.reason,
    resolusi_created: complaint.createdAt,
    member_unread_count: String(unreadCount(complaint, 'member')),
    store_unread_count: String(unreadCount(complaint, 'store')),
    sender_name: buyer.name,
    sender_photo: addressOf(c, buyer.photo),
  }
}

/**
 * In this record `resolusi` is the text of the message, while in complaintRecord it repeats the
 * reason.
 */
export function messageRecord(c: Call, complaint: Complaint, message: ComplaintMessage) {
  const {author, proof, readBy} = message
  // A message may have no writer among the two parties. The sender fields are then empty strings.
  const writer = writerOf(c.var.state, complaint, message)
  return {
    id: message.id,
    code: complaint.code,
    trans_code: complaint.order.code,
    reason: complaint.reason,
    resolusi: message.text,
    resolusi_image: proof ? addressOf(c, proofPath(proof)) : '',
    type: proof?.type ?? '',
    resolusi_created: message.at,
    sender_id: writer?.member.id ?? '',
    sender_code: writer?.member.memberCode ?? '',
    sender_name: writer?.name ?? '',
    admin_name: author === 'admin' ? ADMIN_NAME : '',
    is_message: flag(author === 'system'),
    is_read_member: flag(readBy.member),
    is_read_store: flag(readBy.store),
  }
}
