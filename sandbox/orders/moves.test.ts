/*
 * Tests what happens to paid items: the status changes that each role may request, those that
 * happen by themselves, and the review at the end. Each test starts from a new trade(), changes
 * its state directly where needed, sends requests as one of the roles and then checks items,
 * accounts and stock. Times are moved into the past instead of waited for.
 */
import {balanceAccount, pointsAccount, setBalance, storeAccount} from '../balance/ledger.ts'
import {demoGoods} from '../cart/seed.ts'
import {rowOf} from '../catalogue/model.ts'
import {minutesAgo} from '../frame/formats.ts'
import {payBill} from '../payment/bills.ts'
import {methodNamed} from '../payment/methods.ts'
import {reviewsOf} from '../product/reviews.ts'
import {stockCodes} from '../seller-products/codes.ts'
import {audit} from '../testing/audit.ts'
import {trade} from '../testing/trade.ts'
import {nextOrderCode, placeOrder} from './book.ts'
import {orderedProduct, STATUS, subtotalOf, type Status} from './model.ts'
import {demoComplaints, demoOrders, firstItemId} from './seed/demoOrders.ts'

type Trade = ReturnType<typeof trade>
const {sent, done, cancelled} = STATUS
/**
 * The path decides for which side a request is made: 'updatestat' for the buyer, 'update' for the
 * store. The newcomer uses the buyer's path without having bought the item.
 */
const PATHS = {buyer: 'updatestat', newcomer: 'updatestat', seller: 'update'}

/**
 * Moves only the first item of the order. The reason is sent just with a cancellation, which
 * requestMove refuses when the reason is empty.
 */
const move = (shop: Trade, role: keyof typeof PATHS, code: string, status: Status) =>
  shop[role].multipart(`/store/dashboard/${PATHS[role]}`, {
    transactionid: firstItemId(code),
    status,
    ...(status === cancelled && {statusreason: 'Tidak jadi'}),
  })

// The last column tells whether the request succeeds. The two Kilat orders differ in whether the
// deadline has passed, and the newcomer fails in requireSale, before the rules for moves are
// looked at.
test.each([
  ['buyer', done, demoOrders.sent, true],
  ['buyer', cancelled, demoOrders.kilatLate, true],
  ['buyer', cancelled, demoOrders.kilatRunning, false],
  ['buyer', cancelled, demoOrders.processing, false],
  ['buyer', cancelled, demoOrders.withCodes, false],
  ['buyer', cancelled, demoOrders.cancelled, false],
  ['buyer', sent, demoOrders.processing, false],
  ['buyer', done, demoOrders.processing, false],
  ['buyer', done, demoOrders.waitingByQr, false],
  ['buyer', done, demoOrders.complaintOpen, false],
  ['newcomer', done, demoOrders.sent, false],
  ['seller', sent, demoOrders.processing, true],
  ['seller', cancelled, demoOrders.processing, true],
  ['seller', cancelled, demoComplaints.againstSeller.orderCode, true],
  ['seller', done, demoComplaints.againstSeller.orderCode, false],
  ['seller', cancelled, demoOrders.toReview, false],
  ['seller', sent, demoOrders.kilatLate, false],
] as const)('the %s asks for status %s of %s: %s', async (role, status, code, isAllowed) => {
  const shop = trade()
  const {item} = shop.sale(firstItemId(code))
  // Read before the request, because `item` is the live object in the state. A refused move must
  // leave this status as it was.
  const expected = isAllowed ? status : item.status

  // A refusal also answers with HTTP 200. Only `status` in the body tells the two apart.
  expect(await move(shop, role, code, status)).toMatchObject({httpStatus: 200, status: isAllowed})

  expect(item.status).toBe(expected)
  expect(audit(shop.state)).toEqual([])
})

test('a store is paid once, however often the buyer confirms', async () => {
  const shop = trade()
  const {item} = shop.sale(firstItemId(demoOrders.withCodes))
  const change = shop.watch(storeAccount(item.storeId))

  await move(shop, 'buyer', demoOrders.withCodes, done)
  // The item is already done, so requestMove returns early: the request succeeds but transfers
  // nothing. The one payment is for a quantity of 3.
  await move(shop, 'buyer', demoOrders.withCodes, done)

  expect(change()).toEqual([3 * item.price])
})

/**
 * Places and pays an order without any request. `discount` is an amount for the whole order, not a
 * percentage.
 */
function buy({state, buyer}: Trade, productIds: string[], method = 'QRIS', discount = 0) {
  const order = placeOrder(state, {
    code: nextOrderCode(state),
    buyerId: buyer.id,
    purchases: productIds.map(id => ({
      product: rowOf(state.catalogue.products, id),
      qty: 1,
      note: '',
    })),
    method: methodNamed(method),
    charges: {serviceFee: 1_000, adminFee: 0, cashback: 0, discount},
  })
  payBill(state, order.bill)
  return order
}

