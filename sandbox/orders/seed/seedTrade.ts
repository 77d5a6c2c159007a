/*
 * Fills a new state with the history of the demo accounts: balances, orders, complaints,
 * withdrawals, notices and older sales. `seedOrder` places and pays each planned order, and
 * `meetFate` takes its items as far as the plan says. The steps in `seedTrade` depend on their
 * order, since complaints need their orders and notices must not cover the older sales.
 */
import {demoAccounts} from '../../account/demoAccounts.ts'
import {balanceAccount, pointsAccount, setBalance} from '../../balance/ledger.ts'
import {seedWithdrawals} from '../../balance/withdrawals/seed.ts'
import {costOf, needsNote} from '../../cart/rules.ts'
import {rowOf} from '../../catalogue/model.ts'
import {minutesAfter, minutesAgo, serverTime} from '../../frame/formats.ts'
import {payBill, voidBill} from '../../payment/bills.ts'
import {methodNamed} from '../../payment/methods.ts'
import type {State} from '../../state.ts'
import {placeOrder} from '../book.ts'
import {cancelItem, completeItem, moveItem} from '../items.ts'
import {STATUS, type Sale, type Side} from '../model.ts'
import {noticeFor} from '../notices.ts'
import {sideOf} from '../parties.ts'
import {PAST_SALES} from './pastSales.ts'
import {PLANS, type Fate, type Plan} from './plans.ts'
import {seedComplaints} from './seedComplaints.ts'

const {buyer, seller} = demoAccounts
/**
 * Applies to each member: the notices at index 0 and 1 stay unread, and later ones are read.
 */
const UNREAD_NOTICES = 2

/** Creates the past trade of the demo accounts, with the functions that real requests use. */
export function seedTrade(state: State) {
  // Earlier than the first order in `PLANS`, which is 36 days old.
  const longAgo = minutesAgo(40 * 24 * 60)
  setBalance(state.ledger, balanceAccount(buyer.id), 1_250_000, longAgo)
  setBalance(state.ledger, pointsAccount(buyer.id), 3_400, longAgo)
  setBalance(state.ledger, balanceAccount(seller.id), 630_000, longAgo)
  setBalance(state.ledger, pointsAccount(seller.id), 900, longAgo)

  for (const plan of PLANS) seedOrder(state, plan)
  seedComplaints(state)
  seedWithdrawals(state)
  // The last argument is the id of the newest notice, and older ones count up from it: 3, 4, 5 for
  // the buyer. This runs before `seedPastSales`, or each of those sales would give the seller a
  // notice too.
  seedNotices(state, buyer.id, 'member', 3)
  seedNotices(state, seller.id, 'store', 32)
  seedPastSales(state)
  // The steps above write to the ledger one subject after another, and not by time.
  state.ledger.sort((one, other) => oldestFirst(one.at, other.at))
  // Otherwise the stores would soon send the seeded orders.
  state.otherSide.forget()
}

/**
 * Adds old orders. The products' seeded stock and sales figures already include them, so the
 * figures are put back after each order.
 */
function seedPastSales(state: State) {
  for (const plan of PAST_SALES) {
    const products = plan.items.map(([id]) => rowOf(state.catalogue.products, id))
    // Copies the two numbers, since `seedOrder` changes the product rows themselves.
    const before = products.map(({stock, sold}) => ({stock, sold}))
    seedOrder(state, plan)
    products.forEach((product, index) => Object.assign(product, before[index]))
  }
  // The old sales were added behind newer orders, and readers of the book count on oldest first.
  state.orders.book.sort((one, other) => oldestFirst(one.createdAt, other.createdAt))
}

/**
 * The times are texts that sort by time. A later `one` gives 1, an earlier one -1, and equal times
 * 0, which keeps their present order.
 */
const oldestFirst = (one: string, other: string) => Number(one > other) - Number(one < other)

function seedOrder(state: State, plan: Plan) {
  const method = methodNamed(plan.method)
  const purchases = plan.items.map(([productId, , qty = 1]) => {
    const product = rowOf(state.catalogue.products, productId)
    return {product, qty, note: needsNote(product) ? 'BudiGG, ID 70012345' : ''}
  })
  const {serviceFee, adminFee, cashback} = costOf(purchases, method)
  // A plan's promo comes last in the charges, so its discount replaces the 0. Without a `buyerId`
  // the order belongs to the demo buyer.
  const order = placeOrder(state, {
    code: plan.code,
    buyerId: plan.buyerId ?? buyer.id,
    purchases,
    method,
    charges: {serviceFee, adminFee, cashback, discount: 0, ...plan.promo},
    at: minutesAgo(plan.ageInMinutes),
  })
  const {bill} = order
  const fates = plan.items.map(([, fate]) => fate)

  // An unpaid order stays open until its bill expires, and is then voided as of that moment.
  if (!fates.includes('waiting')) {
    payBill(state, bill, minutesAfter(order.createdAt, 1))
    // `orderRecord` passes this on, so that the app does not report a seeded payment to its
    // analytics.
    order.isReported = true
    order.items.forEach((item, index) => meetFate(state, {order, item}, fates[index]))
  } else if (bill.expiresAt <= serverTime()) voidBill(bill, bill.expiresAt)
}

/**
 * The fates build on each other: sent at minute 15, done at minute 40, and then perhaps reviewed.
 * Processing needs no step, because the payment has already brought the item there.
 */
function meetFate(state: State, sale: Sale, fate?: Fate) {
  const {order, item} = sale
  const after = (minutes: number) => minutesAfter(order.createdAt, minutes)
  if (fate === 'processing') return
  if (fate === 'cancelled') return cancelItem(state, sale, 'Stok sedang kosong', after(25))
  // The payment may have sent the item already, and then it is not moved again.
  if (item.status !== STATUS.sent) moveItem(item, STATUS.sent, after(15))
  if (fate !== 'sent') completeItem(state, sale, after(40))
  item.isReviewed = fate === 'reviewed'
}

/** One notice for each finished or cancelled order with a single item. Newest first. */
function seedNotices(state: State, memberId: string, side: Side, firstId: number) {
  const ended = state.orders.book
    .flatMap(order => (order.items.length === 1 ? order.items.map(item => ({order, item})) : []))
    .filter(({item}) => item.status === STATUS.done || item.status === STATUS.cancelled)
    .filter(sale => sideOf(state, sale, memberId) === side)
  // `ended` is a new array, so reversing it leaves the book alone. The id and the date follow the
  // spread and replace any that `noticeFor` sets.
  const notices = ended.reverse().map((sale, index) => ({
    ...noticeFor(state, sale, side),
    id: String(firstId + index),
    created: sale.item.history.at(-1)?.at ?? sale.order.createdAt,
    isRead: index >= UNREAD_NOTICES,
  }))
  state.notifications.of(memberId).notifications.push(...notices)
}
