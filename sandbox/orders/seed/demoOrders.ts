import {complaintCodeOf} from '../complaints/model.ts'
import {itemIdAt} from '../model.ts'

/** The codes of the demo buyer's orders that show a certain state. Oldest first. */
export const demoOrders = {
  /** Bought from the demo seller, done, and not reviewed. INV1002 is another one. */
  toReview: 'INV1001',
  reviewed: 'INV1003',
  /** Paid, then cancelled by its store and refunded. */
  cancelled: 'INV1016',
  /** Never paid. */
  lapsed: 'INV1017',
  complaintClosed: 'INV1018',
  complaintOpen: 'INV1019',
  /** Of three stores, with a promo: one item sent, one processing, one done. */
  severalItems: 'INV1020',
  sent: 'INV1021',
  /** Sent, with three voucher codes. */
  withCodes: 'INV1022',
  /** The demo seller has not sent it yet. */
  processing: 'INV1023',
  /** A Kilat item that was not sent within its ten minutes, so the buyer may cancel it. */
  kilatLate: 'INV1024',
  waitingByAccount: 'INV1025',
  waitingByLink: 'INV1026',
  waitingByQr: 'INV1027',
  /** A Kilat item with nine of its ten minutes left when the sandbox starts. */
  kilatRunning: 'INV1028',
}

/** Another member's order from the demo seller, with an open complaint. */
export const ORDER_AGAINST_SELLER = 'INV1100'

/** More orders from the demo seller, by other members. */
export const demoSales = {
  sent: 'INV1101',
  /** Waits for two voucher codes. */
  needsCodes: 'INV1102',
  /** A Proses Kilat item with a note, and a plain one. */
  kilat: 'INV1103',
}

/** The `transaction_detail_id` of an order's first item. */
export const firstItemId = (orderCode: string) => itemIdAt(orderCode, 0)

function complaintOver(orderCode: string) {
  const itemId = firstItemId(orderCode)
  return {orderCode, itemId, code: complaintCodeOf(itemId)}
}

export const demoComplaints = {
  /** Its chat has a picture, a video and an answer that the buyer has not read. */
  open: complaintOver(demoOrders.complaintOpen),
  /** An admin took part in it. */
  closed: complaintOver(demoOrders.complaintClosed),
  /** Open, and the demo seller has not read it. */
  againstSeller: complaintOver(ORDER_AGAINST_SELLER),
}
