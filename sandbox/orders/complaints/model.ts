import type {State} from '../../state.ts'
import type {Sale, Side} from '../model.ts'

/** A file below "/uploads/moderation". */
export type Proof = {name: string; type: 'image' | 'video'}

export type ComplaintMessage = {
  id: string
  /** The "system" reports events in the chat, such as the end of the complaint. */
  author: Side | 'admin' | 'system'
  text: string
  proof?: Proof
  at: string
  readBy: Record<Side, boolean>
}

/** A buyer's complaint about one item, with its chat. Some functions call it a case. */
export type Complaint = Sale & {
  id: string
  code: string
  reason: string
  createdAt: string
  isOpen: boolean
  isAdminInvited: boolean
  /** Oldest first. In the first message, the buyer states the reason. */
  messages: ComplaintMessage[]
}

export const ADMIN_NAME = 'Rani'

/**
 * An item can have one complaint after another, since goods that were sent again can be wrong
 * again: "KMP102101-2" is the second complaint about item 102101.
 */
export const complaintCodeOf = (itemId: string, number = 1) =>
  `KMP${itemId}${number > 1 ? `-${number}` : ''}`

/** The latest complaint about an item. Only this one can be open. */
export const complaintAbout = (state: State, itemId: string) =>
  state.orders.complaints.findLast(complaint => complaint.item.id === itemId)

export const unreadCount = (complaint: Complaint, side: Side) =>
  complaint.messages.filter(message => !message.readBy[side]).length
