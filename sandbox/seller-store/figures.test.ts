/*
 * Checks the dashboard's sales figures through the seller's request, comparing them before and
 * after an item is completed at a chosen time. It also checks that malformed months are refused.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {createSandbox} from '../createSandbox.ts'
import {orderWithCode} from '../orders/book.ts'
import {completeItem} from '../orders/items.ts'
import {demoOrders} from '../orders/seed/demoOrders.ts'
import {callerOf} from '../testing/caller.ts'

function dashboard() {
  const sandbox = createSandbox()
  const seller = callerOf(sandbox, demoAccounts.seller.token)
  const figures = (month: string) => seller.get(`/store/dashboard/transaction?filterdate=${month}`)
  return {state: sandbox.state, figures}
}

test('a finished sale leaves the new orders, and counts in its own month and in the total', async () => {
  const {state, figures} = dashboard()
  const order = orderWithCode(state, demoOrders.processing)
  const [item] = order.items
  if (!item) throw new Error('The order has no item')
  const before = (await figures('')).data

  // The item is changed in place to a price of 100 and a quantity of 2, so the sale brings in 200.
  // The time is the last second of March, so a slip of one second would move the sale to April.
  completeItem(
    state,
    {order, item: Object.assign(item, {price: 100, qty: 2})},
    '2020-03-31 23:59:59',
  )

  expect((await figures('')).data).toMatchObject({
    pesanan_baru: Number(before.pesanan_baru) - 1,
    pendapatan_all: String(Number(before.pendapatan_all) + 200),
  })
  expect((await figures('2020-03')).data).toMatchObject({
    pendapatan_perbulan_text: '200',
    product_sold_text: '2',
    persentase_sukses: 100,
  })
  // No item ended in April, and without ended items the success rate is 100.
  expect((await figures('2020-04')).data).toMatchObject({
    pendapatan_perbulan_text: '0',
    product_sold_text: '0',
    persentase_sukses: 100,
  })
})

test.each(['2020-3', '03-2020', '2020-13'])('the month "%s" is refused', async month => {
  expect((await dashboard().figures(month)).httpStatus).toBe(400)
})
