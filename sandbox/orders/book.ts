import {pointsAccount, transfer, type LedgerLine} from '../balance/ledger.ts'
import type {Product} from '../catalogue/model.ts'
import {serverTime} from '../frame/formats.ts'
import {openBill} from '../payment/bills.ts'
import type {Method} from '../payment/methods.ts'
import type {State} from '../state.ts'
import {codesInStock} from './codeStock.ts'
import {moveItem, returnToStock} from './items.ts'
import {itemIdAt, STATUS, subtotalOf, type Charges, type Order, type OrderItem} from './model.ts'
import {passToStore} from './playedStore.ts'

export type Purchase = {product: Product; qty: number; note: string}

type NewOrder = {
  code: string
  buyerId: string
  purchases: Purchase[]
  method: Method
  phone?: string
  charges?: Charges
  at?: string
}

const NO_CHARGES: Charges = {serviceFee: 0, adminFee: 0, discount: 0, cashback: 0}

export const nextOrderCode = (state: State) => `INV${++state.orders.lastOrderNumber}`

export const priceOf = (purchases: Purchase[]) =>
  subtotalOf(purchases.map(({product, qty}) => ({price: product.price, qty})))

export const ordersOf = (state: State, buyerId: string) =>
  state.orders.book.filter(order => order.buyerId === buyerId)

export function orderWithCode(state: State, code: string) {
  const order = state.orders.book.find(each => each.code === code)
  if (!order) throw new Error(`No order has the code "${code}"`)
  return order
}

/**
 * Adds an order that waits to be paid, and takes its goods out of stock. The caller has checked
 * that they can be sold. If the buyer's own money is too low, this refuses and nothing has changed.
 */
export function placeOrder(state: State, details: NewOrder): Order {
  const {code, buyerId, purchases, method, phone, charges = NO_CHARGES, at = serverTime()} = details
  const bill = openBill(state, {
    code,
    at,
    payerId: buyerId,
    method,
    phone,
    total: priceOf(purchases) + charges.serviceFee + charges.adminFee - charges.discount,
    to: 'held',
    kind: 'purchase',
    onPaid(paidAt) {
      settleCharges(state, order, paidAt)
      for (const goods of reserved) goods.release(paidAt)
      for (const item of items) passToStore(state, {order, item})
    },
    onVoid(voidAt) {
      for (const goods of reserved) goods.putBack(voidAt)
    },
  })
  const reserved = purchases.map((purchase, index) =>
    reserve(state, itemIdAt(code, index), purchase, at),
  )
  const items = reserved.map(({item}) => item)
  const order: Order = {...charges, code, buyerId, createdAt: at, items, bill, isReported: false}
  state.orders.book.push(order)
  return order
}

/** Takes the goods, and their voucher codes if they are Instant, out of stock. */
function reserve(state: State, id: string, {product, qty, note}: Purchase, at: string) {
  const {id: productId, storeId, name, price, isInstant, isKilat} = product
  const reservedCodes = isInstant ? codesInStock(state, product).splice(0, qty) : []
  product.stock -= qty

  const item: OrderItem = {
    id,
    productId,
    storeId,
    name,
    price,
    isInstant,
    isKilat,
    qty,
    note,
    status: STATUS.waiting,
    history: [{status: STATUS.waiting, at}],
    codes: [],
    reservedCodes,
    cancelReason: '',
    isReviewed: false,
  }

  return {
    item,
    release(paidAt: string) {
      product.sold += qty
      moveItem(item, STATUS.processing, paidAt)
      if (!isInstant) return
      item.codes = item.reservedCodes
      item.reservedCodes = []
      moveItem(item, STATUS.sent, paidAt)
    },
    putBack(voidAt: string) {
      returnToStock(state, item)
      item.cancelReason = 'Pembayaran tidak diselesaikan'
      moveItem(item, STATUS.cancelled, voidAt)
    },
  }
}

/**
 * Takes a paid order's fees, and pays its promo and its cashback. After that, the account "held"
 * has exactly the price of the items, which goes to their stores later.
 */
function settleCharges(state: State, order: Order, at: string) {
  const lines: Omit<LedgerLine, 'at' | 'reference'>[] = [
    {from: 'house', to: 'held', amount: order.discount, kind: 'promo'},
    {from: 'held', to: 'house', amount: order.serviceFee + order.adminFee, kind: 'fee'},
    {from: 'house', to: pointsAccount(order.buyerId), amount: order.cashback, kind: 'cashback'},
  ]
  for (const line of lines) transfer(state.ledger, {...line, reference: order.code}, at)
}
