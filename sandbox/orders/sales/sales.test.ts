/*
 * Sends requests to the sales routes as the demo seller and the demo buyer, and checks the answers
 * and the state they leave. The code tests all use the first item of one seeded order, which has
 * two pieces and no codes yet. Codes can be delivered once, so each test calls `trade()` for
 * itself.
 */
import {demoAccounts} from '../../account/demoAccounts.ts'
import {stockCodes} from '../../seller-products/codes.ts'
import {audit} from '../../testing/audit.ts'
import {shopper} from '../../testing/shopper.ts'
import {trade} from '../../testing/trade.ts'
import {orderedProduct} from '../model.ts'
import {demoOrders, demoSales, firstItemId} from '../seed/demoOrders.ts'

const LIST = '/store/dashboard/transactionlist'
const DELIVER = '/store/voucher/add'
const transactionid = firstItemId(demoSales.needsCodes)
const bothCodes = {transactionid, 'code[0]': 'A', 'code[1]': 'B'}

test('a store lists its own items by status, newest first, and sees no other order', async () => {
  const {seller, buyer} = trade()
  // Four items are processing. The two of INV1103 are the newest and fill page 1, which leaves
  // these two for page 2.
  expect((await seller.get(`${LIST}?page=2&limit=2&status=2`)).data).toMatchObject([
    {id_pesanan: demoSales.needsCodes, total_page: 2},
    {id_pesanan: demoOrders.processing},
  ])
  expect((await buyer.get(`${LIST}?page=1&limit=10`)).data).toEqual([])
  const foreign = await seller.get(`/member/transactiondetailstore?id=${demoOrders.withCodes}`)
  expect(foreign.status).toBe(false)
})

test('codes are taken once, from their store, one for each piece', async () => {
  const {seller, buyer, sale} = trade()
  expect((await buyer.multipart(DELIVER, bothCodes)).status).toBe(false)
  expect((await seller.multipart(DELIVER, {transactionid, 'code[0]': 'A'})).status).toBe(false)
  // The same single code under index 1 leaves index 0 out, and that answers HTTP 400.
  expect((await seller.multipart(DELIVER, {transactionid, 'code[1]': 'A'})).httpStatus).toBe(400)
  expect((await seller.multipart(DELIVER, bothCodes)).status).toBe(true)
  // The changed first code shows that a second delivery overwrites nothing: A and B stay.
  expect((await seller.multipart(DELIVER, {...bothCodes, 'code[0]': 'C'})).status).toBe(false)
  expect(sale(transactionid).item).toMatchObject({codes: ['A', 'B'], status: '2'})
})

test('a code that the store sends itself leaves its stock, and is sent only once', async () => {
  const {sandbox, state, buyer, seller, sale} = trade()
  const product = orderedProduct(state, sale(transactionid).item)
  // With the stock at 0 first, the figure checked at the end comes from the three codes alone.
  Object.assign(product, {isInstant: true, stock: 0})
  stockCodes(state, product, ['SOLD', 'A', 'LEFT'])
  state.cart.fill(buyer.id, [{productId: product.id}])
  await shopper('buyer', sandbox).payCart('Do Zevi', {pin: demoAccounts.buyer.pin})
  const deliver = async (one: string, other: string) =>
    (await seller.multipart(DELIVER, {transactionid, 'code[0]': one, 'code[1]': other})).status

  // A refused request must take nothing, or A would be gone before the third call.
  expect(await deliver('A', 'A ')).toBe(false)
  expect(await deliver('A', 'SOLD')).toBe(false)
  expect(await deliver('A', 'B')).toBe(true)

  // The purchase took SOLD and the delivery took A, so LEFT remains. B was never in stock and does
  // not change the figure.
  expect(product.stock).toBe(1)
  // Neither code can be stocked again, although B came to the store only through the delivery.
  expect(stockCodes(state, product, ['A', 'B'])).toBe(0)
  expect(audit(state)).toEqual([])
})

test('a voucher is not sent before its codes', async () => {
  const {seller} = trade()
  // The same request fails first and succeeds once the codes are stored, so the codes make the
  // difference.
  const send = () => seller.multipart('/store/dashboard/update', {transactionid, status: '3'})
  expect((await send()).status).toBe(false)
  await seller.multipart(DELIVER, bothCodes)
  expect((await send()).status).toBe(true)
})
