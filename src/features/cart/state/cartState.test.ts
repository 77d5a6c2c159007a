/*
 * Tests how the cart's state follows the server's answers. The first tests read raw records
 * through the shapes, then check the rules' results and the cells that `receiveCart` and
 * `dropPaidLines` write. The last group signs in a member and runs `addToCartTask` against the
 * sandbox, where `fail` replaces, holds or cuts answers and `requestsTo` shows what was posted.
 */
import {waitFor} from '@testing-library/react-native'

import {
  MP_CART_ADD,
  MP_CART_LIST,
  MP_CART_LIST_NEW,
  STORE_COUNTER_NOTIFICATION,
} from '@/core/api/endpoints'
import {list} from '@/core/api/shape'
import {readCell, writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {aCounterNotification} from '@/shared/notifications/counters'
import {aFeatureFee} from '@/shared/payment/paymentState'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../../../sandbox/cart/seed.ts'
import {loadCart} from '../editing/useCartLoad'
import {addToCartTask} from './addToCart'
import {aCartLists, aCheckAll} from './cells'
import {LEGACY_CART, REVAMPED_CART} from './designs'
import {dropPaidLines, receiveCart} from './receiveCart'
import {generateProductId, linesOf, SubTotalCounting} from './rules'
import {cartStoreShape, splitCartShape} from './types'

const sandbox = setUpSandbox()

const stores = (...sent: object[]) => list(cartStoreShape).read(sent) ?? []
const open = {store_status: '1', check_all: 1, store_total: 15000}

// In the first row the negative total counts as 0 and the closed store's 15000 is left out, so
// 15000 remains. A `check_all` of '1' as text does not count as ticked. Without an open store, all
// counts as ticked.
test.each([
  [[open, {...open, check_all: 0, store_total: -5}, {...open, store_status: '0'}], 15000, false],
  [[open, {...open, store_total: '2000'}], 17000, true],
  [[{...open, check_all: '1'}], 15000, false],
  [[{...open, store_status: '0', check_all: 0}], 0, true],
])('the subtotal of %j is %d, all ticked: %s', (sent, subTotal, allChecked) => {
  expect(SubTotalCounting(stores(...sent))).toEqual({subTotal, allChecked})
})

test('a promo is checked against the ticked lines of stores with a total', () => {
  const line = (id: number, checked = '1') => ({id, product_variation_id: id, checked})
  const cart = stores(
    {...open, products: [line(1), line(2, '0'), line(3)]},
    {...open, store_total: 0, products: [line(4)]},
  )
  expect(generateProductId(cart)).toBe('1-3')
})

test.each([
  ['load', undefined, false],
  ['load', {status: false, errorStatus: 500, data: []}, false],
  ['load', {status: false, data: []}, true],
  ['load', {status: false}, false],
  ['delete', undefined, false],
  ['delete', {status: true, data: []}, false],
  ['deleteAll', {status: false, data: []}, false],
  ['deleteAll', {status: true, data: []}, true],
  ['deleteAll', {status: true}, true],
  ['update', {status: true, data: []}, false],
  ['update', {status: true, data: splitCartShape.read({ready_stock: []})}, false],
])('a %s answered with %j empties the cart: %s', (occasion, answer, empties) => {
  // The cart needs a known line here: a load without `data` would otherwise be accepted as an
  // empty cart.
  writeCell(aCartLists, stores({...open, products: [{id: 1}]}))
  expect(receiveCart(writeCell, LEGACY_CART, occasion as 'load', answer)).toBe(empties)
  expect(readCell(aCartLists)).toHaveLength(empties ? 0 : 1)
  // A rejected answer leaves the cell at its initial true. An accepted empty cart makes it false,
  // because the legacy design asks for at least one open store.
  expect(readCell(aCheckAll)).toBe(!empties)
})

test('the service fee is kept as numbers, and goes with the last ticked line', () => {
  const receive = (...checked: string[]) => {
    const products = checked.map(tick => ({id: 1, checked: tick}))
    const ready_stock = products.length > 0 ? [{...open, products}] : []
    const data = splitCartShape.read({ready_stock, layanan_fee: [{layanan_fee: '2000'}]})
    receiveCart(writeCell, REVAMPED_CART, 'load', {status: true, data})
    return readCell(aFeatureFee)
  }

  expect(receive('0', '1')).toEqual({featureFee: 2000, featureStreakFee: 0})
  dropPaidLines(writeCell)
  // Both lines have the id 1, yet the unticked one stays, because paid lines are matched as
  // objects and not by id.
  expect([linesOf(readCell(aCartLists)).length, readCell(aFeatureFee)]).toEqual([1, null])
  expect([receive('0'), receive()]).toEqual([null, null])
  // The last cart received was empty, which the revamped design counts as all ticked, unlike the
  // legacy one.
  expect(readCell(aCheckAll)).toBe(true)
})

describe('adding a product', () => {
  beforeEach(() => void signInAs('buyer'))
  const add = (storeId: string) =>
    runTask(addToCartTask, {id: demoGoods.plain.id, qty: '3', storeId})

  test.each([
    [9, 'new'],
    [10, '4'],
  ])(
    'goes out with %d stores in the cart, and waits for no badge: the store "%s"',
    async (count, storeId) => {
      listStores(count)
      // The held request would keep `add` from resolving if the task waited for the counters.
      const badges = sandbox.fail({path: STORE_COUNTER_NOTIFICATION, hold: true})
      expect(await add(storeId)).toEqual({status: true})
      expect(sandbox.requestsTo(MP_CART_ADD)[0]?.body).toEqual({id: demoGoods.plain.id, qty: '3'})
      badges.release()
      await waitFor(() => expect(readCell(aCounterNotification)).not.toBeNull())
    },
  )

  test.each([[[]], [null], [undefined]])(
    'works on an empty cart, which may come as a no with %j',
    async data => {
      // Both lists get this answer, because `loadCart` requests the revamped one here and
      // `addToCartTask` the legacy one.
      const body = {status: false, data}
      sandbox.fail({path: MP_CART_LIST, body})
      sandbox.fail({path: MP_CART_LIST_NEW, status: 201, body})
      expect(await loadCart(REVAMPED_CART)).toBe(true)
      expect(await add('1')).toEqual({status: true})
    },
  )

  test('whose answer is lost is found in the cart, and a second press adds no second piece', async () => {
    const {lines} = sandbox.state.cart.fill(demoAccounts.buyer.id, [])
    sandbox.fail({path: MP_CART_ADD, afterWork: true, cut: true, times: 1})
    expect(await add('1')).toEqual({status: true})

    // Without a connection the outcome stays unknown until the next press has looked into the cart.
    const lost = sandbox.fail({path: MP_CART_ADD, afterWork: true, hold: true, cut: true})
    const adding = add('1')
    await waitFor(() => expect(sandbox.requestsTo(MP_CART_ADD)).toHaveLength(2))
    // This is set only after the post has gone out, since the task's first reading of the cart
    // must succeed. The cut then hits the second reading, which leaves the outcome unknown.
    sandbox.fail({path: MP_CART_LIST, cut: true, times: 1})
    lost.release()
    const unknown = {status: false, message: expect.stringMatching('cek keranjangmu')}
    expect(await adding).toEqual(unknown)
    // The cart holds 6 pieces, more than the 3 recorded before the lost addition, so this press
    // posts nothing and the quantity stays 6.
    expect(await add('1')).toEqual({status: true})
    expect(lines).toMatchObject([{qty: 6}])

    // The product is not in the cart, but a slow server may still add it.
    sandbox.fail({path: MP_CART_ADD, cut: true})
    // Now the cart can be read, but it holds no more than before the post, which doesn't prove
    // that the addition failed.
    expect(await add('1')).toEqual(unknown)
  })

  test('is refused for an eleventh store, and when the cart cannot be loaded', async () => {
    listStores(10)
    expect(await add('new')).toEqual({status: false, message: 'Produk anda telah melebihi 10 toko'})
    sandbox.fail({path: MP_CART_LIST, status: 500})
    // Store '4' is among the ten and would have room, so this refusal comes from the failed list
    // alone.
    expect(await add('4')).toEqual({status: false})
    expect(sandbox.requestsTo(MP_CART_ADD)).toEqual([])
  })

  function listStores(count: number) {
    // Stores with an even id are closed, which shows that closed stores count towards the limit of
    // ten.
    const data = Array.from({length: count}, (_, id) => ({store_id: id, store_status: id % 2}))
    sandbox.fail({path: MP_CART_LIST, body: {status: true, data}})
  }
})
