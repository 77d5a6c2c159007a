import {VOUCHER_CATEGORY_ID, rowOf} from '../catalogue/model.ts'
import type {Bill} from '../payment/bills.ts'
import type {State} from '../state.ts'

/** The server's codes for the status of an order item. */
export const STATUS = {
  waiting: '1',
  processing: '2',
  sent: '3',
  done: '4',
  cancelled: '5',
  complained: '6',
} as const

export type Status = (typeof STATUS)[keyof typeof STATUS]

export const STATUS_TEXT: Record<Status, string> = {
  [STATUS.waiting]: 'Menunggu Pembayaran',
  [STATUS.processing]: 'Diproses',
  [STATUS.sent]: 'Dikirim',
  [STATUS.done]: 'Selesai',
  [STATUS.cancelled]: 'Dibatalkan',
  [STATUS.complained]: 'Komplain',
}

/** A buyer or a store. The server calls the buyer "member". */
export type Side = 'member' | 'store'

/** One product of an order, with a status of its own. Its store sees it as a sale. */
export type OrderItem = {
  id: string
  productId: string
  storeId: string
  /** This field and the next three are copied from the product when it is ordered. */
  name: string
  price: number
  isInstant: boolean
  isKilat: boolean
  qty: number
  note: string
  status: Status
  /** Each status that the item has had, oldest first. */
  history: {status: Status; at: string}[]
  /** The voucher codes that the buyer has received. */
  codes: string[]
  /** The codes of an Instant item that is not paid yet. The buyer doesn't see them. */
  reservedCodes: string[]
  cancelReason: string
  isReviewed: boolean
}

/** What an order costs besides its items, and what is taken off. */
export type Charges = {
  serviceFee: number
  adminFee: number
  discount: number
  promoCode?: string
  /** Points that the buyer gets when the order is paid. */
  cashback: number
}

/** One payment of one buyer, for the items of any number of stores. */
export type Order = Charges & {
  code: string
  buyerId: string
  createdAt: string
  items: OrderItem[]
  bill: Bill
  /** Whether the app has reported the payment to its analytics service. */
  isReported: boolean
}

/** An item together with the order that it belongs to. */
export type Sale = {order: Order; item: OrderItem}

/** The number that stands for the order in a review. Members see the order's code instead. */
export const transactionIdOf = (order: Order) => order.code.replace('INV', '9')

/** The second item of INV1021 is 102102. */
export const itemIdAt = (orderCode: string, index: number) =>
  orderCode.replace('INV', '') + String(index + 1).padStart(2, '0')

export function findItem(state: State, itemId: string): Sale | undefined {
  for (const order of state.orders.book) {
    const item = order.items.find(each => each.id === itemId)
    if (item) return {order, item}
  }
  return undefined
}

/** The product of an item, even if its seller has deleted it since. */
export const orderedProduct = ({catalogue}: State, {productId}: Pick<OrderItem, 'productId'>) =>
  catalogue.removedProducts.get(productId) ?? rowOf(catalogue.products, productId)

/** When the item last got this status. Undefined if it never had it. */
export const timeOf = (item: OrderItem, status: Status) =>
  item.history.findLast(step => step.status === status)?.at

const MOST_PRESSING_FIRST = [
  STATUS.waiting,
  STATUS.complained,
  STATUS.processing,
  STATUS.sent,
  STATUS.done,
]

/**
 * An order has the status of its most pressing item. It is only cancelled when all its items are.
 */
export const statusOf = (items: OrderItem[]): Status =>
  MOST_PRESSING_FIRST.find(status => items.some(item => item.status === status)) ?? STATUS.cancelled

export const subtotalOf = (items: readonly {price: number; qty: number}[]) =>
  items.reduce((sum, {price, qty}) => sum + price * qty, 0)

/**
 * Whether the store must enter codes before it can send the item: a voucher that is not Instant.
 */
export const needsCodes = (state: State, item: OrderItem) =>
  !item.isInstant && orderedProduct(state, item).categoryId === VOUCHER_CATEGORY_ID
