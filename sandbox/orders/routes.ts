/*
 * Serves the requests about orders: the buyer's history and details, the timeline, changes of
 * status and reviews. Each handler first finds the signed-in member, then narrows the orders to
 * those the member has part in, and only then reads or changes them. An order of somebody else is
 * refused with the same text as one that doesn't exist.
 */
import {pointsAccount, transfer} from '../balance/ledger.ts'
import {createArea, type Call} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {pageOf} from '../frame/paging.ts'
import {oneOf, readMultipart, readQuery} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {addReview} from '../product/reviews.ts'
import {ordersOf} from './book.ts'
import {orderedProduct, STATUS, statusOf, transactionIdOf, type Side} from './model.ts'
import {requestMove} from './moves.ts'
import {requireSale, sideOf} from './parties.ts'
import {matching} from './search.ts'
import {timelineOf} from './timeline.ts'
import {historyRow, orderRecord, unreviewedRow} from './views.ts'

/**
 * Must differ from the codes in STATUS, which run from '1' to '6'.
 */
const ANY_STATUS = '0'
const NOT_FOUND = 'Pesanan tidak ditemukan'
const POINTS_FOR_A_REVIEW = 25
const SHORTEST_REVIEW = 5

export const orderRoutes = createArea()

orderRoutes.get('/member/transactionriwayat', c => {
  const orders = ownOrders(c)
  const query = readQuery(c, ['page', 'limit', 'search', 'startdate', 'enddate', 'status'])
  const status = oneOf(query, 'status', [ANY_STATUS, ...Object.values(STATUS)])
  // The filters make new arrays, so reverse() doesn't disturb the order of the source. Pages are
  // cut afterwards, from the matching orders only.
  const rows = orders
    .filter(order => status === ANY_STATUS || statusOf(order.items) === status)
    .filter(matching(query))
    .reverse()
  return ok(c, pageOf(rows, query).map(historyRow))
})

orderRoutes.get('/member/transactiondetail', c => {
  const order = ownOrder(c, readQuery(c, ['id']).id)
  return ok(c, [orderRecord(c, order)])
})

// Stores request this list too. They get only the events of their own items.
orderRoutes.get('/member/statuslist', c => {
  const {state} = c.var
  const member = requireMember(c)
  const {id} = readQuery(c, ['id'])
  const order = state.orders.book.find(each => each.code === id) ?? refuse(NOT_FOUND)
  // The buyer keeps all items, a store's owner those of that store, and anyone else none, which is
  // refused below.
  const items = order.items.filter(item => sideOf(state, {order, item}, member.id))
  return items.length > 0 ? ok(c, timelineOf(items)) : refuse(NOT_FOUND)
})

orderRoutes.post('/member/gtmstat', c => {
  ownOrder(c, readMultipart(c, ['id']).id).isReported = true
  return ok(c)
})

// The path fixes the side, which decides whose items can be found and which moves are allowed.
orderRoutes.post('/store/dashboard/updatestat', c => changeStatus(c, 'member'))
orderRoutes.post('/store/dashboard/update', c => changeStatus(c, 'store'))

orderRoutes.get('/member/unreviewtransaction', c => {
  const rows = ownOrders(c).flatMap(order =>
    order.items
      .filter(item => item.status === STATUS.done && !item.isReviewed)
      .map(item => unreviewedRow(c, {order, item})),
  )
  return ok(c, rows)
})

orderRoutes.post('/marketplace/review/add', c => {
  const {state} = c.var
  const {id: memberId, name, photo} = requireMember(c)
  const form = readMultipart(c, ['transactionid', 'productid', 'description', 'rating'])
  const stars = Number(oneOf(form, 'rating', ['1', '2', '3', '4', '5']))
  // The app sends the number from transactionIdOf here: 91021 stands for INV1021.
  const order =
    ownOrders(c).find(each => transactionIdOf(each) === form.transactionid) ?? refuse(NOT_FOUND)
  const item = order.items.find(each => each.productId === form.productid) ?? refuse(NOT_FOUND)
  if (item.status !== STATUS.done) refuse('Hanya pesanan yang selesai yang dapat diulas')
  if (item.isReviewed) refuse('Kamu sudah mengulas produk ini')
  if (form.description.length < SHORTEST_REVIEW)
    refuse(`Ulasan minimal ${SHORTEST_REVIEW} karakter`)

  // Set only after all checks, so a refused review can be sent again. Once set, it prevents a
  // second reward for this item.
  item.isReviewed = true
  // Works even if the seller has removed the product since.
  const product = orderedProduct(state, item)
  addReview(state, product, {stars, text: form.description, author: {name, photo}})
  transfer(state.ledger, {
    from: 'house',
    to: pointsAccount(memberId),
    amount: POINTS_FOR_A_REVIEW,
    kind: 'reward',
    reference: order.code,
  })
  return ok(c, {point_value: POINTS_FOR_A_REVIEW})
})

/**
 * The handlers call this and ownOrder only when a request arrives, so both may be defined below
 * them.
 */
const ownOrders = (c: Call) => ordersOf(c.var.state, requireMember(c).id)

const ownOrder = (c: Call, code: string) =>
  ownOrders(c).find(order => order.code === code) ?? refuse(NOT_FOUND)

function changeStatus(c: Call, side: Side) {
  const {state} = c.var
  const member = requireMember(c)
  const form = readMultipart(c, ['transactionid', 'status'], ['statusreason'])
  const status = oneOf(form, 'status', Object.values(STATUS))
  // Here `transactionid` is the id of one item, such as 102102, not the number of the order that a
  // review uses.
  const sale = requireSale(state, form.transactionid, member.id, side)
  // Any status code passes the form, but requestMove refuses those that this side can't ask for.
  // It also demands a reason for a cancellation, though the form treats it as optional.
  requestMove(state, sale, side, status, form.statusreason)
  return ok(c, null, 'Status pesanan berhasil diubah')
}
