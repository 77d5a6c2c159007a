import {refuse} from '../frame/envelope.ts'
import {serverTime} from '../frame/formats.ts'
import type {State} from '../state.ts'
import {endComplaint} from './complaints/cases.ts'
import {complaintAbout} from './complaints/model.ts'
import {kilatDeadlineOf} from './deadlines.ts'
import {cancelItem, completeItem, moveItem} from './items.ts'
import {
  needsCodes,
  STATUS,
  STATUS_TEXT,
  type OrderItem,
  type Sale,
  type Side,
  type Status,
} from './model.ts'
import {announce} from './notices.ts'
import {otherThan} from './parties.ts'

const {processing, sent, done, cancelled, complained} = STATUS

/**
 * The changes of status that the buyer ("member") and the store may request. Paying, opening a
 * complaint and closing it have endpoints of their own.
 */
const MOVES: Record<Side, [from: Status, to: Status][]> = {
  member: [
    [sent, done],
    [processing, cancelled],
  ],
  store: [
    [processing, sent],
    [processing, cancelled],
    [complained, cancelled],
    [complained, sent],
  ],
}

/** The last line in a complaint's chat, after the store has refunded the item or sent it again. */
const REFUNDED = 'Penjual membatalkan pesanan. Dana dikembalikan ke pembeli.'
const RESENT = 'Penjual mengirim ulang pesanan. Moderasi ditutup.'

/**
 * Changes an item's status for the buyer or the store. If the change isn't allowed, refuses and
 * changes nothing.
 */
export function requestMove(state: State, sale: Sale, side: Side, to: Status, reason = '') {
  const {item} = sale
  const complaint = complaintAbout(state, item.id)
  if (side === 'member' && to === done) {
    // When a buyer closes a complaint, that already completes the item. The app then sends this
    // request as well, so it must succeed.
    if (item.status === done) return
    // A test may have closed the complaint without completing the item. Then this request completes
    // it.
    if (item.status === complained && complaint?.isOpen === false) return completeItem(state, sale)
  }

  if (!MOVES[side].some(move => move[0] === item.status && move[1] === to)) {
    refuse(
      `Pesanan berstatus ${STATUS_TEXT[item.status]} tidak dapat diubah menjadi ${STATUS_TEXT[to]}`,
    )
  }
  if (to === cancelled && side === 'member') checkKilatIsLate(item)
  if (to === cancelled && reason === '') refuse('Alasan pembatalan wajib diisi')
  if (to === sent && needsCodes(state, item) && item.codes.length === 0) {
    refuse('Masukkan kode voucher sebelum mengirim pesanan')
  }

  if (to === done) completeItem(state, sale)
  else if (to === cancelled) cancelItem(state, sale, reason)
  else moveItem(item, to)

  if (complaint?.isOpen) endComplaint(state, complaint, to === sent ? RESENT : REFUNDED)
  announce(state, sale, otherThan(side))
}

function checkKilatIsLate(item: OrderItem) {
  const deadline =
    kilatDeadlineOf(item) ?? refuse('Hanya pesanan Proses Kilat yang dapat dibatalkan')
  if (deadline > serverTime()) refuse('Batas waktu proses pesanan belum berakhir')
}
