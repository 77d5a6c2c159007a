/*
 * Files three complaints about seeded orders and plays their chats through the same functions that
 * handle live ones. `file` finds the sale, opens the complaint and returns helpers that date
 * everything from that moment. The orders must be in the book by then, and the place of each
 * `markRead` call decides which messages stay unread.
 */
import {minutesAfter} from '../../frame/formats.ts'
import type {State} from '../../state.ts'
import {
  closeComplaint,
  inviteAdmin,
  markRead,
  openComplaint,
  say,
  type Draft,
} from '../complaints/cases.ts'
import {ADMIN_GREETING} from '../complaints/playedSides.ts'
import {SEEDED_PICTURE, SEEDED_VIDEO} from '../complaints/proofs.ts'
import {findItem} from '../model.ts'
import {demoComplaints} from './demoOrders.ts'

/**
 * The orders are 3 days, 27 hours and 22 hours old, so this sequence keeps `complaints` oldest
 * first.
 */
export function seedComplaints(state: State) {
  seedClosed(state)
  seedOpen(state)
  file(state, demoComplaints.againstSeller, 'Jumlah yang masuk kurang dari yang saya pesan.')
}

function seedClosed(state: State) {
  const {complaint, after, add} = file(
    state,
    demoComplaints.closed,
    'Pesanan dikirim ke ID yang salah.',
  )
  add(20, {author: 'store', text: 'Kami kirim sesuai catatan, Kak.'})
  // The admin is invited at minute 25, before the greeting at minute 40.
  inviteAdmin(state, complaint, 'member', after(25))
  add(40, {author: 'admin', text: ADMIN_GREETING})
  add(70, {author: 'store', text: 'Maaf, ternyata kami salah ketik. Sudah dikirim ulang ya.'})
  add(85, {author: 'member', text: 'Sudah masuk, terima kasih.'})
  closeComplaint(state, complaint, after(90))
  // Keeps this finished item from counting as one that still awaits a review.
  complaint.item.isReviewed = true
  markRead(complaint, 'member')
  markRead(complaint, 'store')
}

function seedOpen(state: State) {
  const {complaint, add} = file(state, demoComplaints.open, 'Pesanan belum masuk ke akun saya.')
  add(15, {author: 'store', text: 'Mohon maaf, Kak. Boleh kirim buktinya?'})
  add(30, {author: 'member', text: 'Ini tangkapan layarnya.', proof: SEEDED_PICTURE})
  // The text may be empty here because the video is the message.
  add(32, {author: 'member', text: '', proof: SEEDED_VIDEO})
  // Both sides have read the chat up to here, so the answer below stays unread for the buyer.
  markRead(complaint, 'member')
  markRead(complaint, 'store')
  // The complaint is 26 hours old, so this answer came 2 hours ago. More than 26 hours would put
  // it in the future.
  add(24 * 60, {author: 'store', text: 'Buktinya sudah kami terima dan sedang kami periksa.'})
}

/**
 * Files a complaint an hour after the order. `after` and `add` count the minutes from the
 * complaint.
 */
function file(state: State, {itemId}: {itemId: string}, reason: string) {
  const sale = findItem(state, itemId)
  // Stops the seeding at once if a complaint names an order that was not placed.
  if (!sale) throw new Error(`No seeded item has the id "${itemId}"`)
  // Minute 0 is 60 minutes after the order, so `after(25)` is 85 minutes after it.
  const after = (minutes: number) => minutesAfter(sale.order.createdAt, 60 + minutes)
  const complaint = openComplaint(state, sale, reason, after(0))
  const add = (minutes: number, draft: Draft) =>
    say(state, complaint, {...draft, at: after(minutes)})
  return {complaint, after, add}
}
