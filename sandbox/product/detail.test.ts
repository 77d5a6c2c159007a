/*
 * Checks that product ratings agree with the reviews behind them, and that the detail route finds
 * a product and marks it as wished for the right viewer. Each test builds its own state, so their
 * changes don't meet.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {rowOf} from '../catalogue/model.ts'
import {createSandbox} from '../createSandbox.ts'
import {createState} from '../state.ts'
import {callerOf} from '../testing/caller.ts'
import {addReview, averageStars, reviewsOf} from './reviews.ts'

test('the reviews of every product add up to its rating, also after one more', () => {
  const state = createState()
  const products = Array.from(state.catalogue.products.values())
  const wrong = products.filter(one => averageStars(reviewsOf(state, one)) !== one.rating)
  expect(wrong).toEqual([])

  // Takes one product without a rating, so that the two new reviews alone make up the average: (5
  // + 2) / 2 = 3.5. If the seed had no such product, the list would be empty and the last check
  // would fail.
  const unrated = products.filter(product => product.rating === 0).slice(0, 1)
  for (const product of unrated) {
    for (const stars of [5, 2])
      addReview(state, product, {stars, text: '', author: {name: 'Budi', photo: ''}})
  }
  expect(unrated.map(product => product.rating)).toEqual([3.5])
})

test('a product is found by slug or id, and is wished only for the member who keeps it', async () => {
  const sandbox = createSandbox()
  const {id, slug} = rowOf(sandbox.state.catalogue.products, '10001')
  sandbox.state.product.wishlists.set(demoAccounts.buyer.id, [id])
  const find = async (query: string, token?: string) =>
    (await callerOf(sandbox, token).get(`/marketplace/products?${query}`)).data

  // Without a token the viewer is a guest, so the buyer's wishlist must not show.
  expect(await find(`id=&slug=${slug}`)).toMatchObject([{variation_id: id, wishlist_status: 0}])
  expect(await find(`id=${id}&slug=`, demoAccounts.buyer.token)).toMatchObject([
    {variation_id: id, wishlist_status: 1},
  ])
  expect(await find('id=&slug=')).toEqual([])
})
