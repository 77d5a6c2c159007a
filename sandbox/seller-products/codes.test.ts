/*
 * Follows voucher codes through stocking, withdrawal, sale and the deletion of their variation,
 * and checks that a code can't be sold twice. The first and last tests go through the seller's
 * requests, while the second mostly calls the functions on the state directly. Buyer and seller
 * work on the same sandbox, so one sees what the other did.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import type {Product} from '../catalogue/model.ts'
import {codesInStock} from '../orders/codeStock.ts'
import {audit} from '../testing/audit.ts'
import {callerOf} from '../testing/caller.ts'
import {shopper} from '../testing/shopper.ts'
import {stockCodes, withdrawCode} from './codes.ts'
import {sellersInstantId as productid} from './demoCodes.ts'

type Row = {id: string; voucher_value: string; voucher_status_text: string}

const {pin, token} = demoAccounts.seller
/**
 * The search leaves out codes that the seed gave this variation, so the rows are just those that
 * the first test adds.
 */
const FIRST_PAGE = {pin, variationid: productid, limit: '100', page: '1', search: 'kode-'}

test('a buyer gets the stocked codes, never a withdrawn one, and none is stocked twice', async () => {
  const buyer = shopper()
  const seller = callerOf(buyer.sandbox, token)
  const rows = async () =>
    (await seller.multipart<Row[]>('/store/voucherins/list', FIRST_PAGE)).data
  const withdraw = (row?: Row) =>
    seller.multipart('/store/voucherins/delete', {id: row?.id ?? '', pin})
  const codes = {'value[0]': 'KODE-1', 'value[1]': 'KODE-2', 'value[2]': 'KODE-3'}
  const insert = () =>
    seller.multipart('/store/voucherins/insertmobile', {productid, ...codes, pin})
  const product = buyer.product({id: productid})
  // Empties the stock, so that the buyer can get only the codes added here.
  product.stock = 0

  await insert()
  // Rows come newest first, so the third is KODE-1, the first code added. That leaves KODE-2 as
  // the next to be sold.
  await withdraw((await rows())[2])
  buyer.state.cart.fill(demoAccounts.buyer.id, [{productId: productid}])
  await buyer.payCart('Do Zevi', {pin: demoAccounts.buyer.pin})
  // Adds nothing: KODE-1 was withdrawn, KODE-2 is sold and KODE-3 is still in stock.
  await insert()

  expect(buyer.state.orders.book.at(-1)?.items[0]?.codes).toEqual(['KODE-2'])
  expect((await rows()).map(row => row.voucher_status_text)).toEqual([
    'Tersedia',
    'Terjual',
    'Ditarik',
  ])
  // The second row is KODE-2, which can't be withdrawn any more because it was sold. The stock of
  // 1 below is KODE-3.
  expect((await withdraw((await rows())[1])).status).toBe(false)
  expect(product.stock).toBe(1)
})

test('codes that were withdrawn, or whose variation was deleted, can be sold by another one', async () => {
  const {sandbox, state, product, payCart} = shopper()
  const deleted = product({id: productid})
  // The copy keeps the store id, which matters because known codes are kept by store.
  const other: Product = {...deleted, id: '99999', stock: 0}
  state.catalogue.products.set(other.id, other)
  deleted.stock = 0
  stockCodes(state, deleted, ['RESERVED', 'UNSOLD', 'MISPLACED'])
  withdrawCode(state, deleted, 'MISPLACED')
  state.cart.fill(demoAccounts.buyer.id, [{productId: productid}])
  await payCart('QRIS')
  // The order has taken RESERVED, the first code in stock, so it doesn't count as new, not even
  // for its own variation.
  expect(stockCodes(state, deleted, ['RESERVED'])).toBe(0)

  await callerOf(sandbox, token).get(`/marketplace/product/delete?id=${productid}`)
  stockCodes(state, other, ['RESERVED', 'UNSOLD', 'MISPLACED'])

  // RESERVED stays with the order after the deletion. UNSOLD is free because its variation was
  // removed, and MISPLACED because `withdrawCode` made the store forget it.
  expect(codesInStock(state, other)).toEqual(['UNSOLD', 'MISPLACED'])
  expect(audit(state)).toEqual([])
})

// The buyer sends a PIN that is right for their own account, so that case fails on the ownership
// of the variation and not on the PIN.
test.each([
  ['a wrong PIN', token, '000000'],
  ['no PIN', token, ''],
  ['another member', demoAccounts.buyer.token, demoAccounts.buyer.pin],
])('%s is shown no codes', async (_, caller, typedPin) => {
  const api = callerOf(shopper().sandbox, caller)
  const answer = await api.multipart('/store/voucherins/list', {...FIRST_PAGE, pin: typedPin})
  expect(answer).toMatchObject({status: false, data: null})
})
