/*
 * Describes the seeded orders as plain data: what was bought, by whom, how long ago, and how far
 * each item has come. `plan` and `byOwner` build the entries from the products in `goods`, and
 * `seedTrade.ts` then places each order and plays out its fates. The order of `PLANS` matters,
 * since the notices are made from the book before it is sorted by time.
 */
import {storeOwners} from '../../catalogue/seed/stores.ts'
import {cycle} from '../../catalogue/random.ts'
import {demoOrders, demoSales, ORDER_AGAINST_SELLER} from './demoOrders.ts'
import {goods} from './goods.ts'

/** How far a seeded item has come. */
export type Fate = 'waiting' | 'processing' | 'sent' | 'done' | 'reviewed' | 'cancelled'

/**
 * One bill covers all items, so a single 'waiting' leaves the whole order unpaid, whatever fates
 * the other items have.
 */
export type Plan = {
  code: string
  ageInMinutes: number
  /**
   * A name that `methodNamed` is given, and not an id.
   */
  method: string
  /**
   * The quantity is 1 if left out.
   */
  items: [productId: string, fate: Fate, qty?: number][]
  /**
   * Spread over the order's charges, where its discount replaces the default of 0.
   */
  promo?: {promoCode: string; discount: number}
  /** The demo buyer, if undefined. */
  buyerId?: string
}

/**
 * In minutes, like `ageInMinutes`.
 */
export const HOUR = 60
export const DAY = 24 * HOUR
export const USUAL_METHODS = ['QRIS', 'Bank Samudra', 'OVO', 'Dompetku', 'Bank Cendana']

/**
 * Each item is an argument of its own, so an order with several items just passes more arrays.
 */
export const plan = (
  code: string,
  ageInMinutes: number,
  method: string,
  ...items: Plan['items']
): Plan => ({code, ageInMinutes, method, items})

/**
 * Returns a copy for another buyer and leaves the given plan as it was. `cycle` starts again after
 * the last owner, so a large index still finds one.
 */
export const byOwner = (index: number, order: Plan): Plan => ({
  ...order,
  buyerId: cycle(storeOwners, index).id,
})

/**
 * The number passed to these functions picks a product. The old orders take `plain` from 0 to 12
 * and `PLANS` goes on from 13, so a new order should take the next free number to show another
 * product while there are enough.
 */
const {ofDemoStore, voucherOfDemoStore, kilatOfDemoStore, plain, kilat, instant} = goods

/** INV1003 to INV1015, which give the history its second page. */
const finishedLongAgo = Array.from({length: 13}, (_, index) =>
  plan(`INV${1003 + index}`, (32 - 2 * index) * DAY + 37 * index, cycle(USUAL_METHODS, index), [
    plain(index),
    'reviewed',
  ]),
)

/**
 * Oldest first. Only the cancelled order was paid from the demo buyer's balance, and its refund
 * returned the money. So the balance is still the one that `seedTrade` sets.
 */
export const PLANS: Plan[] = [
  plan(demoOrders.toReview, 36 * DAY, 'QRIS', [ofDemoStore(0), 'done']),
  plan('INV1002', 34 * DAY, 'QRIS', [ofDemoStore(1), 'done']),
  ...finishedLongAgo,
  plan(demoOrders.cancelled, 6 * DAY, 'Do Zevi', [plain(13), 'cancelled']),
  plan(demoOrders.lapsed, 5 * DAY, 'Bank Cendana', [plain(14), 'waiting']),
  plan(demoOrders.complaintClosed, 3 * DAY, 'OVO', [plain(15), 'sent']),
  plan(demoOrders.complaintOpen, 27 * HOUR, 'QRIS', [plain(16), 'sent']),
  byOwner(3, plan(ORDER_AGAINST_SELLER, 22 * HOUR, 'Dompetku', [ofDemoStore(3), 'sent'])),
  {
    ...plan(
      demoOrders.severalItems,
      20 * HOUR,
      'Bank Samudra',
      [plain(17), 'sent', 2],
      [plain(18), 'processing'],
      [plain(19), 'reviewed'],
    ),
    promo: {promoCode: 'LEBARAN', discount: 15_000},
  },
  plan(demoOrders.sent, 9 * HOUR, 'OVO', [plain(20), 'sent']),
  byOwner(4, plan(demoSales.sent, 7 * HOUR, 'Bank Cendana', [ofDemoStore(4), 'sent'])),
  plan(demoOrders.withCodes, 5 * HOUR, 'QRIS', [instant(0), 'sent', 3]),
  plan(demoOrders.processing, 2 * HOUR, 'Dompetku', [ofDemoStore(2), 'processing']),
  byOwner(5, plan(demoSales.needsCodes, HOUR, 'QRIS', [voucherOfDemoStore(0), 'processing', 2])),
  plan(demoOrders.kilatLate, 45, 'QRIS', [kilat(0), 'processing']),
  plan(demoOrders.waitingByAccount, 30, 'Bank Samudra', [plain(21), 'waiting']),
  plan(demoOrders.waitingByLink, 20, 'Dompetku', [plain(22), 'waiting']),
  plan(demoOrders.waitingByQr, 10, 'QRIS', [plain(23), 'waiting']),
  byOwner(
    6,
    plan(
      demoSales.kilat,
      3,
      'OVO',
      [kilatOfDemoStore(0), 'processing'],
      [ofDemoStore(5), 'processing', 3],
    ),
  ),
  plan(demoOrders.kilatRunning, 2, 'OVO', [kilat(1), 'processing']),
]
