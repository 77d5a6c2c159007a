import type {Bill} from '../payment/bills.ts'

/** The server's status codes. */
export const STATUS = {
  waiting: '1',
  processing: '2',
  sent: '3',
  done: '4',
  cancelled: '5',
  complained: '6',
} as const

export type Status = (typeof STATUS)[keyof typeof STATUS]

/** One product of an order. Its store sees it as a sale, and it moves on its own. */
export type OrderItem = {
  id: string
  productId: string
  storeId: string
  /** These four are as they were when it was ordered. */
  name: string
  price: number
  isInstant: boolean
  isKilat: boolean
  qty: number
  note: string
  status: Status
  /** Each status that it has had, oldest first. */
  history: {status: Status; at: string}[]
  /** The voucher codes that it has delivered. */
  codes: string[]
  isReviewed: boolean
}

/** What an order costs besides its items, and what is taken off. */
export type Charges = {
  serviceFee: number
  adminFee: number
  discount: number
  promoCode?: string
  /** Points that the buyer gets once it is paid. */
  cashback: number
}

/** One payment of one buyer, for the items of any number of stores. */
export type Order = Charges & {
  code: string
  buyerId: string
  createdAt: string
  items: OrderItem[]
  bill: Bill
}

export const subtotalOf = (items: readonly {price: number; qty: number}[]) =>
  items.reduce((sum, {price, qty}) => sum + price * qty, 0)
