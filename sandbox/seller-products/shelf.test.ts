/*
 * Checks through the sellers' requests that deleting a variation hides it from buyers while its
 * orders can still read it, and that a store can't touch the goods of another. Each test builds
 * its own sandbox.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {demoGoods} from '../cart/seed.ts'
import {createSandbox} from '../createSandbox.ts'
import {orderedProduct} from '../orders/model.ts'
import {demoOrders} from '../orders/seed/demoOrders.ts'
import {orderWithCode} from '../orders/book.ts'
import {callerOf} from '../testing/caller.ts'

const {buyer, seller} = demoAccounts

test('a deleted variation leaves the shop and the baskets, and its orders go on', async () => {
  const sandbox = createSandbox()
  const {state} = sandbox
  const [item] = orderWithCode(state, demoOrders.processing).items
  if (!item) throw new Error('The order is empty')
  // The basket needs a line with this product beforehand, or its being empty afterwards would
  // prove nothing.
  state.cart.fill(buyer.id, [{productId: item.productId}])

  await callerOf(sandbox, seller.token).get(`/marketplace/product/delete?id=${item.productId}`)

  expect(
    (await callerOf(sandbox).get(`/marketplace/products?id=${item.productId}&slug=`)).data,
  ).toEqual([])
  expect(state.cart.of(buyer.id).lines).toEqual([])
  expect(orderedProduct(state, item).id).toBe(item.productId)
})

test("another store's goods can be neither deleted nor changed", async () => {
  const asSeller = callerOf(createSandbox(), seller.token)
  const {id} = demoGoods.ofClosedStore
  // One request per route that takes a product's id: both go through `ownVariation`, which gives
  // this answer for unknown ids too.
  const answers = [
    await asSeller.get(`/marketplace/product/delete?id=${id}`),
    await asSeller.multipart('/marketplace/product/updatepartial', {id, price: '100'}),
  ]
  for (const {message} of answers) expect(message).toBe('Produk tidak ditemukan')
})
