/*
 * Tests what the app reads about orders: the filtered history, the details, the timeline and who
 * may see them. Some tests first change a bill in the state, then check that the next request
 * shows the result.
 */
import {flipDate, minutesAgo} from '../frame/formats.ts'
import {payBill} from '../payment/bills.ts'
import {trade} from '../testing/trade.ts'
import {orderWithCode} from './book.ts'
import {demoOrders} from './seed/demoOrders.ts'

const codesOf = (rows: {id_pesanan: string}[]) => rows.map(row => row.id_pesanan)

// Rows come newest first, and a page past the end is empty rather than an error. The search
// ignores case and the space in front. With 26 rows to a page, the second page holds just the two
// oldest orders.
test.each([
  [{status: '1'}, [demoOrders.waitingByQr, demoOrders.waitingByLink, demoOrders.waitingByAccount]],
  [{status: '3'}, [demoOrders.withCodes, demoOrders.sent]],
  [{status: '5'}, [demoOrders.lapsed, demoOrders.cancelled]],
  [{status: '6'}, [demoOrders.complaintOpen]],
  [{status: '2', search: ' inv1020'}, [demoOrders.severalItems]],
  [{page: '2', limit: '26'}, ['INV1002', 'INV1001']],
  [{page: '3'}, []],
])('the history for %j', async (filter, codes) => {
  expect(codesOf(await trade().history(filter))).toEqual(codes)
})

test('a range of dates includes both its ends', async () => {
  const {state, history} = trade()
  const dayOf = (code: string) => flipDate(orderWithCode(state, code).createdAt.slice(0, 10))

  const rows = await history({startdate: dayOf('INV1001'), enddate: dayOf('INV1003')})

  expect(codesOf(rows)).toEqual(['INV1003', 'INV1002', 'INV1001'])
})

test('a lapsed bill cancels its order and frees its goods when only a list is asked for', async () => {
  const {state, history} = trade()
  // `bill` and `items` are live objects of the state, so setting expiresAt below is enough to make
  // the bill lapse.
  const {bill, items} = orderWithCode(state, demoOrders.waitingByQr)
  const stock = () => state.catalogue.products.get(items[0]?.productId ?? '')?.stock ?? NaN
  const before = stock()
  bill.expiresAt = minutesAgo(1)

  // The request itself voids the bill, so the stock must be read after it. `stock` is a function
  // to get the new value.
  expect(codesOf(await history({status: '5'}))).toContain(demoOrders.waitingByQr)
  expect(stock()).toBe(before + 1)
})

test('a payment is to be reported until the app says that it has been', async () => {
  const {state, buyer, detail} = trade()
  const id = demoOrders.waitingByLink
  expect(await detail(id)).toMatchObject({status_code: '1', link_type: 'deeplink'})

  payBill(state, orderWithCode(state, id).bill)
  // Reading the details doesn't mark the payment as reported. Only the gtmstat request below does.
  expect(await detail(id)).toMatchObject({status_code: '2', gtm: 0})

  await buyer.multipart('/member/gtmstat', {id})
  expect(await detail(id)).toMatchObject({gtm: 1})
})

test('the timeline tells once what befell the whole order, and else names the item', async () => {
  const path = `/member/statuslist?id=${demoOrders.severalItems}`
  const {data} = await trade().buyer.get<{description: string}[]>(path)

  // Whatever follows a colon is replaced by "item", so the names of products don't matter. Lines
  // about the whole order have no colon and stay as they are.
  expect(data.map(({description}) => description.replace(/: .+/, ': item'))).toEqual([
    'Pesanan Dibuat',
    'Pembayaran Diterima',
    'Pesanan Dikirim: item',
    'Pesanan Dikirim: item',
    'Pesanan Selesai: item',
  ])
})

// Only the buyer may read the details. A store may read the timeline too, but only if the order
// has an item of its own.
test.each([
  ['transactiondetail', 'newcomer', demoOrders.withCodes, false],
  ['statuslist', 'seller', demoOrders.sent, false],
  ['statuslist', 'seller', demoOrders.processing, true],
] as const)('%s for the %s, of %s: %s', async (path, role, code, status) => {
  expect(await trade()[role].get(`/member/${path}?id=${code}`)).toMatchObject({status})
})

test("every seeded notice of a purchase leads to one of the buyer's orders", async () => {
  const {state, buyer, history} = trade()
  const {notifications} = state.notifications.of(buyer.id)
  const targets = notifications.filter(({kind}) => kind === 'purchase').map(({target}) => target.id)

  // Without this line the next one would also pass for an empty list of targets.
  expect(targets).toContain('INV1018')
  expect(codesOf(await history({limit: '50'}))).toEqual(expect.arrayContaining(targets))
})
