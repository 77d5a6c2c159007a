import type {State} from '../../state.ts'
import type {Sale, Side} from '../model.ts'

/** A file below "/uploads/moderation". */
export type Proof = {name: string; type: 'image' | 'video'}

export type ComplaintMessage = {
  id: string
  /** "system" is a line about the case itself. */
  author: Side | 'admin' | 'system'
  text: string
  proof?: Proof
  at: string
  readBy: Record<Side, boolean>
}

/** A buyer's case about one item. */
export type Complaint = Sale & {
  id: string
  code: string
  reason: string
  createdAt: string
  isOpen: boolean
  isAdminInvited: boolean
  /** Oldest first. The first states the reason. */
  messages: ComplaintMessage[]
}

export const ADMIN_NAME = 'Rani'

export const complaintCodeOf = (itemId: string) => `KMP${itemId}`

export const complaintAbout = (state: State, itemId: string) =>
  state.orders.complaints.find(complaint => complaint.item.id === itemId)

export const unreadCount = (complaint: Complaint, side: Side) =>
  complaint.messages.filter(message => !message.readBy[side]).length
