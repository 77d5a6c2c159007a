import {pointsAccount, storeAccount, transfer, type LedgerLine} from '../balance/ledger.ts'
import type {Product} from '../catalogue/model.ts'
import {serverTime} from '../frame/formats.ts'
import {openBill} from '../payment/bills.ts'
import type {Method} from '../payment/methods.ts'
import type {State} from '../state.ts'
import {codesInStock} from './codeStock.ts'
import {STATUS, subtotalOf, type Charges, type Order, type OrderItem, type Status} from './model.ts'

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

/**
 * Writes an order that waits for its bill, and sets its goods aside. The caller has checked that
 * they can be sold; a balance that is too low is refused here, before anything has changed.
 */
export function placeOrder(state: State, details: NewOrder): Order {
  const {code, buyerId, purchases, method, phone, charges = NO_CHARGES, at = serverTime()} = details
  const bill = openBill(state, {
    code,
    payerId: buyerId,
    method,
    phone,
    total: priceOf(purchases) + charges.serviceFee + charges.adminFee - charges.discount,
    to: 'held',
    kind: 'purchase',
    onPaid(paidAt) {
      settleCharges(state, order, paidAt)
      for (const goods of reserved) goods.release(paidAt)
    },
    onVoid() {
      for (const goods of reserved) goods.putBack()
    },
  })
  const reserved = purchases.map(purchase => reserve(state, purchase, at))
  const items = reserved.map(({item}) => item)
  const order: Order = {...charges, code, buyerId, createdAt: at, items, bill}
  state.orders.book.push(order)
  return order
}

/** The buyer has the goods, so the store gets its money. */
export function completeItem(state: State, order: Order, item: OrderItem, at = serverTime()) {
  const to = storeAccount(item.storeId)
  const amount = subtotalOf([item])
  transfer(state.ledger, {from: 'held', to, amount, kind: 'sale', reference: order.code}, at)
  moveItem(item, STATUS.done, at)
}

export function moveItem(item: OrderItem, status: Status, at = serverTime()) {
  item.status = status
  item.history.push({status, at})
}

/** Takes the goods out of stock. Codes stay out of the item until it is paid for. */
function reserve(state: State, {product, qty, note}: Purchase, at: string) {
  const {id: productId, storeId, name, price, isInstant, isKilat} = product
  const codes = isInstant ? codesInStock(state, product).splice(0, qty) : []
  product.stock -= qty

  const item: OrderItem = {
    id: String(++state.orders.lastItemId),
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
    isReviewed: false,
  }

  return {
    item,
    release(paidAt: string) {
      product.sold += qty
      moveItem(item, STATUS.processing, paidAt)
      if (!isInstant) return
      item.codes = codes
      moveItem(item, STATUS.sent, paidAt)
    },
    putBack() {
      if (isInstant) codesInStock(state, product).unshift(...codes)
      product.stock += qty
      moveItem(item, STATUS.cancelled)
    },
  }
}

/** Leaves exactly the price of the items held for their stores. */
function settleCharges(state: State, order: Order, at: string) {
  const lines: Omit<LedgerLine, 'at' | 'reference'>[] = [
    {from: 'house', to: 'held', amount: order.discount, kind: 'promo'},
    {from: 'held', to: 'house', amount: order.serviceFee + order.adminFee, kind: 'fee'},
    {from: 'house', to: pointsAccount(order.buyerId), amount: order.cashback, kind: 'cashback'},
  ]
  for (const line of lines) transfer(state.ledger, {...line, reference: order.code}, at)
}