test.each([
  ['QRIS', balanceAccount],
  ['Di Vevir', pointsAccount],
])(
  'a cancelled item paid by %s is refunded less its share of the promo',
  async (method, account) => {
    const shop = trade()
    setBalance(shop.state.ledger, pointsAccount(shop.buyer.id), 500_000)
    const {kilat, plain} = demoGoods
    // The discount is a tenth of the subtotal, so a tenth of each item's price is its promo share.
    // With a price of 50,000, the buyer would get back 45,000 and the house 5,000. The Kilat
    // product must come first, since move() takes the first item.
    const order = buy(shop, [kilat.id, plain.id], method, (kilat.price + plain.price) / 10)
    // Kilat items may be cancelled by the buyer from 10 minutes after payment, so 11 minutes is
    // just late enough.
    for (const step of order.items[0]?.history ?? []) step.at = minutesAgo(11)
    // Watching starts after the purchase, so that only the refund is counted. The service fee of
    // 1,000 must not show up in it.
    const change = shop.watch(account(shop.buyer.id), 'house')

    await move(shop, 'buyer', order.code, cancelled)

    expect(change()).toEqual([kilat.price - kilat.price / 10, kilat.price / 10])
    expect(shop.state.catalogue.products.get(kilat.id)).toEqual(kilat)
    expect(audit(shop.state)).toEqual([])
  },
)

test('a cancelled order adds nothing to the codes of a product that has become Instant', async () => {
  const shop = trade()
  const product = orderedProduct(shop.state, shop.sale(firstItemId(demoOrders.processing)).item)
  // The item keeps the isInstant that was copied when it was ordered. It now differs from the
  // product's, so returnToStock must not add the item's quantity.
  Object.assign(product, {isInstant: true, stock: 0})
  stockCodes(shop.state, product, ['A'])

  await move(shop, 'seller', demoOrders.processing, cancelled)

  // Only the code 'A' counts. Adding the cancelled quantity as well would give more than 1.
  expect(product.stock).toBe(1)
  expect(audit(shop.state)).toEqual([])
})

test.each([
  [demoOrders.sent, '4', 'store'],
  [demoOrders.processing, '5', 'buyer'],
])('%s, left alone for days, ends as %s and the %s has the money', async (code, status, owner) => {
  const shop = trade()
  const {item} = shop.sale(firstItemId(code))
  // Four days exceed both limits: three days for a sent item and two for one being processed.
  for (const step of item.history) step.at = minutesAgo(4 * 24 * 60)
  const account = owner === 'store' ? storeAccount(item.storeId) : balanceAccount(shop.buyer.id)
  const change = shop.watch(account)

  // This request must come before change(): overdue items are only dealt with when a request
  // arrives.
  expect(await shop.history({search: code})).toMatchObject([{status_code: status}])
  expect(change()).toEqual([subtotalOf([item])])
})

test('another store sends a paid item by itself; the demo seller is only told', async () => {
  const shop = trade()
  const {productId: ofDemoStore} = shop.sale(firstItemId(demoOrders.processing)).item
  const {productId: ofOtherStore} = shop.sale(firstItemId(demoOrders.sent)).item
  const {code, items} = buy(shop, [ofOtherStore, ofDemoStore])

  // The other store sends its item after a delay. hurry() brings that forward, so the test need
  // not wait.
  shop.sandbox.otherSide.hurry()

  expect(items.map(item => item.status)).toEqual([sent, STATUS.processing])
  const data = {type: 'update_transaction', transaction_code: code}
  expect(shop.buyer.pushes).toMatchObject([{data: {...data, receiver_type: 'member'}}])
  expect(shop.seller.pushes).toMatchObject([{data: {...data, receiver_type: 'store'}}])
  expect(await shop.buyer.counters()).toMatchObject({counter_videdevo_buyer: 3})
})

test('a finished item is reviewed once, which shows on the product and earns points', async () => {
  const {state, buyer, detail, sale, watch} = trade()
  const productOf = (code: string) => sale(firstItemId(code)).item.productId
  const review = async (code: string) =>
    buyer.multipart('/marketplace/review/add', {
      transactionid: (await detail(code))?.id_transaksi ?? '',
      productid: productOf(code),
      description: 'Cepat sekali',
      rating: '4',
    })
  const change = watch(pointsAccount(buyer.id))

  // An item that is sent but not done can't be reviewed yet. This refusal and the one for the
  // second review must earn nothing, so three requests add up to 25 points.
  expect(await review(demoOrders.sent)).toMatchObject({status: false})
  expect(await review(demoOrders.toReview)).toMatchObject({data: {point_value: 25}})
  expect(await review(demoOrders.toReview)).toMatchObject({status: false})

  expect(change()).toEqual([25])
  const [newest] = reviewsOf(state, rowOf(state.catalogue.products, productOf(demoOrders.toReview)))
  expect(newest).toMatchObject({stars: 4, text: 'Cepat sekali', author: {name: 'Budi Santoso'}})
})
