import {minutesAfter, serverTime} from '../frame/formats.ts'
import {voidBill} from '../payment/bills.ts'
import type {State} from '../state.ts'
import {cancelItem, completeItem} from './items.ts'
import {STATUS, timeOf, type OrderItem, type Status} from './model.ts'
import {announce} from './notices.ts'

const KILAT_MINUTES = 10
const DAY_IN_MINUTES = 24 * 60

/** How long a store has to send, and a buyer to confirm or complain. */
const MINUTES_ALLOWED: Partial<Record<Status, number>> = {
  [STATUS.processing]: 2 * DAY_IN_MINUTES,
  [STATUS.sent]: 3 * DAY_IN_MINUTES,
}

/** When the item is cancelled or completed automatically, unless its status changes before. */
export function deadlineOf(item: OrderItem) {
  const minutes = MINUTES_ALLOWED[item.status]
  const since = timeOf(item, item.status)
  return minutes && since ? minutesAfter(since, minutes) : undefined
}

/** From this time on, the buyer may cancel a paid Kilat item that has not been sent. */
export function kilatDeadlineOf(item: OrderItem) {
  const paidAt = timeOf(item, STATUS.processing)
  return item.isKilat && paidAt ? minutesAfter(paidAt, KILAT_MINUTES) : undefined
}

/** Does everything that has fallen due. Called before each request, so no timers are needed. */
export function meetDeadlines(state: State) {
  const now = serverTime()
  for (const bill of state.bills) {
    if (bill.expiresAt <= now) voidBill(bill, bill.expiresAt)
  }
  for (const order of state.orders.book) {
    for (const item of order.items) {
      const due = deadlineOf(item)
      if (!due || due > now) continue
      const sale = {order, item}
      if (item.status === STATUS.sent) completeItem(state, sale, due)
      else cancelItem(state, sale, 'Penjual tidak memproses pesanan tepat waktu', due)
      announce(state, sale, 'member')
      announce(state, sale, 'store')
    }
  }
}
