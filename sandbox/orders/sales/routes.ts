/*
 * Serves the seller's side of trade: a paged list of sold items, the details of one order, and the
 * delivery of voucher codes. The two GET routes read the order book through `ownItems`, which
 * limits them to the store's own paid items, while the POST route finds its item with
 * `requireSale`. The records themselves are built in `views.ts`.
 */
import {createArea, type Call} from '../../frame/area.ts'
import {ok, refuse} from '../../frame/envelope.ts'
import {openForm} from '../../frame/lists.ts'
import {readCount, pageOf} from '../../frame/paging.ts'
import {oneOf, readQuery} from '../../frame/read.ts'
import {requireMember} from '../../frame/session.ts'
import {storeOf} from '../../seller-store/ownership.ts'
import {deliverCodes, holderOf, knownCodesOf} from '../codeStock.ts'
import {needsCodes, STATUS, timeOf, type Order} from '../model.ts'
import {requireSale} from '../parties.ts'
import {matching} from '../search.ts'
import {saleRow, storeOrderRecord} from './views.ts'

/**
 * `ownItems` hides unpaid items, so waiting is not a status that a store can ask for.
 */
const PAID_STATUSES = Object.values(STATUS).filter(status => status !== STATUS.waiting)

export const salesRoutes = createArea()

salesRoutes.get('/store/dashboard/transactionlist', c => {
  const {state} = c.var
  const ownItemsOf = ownItems(c)
  const query = readQuery(c, ['page', 'limit'], ['status', 'search', 'startdate', 'enddate'])
  const {status} = query
  if (status !== undefined) oneOf({status}, 'status', PAID_STATUSES)
  // `filter` makes a new array, so `reverse` does not turn the shared book around. An order with
  // two items of this store gives two rows.
  const sales = state.orders.book
    .filter(matching(query))
    .reverse()
    .flatMap(order => ownItemsOf(order).map(item => ({order, item})))
    .filter(({item}) => !status || item.status === status)
  // Counted after all filters: 3 sales with a limit of 2 give 2 pages. The count travels on each
  // row, so an empty page carries none.
  const total_page = Math.ceil(sales.length / readCount(query, 'limit'))
  const rows = pageOf(sales, query).map(sale => ({...saleRow(state, sale), total_page}))
  return ok(c, rows)
})

salesRoutes.get('/member/transactiondetailstore', c => {
  const ownItemsOf = ownItems(c)
  const {id} = readQuery(c, ['id'])
  const order = c.var.state.orders.book.find(each => each.code === id)
  const items = order ? ownItemsOf(order) : []
  // An unknown code and another store's order get the same answer.
  if (!order || items.length === 0) return refuse('Pesanan tidak ditemukan')
  return ok(c, [storeOrderRecord(c, order, items)])
})

// Only stores the codes. The app marks the item as sent with a second request.
salesRoutes.post('/store/voucher/add', c => {
  const {state} = c.var
  const member = requireMember(c)
  const form = openForm(c)
  const itemId = form.text('transactionid')
  // Trimmed before the checks, so "A" and "A " count as the same code and a blank one as missing.
  const codes = form.texts('code').map(code => code.trim())
  form.finish()
  const {item} = requireSale(state, itemId, member.id, 'store')

  if (item.status !== STATUS.processing) refuse('Pesanan ini tidak sedang diproses')
  if (!needsCodes(state, item)) refuse('Pesanan ini tidak memerlukan kode voucher')
  // Delivery leaves the status at processing, so the stored codes are what stops a second
  // delivery.
  if (item.codes.length > 0) refuse('Kode voucher pesanan ini sudah dikirim')
  if (codes.length !== item.qty || codes.includes('')) {
    refuse(`Masukkan ${item.qty} kode voucher`)
  }
  if (new Set(codes).size < codes.length) refuse('Kode voucher tidak boleh sama')
  const known = knownCodesOf(state, item.storeId)
  // A code that is new to the store passes, and so does one that it still has in stock. A known
  // code without a holder has gone to another order.
  const used = codes.find(code => known.has(code) && !holderOf(state, item.storeId, code))
  if (used) refuse(`Kode voucher ${used} sudah terjual atau dipesan`)
  deliverCodes(state, item, codes)
  return ok(c, null, 'Kode voucher berhasil dikirim')
})

/** A store sees only its own items of an order, and only once they are paid. */
function ownItems(c: Call) {
  // A member without a store has no id to match, so the list is empty and not an error.
  const store = storeOf(c.var.state, requireMember(c))
  return (order: Order) =>
    order.items.filter(item => item.storeId === store?.id && timeOf(item, STATUS.processing))
}
