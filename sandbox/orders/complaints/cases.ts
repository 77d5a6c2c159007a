import {epochOf, serverTime} from '../../frame/formats.ts'
import {pushTo} from '../../notifications/notify.ts'
import type {State} from '../../state.ts'
import {completeItem, moveItem} from '../items.ts'
import {STATUS, type Sale, type Side} from '../model.ts'
import {partyOf} from '../parties.ts'
import {complaintCodeOf, type Complaint, type ComplaintMessage} from './model.ts'

export type Draft = Pick<ComplaintMessage, 'author' | 'text' | 'proof'> & {at?: string}

const nextId = (state: State) => String(++state.orders.lastComplaintId)

/**
 * Files a complaint about an item. Until the complaint ends, the item's price stays in the account
 * "held".
 */
export function openComplaint(state: State, sale: Sale, reason: string, at = serverTime()) {
  const earlier = state.orders.complaints.filter(({item}) => item.id === sale.item.id)
  const complaint: Complaint = {
    ...sale,
    id: nextId(state),
    code: complaintCodeOf(sale.item.id, earlier.length + 1),
    reason,
    createdAt: at,
    isOpen: true,
    isAdminInvited: false,
    messages: [],
  }
  state.orders.complaints.push(complaint)
  moveItem(sale.item, STATUS.complained, at)
  say(state, complaint, {author: 'member', text: reason, at})
  return complaint
}

/**
 * Adds a message to a complaint's chat, and sends a push to the buyer and to the store, except to
 * the one who wrote it. Messages of the system cause no push.
 */
export function say(state: State, complaint: Complaint, {at = serverTime(), ...draft}: Draft) {
  const needsReading = (side: Side) => draft.author !== side && draft.author !== 'system'
  const message: ComplaintMessage = {
    ...draft,
    id: nextId(state),
    at: afterLastMessage(complaint, at),
    readBy: {member: !needsReading('member'), store: !needsReading('store')},
  }
  complaint.messages.push(message)
  for (const side of ['member', 'store'] as const) {
    if (needsReading(side)) pushMessage(state, complaint, message, side)
  }
  return message
}

export function markRead(complaint: Complaint, side: Side) {
  for (const message of complaint.messages) message.readBy[side] = true
}

export function inviteAdmin(state: State, complaint: Complaint, side: Side, at?: string) {
  complaint.isAdminInvited = true
  const text = `${partyOf(state, complaint, side).name} mengundang admin.`
  say(state, complaint, {author: 'system', text, at})
}

/**
 * Closes a complaint when its buyer asks for it. This completes the item, so its store gets the
 * money.
 */
export function closeComplaint(state: State, complaint: Complaint, at?: string) {
  completeItem(state, complaint, at)
  endComplaint(state, complaint, 'Moderasi ditutup. Dana diteruskan ke penjual.', at)
}

export function endComplaint(state: State, complaint: Complaint, text: string, at?: string) {
  complaint.isOpen = false
  say(state, complaint, {author: 'system', text, at})
}

/** The app tells proofs apart by their time, so no two messages share a second. */
function afterLastMessage({messages}: Complaint, at: string) {
  const last = messages.at(-1)?.at
  return last && last >= at ? serverTime(epochOf(last) + 1000) : at
}

function pushMessage(state: State, complaint: Complaint, message: ComplaintMessage, side: Side) {
  pushTo(state, partyOf(state, complaint, side).member.id, {
    title: `Komplain #${complaint.code}`,
    body: message.text || 'Pesan gambar atau video baru.',
    data: {
      type: 'moderation',
      t_d_id: complaint.item.id,
      receiver_type: side,
      sender_id: writerOf(state, complaint, message)?.member.id ?? '',
      message_created: message.at,
      url: message.proof?.name ?? '',
    },
  })
}

/** The buyer or the store. Undefined for the messages of an admin or the system. */
export const writerOf = (state: State, complaint: Complaint, {author}: ComplaintMessage) =>
  author === 'member' || author === 'store' ? partyOf(state, complaint, author) : undefined
