/*
 * Gives the demo accounts their opening balances and up to two finished orders. Each order is
 * placed, paid, sent and completed in turn, with times counted from its own start. The balances
 * are dated a week back, before the first order.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {balanceAccount, pointsAccount, setBalance} from '../balance/ledger.ts'
import {rowOf} from '../catalogue/model.ts'
import {products} from '../catalogue/seed/products.ts'
import {minutesAgo} from '../frame/formats.ts'
import {payBill} from '../payment/bills.ts'
import {methodNamed} from '../payment/methods.ts'
import type {State} from '../state.ts'
import {completeItem, moveItem, placeOrder} from './book.ts'
import {STATUS} from './model.ts'

const {buyer, seller} = demoAccounts
const DAY_IN_MINUTES = 24 * 60

/**
 * Takes at most two products with ample stock and at least one sale. Each becomes one order below.
 */
const boughtFromDemoStore = products
  .filter(
    ({storeId, stock, sold, isInstant}) => storeId === '1' && stock > 20 && sold && !isInstant,
  )
  .slice(0, 2)

/** The demo accounts' past. It goes through the order book and the ledger like any other trade. */
export function seedTrade(state: State) {
  const lastWeek = minutesAgo(7 * DAY_IN_MINUTES)
  setBalance(state.ledger, balanceAccount(buyer.id), 1_250_000, lastWeek)
  setBalance(state.ledger, pointsAccount(buyer.id), 3_400, lastWeek)
  setBalance(state.ledger, balanceAccount(seller.id), 480_000, lastWeek)
  setBalance(state.ledger, pointsAccount(seller.id), 900, lastWeek)

  boughtFromDemoStore.forEach(({id}, index) => {
    // Counts minutes from the order's start. INV1001 starts 3 days ago, at 4,320 minutes, so
    // `after(15)` is 4,305 minutes ago. INV1002 starts 2 days ago.
    const after = (minutes: number) => minutesAgo((3 - index) * DAY_IN_MINUTES - minutes)
    const product = rowOf(state.catalogue.products, id)
    const order = placeOrder(state, {
      code: `INV${1001 + index}`,
      buyerId: buyer.id,
      purchases: [{product, qty: 1, note: 'BudiGG, ID 70012345'}],
      method: methodNamed('QRIS'),
      at: after(0),
    })
    payBill(state, order.bill, after(2))
    for (const item of order.items) {
      moveItem(item, STATUS.sent, after(15))
      completeItem(state, order, item, after(40))
    }
  })
}
