/*
 * Writes the messages about an order item's status and delivers them. The text comes from the
 * item's current status, the sender is the other side of the sale, and the receiver gets it both
 * as a stored notice and as a push.
 */
import {pushTo, writeNotice} from '../notifications/notify.ts'
import type {State} from '../state.ts'
import {STATUS, type Sale, type Side, type Status} from './model.ts'
import {otherThan, partyOf} from './parties.ts'

const NEWS: Record<Status, string> = {
  [STATUS.waiting]: 'menunggu pembayaran',
  [STATUS.processing]: 'sudah dibayar dan perlu diproses',
  [STATUS.sent]: 'telah dikirim',
  [STATUS.done]: 'telah selesai',
  [STATUS.cancelled]: 'telah dibatalkan',
  [STATUS.complained]: 'dikomplain pembeli',
}

/**
 * Reads the status at the time of the call, so an item must be moved before it is announced. A
 * sent item of INV1021 gives "Pesanan INV1021 telah dikirim."
 */
export const newsOf = ({order, item}: Sale) => `Pesanan ${order.code} ${NEWS[item.status]}.`

/** A notice for one side of a sale. Tapping it opens the order. */
export const noticeFor = (state: State, sale: Sale, side: Side, text = newsOf(sale)) => ({
  kind: side === 'member' ? ('purchase' as const) : ('sale' as const),
  sender: partyOf(state, sale, otherThan(side)).name,
  text,
  target: {type: 'transaction', id: sale.order.code},
})

/** Tells one side the item's new status, by a notice and a push. */
export function announce(state: State, sale: Sale, side: Side) {
  // For the store's side this is the owner of the store. The title of the push names the opposite
  // side.
  const {member} = partyOf(state, sale, side)
  const {code} = sale.order
  const notice = noticeFor(state, sale, side)
  writeNotice(state, member.id, notice)
  pushTo(state, member.id, {
    title: notice.sender,
    body: notice.text,
    data: {
      type: 'update_transaction',
      receiver_type: side,
      transaction_code: code,
      extraData: code,
    },
  })
}
