/*
 * Checks what a newly read cart does to an applied promo and a begun checkout. Each test first
 * goes through `checkOut`, then changes the sandbox's data behind the app's back, and lets the app
 * find out by a reread or by its next edit. The promo should survive as long as the ticked lines
 * are the same purchase, and the snackbar should tell of its end unless those lines are all gone.
 */
import {MP_CART_LIST_NEW, MP_CART_UPDATE} from '@/core/api/endpoints'
import {aSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../../../sandbox/cart/seed.ts'
import {sHasCheckout} from '../checkout/state'
import {applyPromo, sCoupon} from '../promo/state'
import {requestCheckoutTask} from '../state/beginCheckout'
import {aCartListNoItem, aCartLists} from '../state/cells'
import {LEGACY_CART, REVAMPED_CART, type CartDesign} from '../state/designs'
import {linesOf} from '../state/rules'
import {setNote, tickLine} from './cartEdits'
import {cartWriter} from './cartWriter'
import {rereadInTurn} from './rereadCart'
import {loadCart} from './useCartLoad'

const sandbox = setUpSandbox()
const {instant, kilat, plain} = demoGoods

const lines = () => sandbox.state.cart.of(demoAccounts.buyer.id).lines
/**
 * Changes the first stored line in place, as another device would. The app's cells keep the old
 * values until the cart is read again.
 */
const changeLine = (change: object) => Object.assign(lines()[0] ?? {}, change)
/**
 * Starts from the product as seeded, not as last changed, so `changeProduct({})` undoes an earlier
 * change.
 */
const changeProduct = (change: object, product = instant) =>
  sandbox.state.catalogue.products.set(product.id, {...product, ...change})
const closeStore = (id: string) => {
  const store = sandbox.state.catalogue.stores.get(id)
  if (store) sandbox.state.catalogue.stores.set(id, {...store, isOpen: false})
}

/**
 * `lasts` tells whether the promo and the checkout outlive the change. The ticked lines are two
 * pieces of `instant` and one line of `plain`, so a stock of 1 no longer covers the first, while
 * losing the unticked `kilat` line, which `pop` removes, doesn't matter.
 */
const CHANGES: [what: string, lasts: boolean, change: () => void][] = [
  ['somebody else bought a piece', true, () => changeProduct({stock: instant.stock - 1})],
  ['an unticked line was deleted', true, () => lines().pop()],
  ['the store of an unticked line has closed', true, () => closeStore(kilat.storeId)],
  ['its lines came in another order', true, () => lines().reverse()],
  ['the stock no longer covers it', false, () => changeProduct({stock: 1})],
  ['its store has closed', false, () => closeStore(instant.storeId)],
  ['its price rose', false, () => changeProduct({price: instant.price + 1})],
  ['another device changed its note', false, () => changeLine({note: 'Lain'})],
  ['another device ticked one more', false, () => lines().forEach(line => (line.isChecked = true))],
]

/**
 * The order of the lines matters to the tests: the two ticked ones come first and the unticked one
 * last.
 */
async function checkOut(design: CartDesign) {
  signInAs('buyer')
  sandbox.state.cart.fill(demoAccounts.buyer.id, [
    {productId: instant.id, qty: 2},
    {productId: plain.id, note: 'Akun lama'},
    {productId: kilat.id, isChecked: false},
  ])
  await loadCart(design)
  await applyPromo('HEMAT20')
  expect(await runTask(requestCheckoutTask, design)).toBe(true)
}

describe.each([
  ['legacy', LEGACY_CART],
  ['revamped', REVAMPED_CART],
])('in the %s cart', (_name, design) => {
  test.each(CHANGES)('after %s, promo and checkout last: %s', async (_what, lasts, change) => {
    await checkOut(design)
    change()
    await rereadInTurn(design)
    // Waits for any work that the reread has left in the queue, so that the cells have settled
    // before they are compared.
    await cartWriter.flush()
    expect([readCell(sCoupon) > 0, readCell(sHasCheckout)]).toEqual([lasts, lasts])
    expect(readCell(aSnackbar)?.text).toEqual(
      lasts ? undefined : expect.stringContaining('Promo HEMAT20 telah dilepas'),
    )
  })
})

test('a promo that was used on the web goes without a word', async () => {
  await checkOut(LEGACY_CART)
  // Removes both ticked lines and leaves the unticked one. None of the ids noted before the reread
  // is found, so the promo is dropped instead of ended with a message.
  lines().splice(0, 2)
  await rereadInTurn(LEGACY_CART)
  expect([readCell(sCoupon), readCell(aSnackbar)]).toEqual([0, null])
})

test('a refusal that finds the cart changed ends the promo, and both are told', async () => {
  await checkOut(LEGACY_CART)
  // The stored quantity goes from 2 to 3, so the reread that follows the refused note finds
  // another purchase. The refusal is shown before the promo ends, hence the order of the two texts
  // below.
  changeLine({qty: 3})
  sandbox.fail({path: MP_CART_UPDATE, body: {status: false, message: 'Catatan ditolak'}})
  setNote(LEGACY_CART, lines()[0]?.id ?? '', 'Halo')
  expect(await cartWriter.flush()).toBe(false)
  expect(readCell(sCoupon)).toBe(0)
  expect(readCell(aSnackbar)?.text).toMatch(/^Catatan ditolak\nPromo HEMAT20 telah dilepas/)
})

test('a line that sells out, or is back in stock, moves at the next edit, and the promo ends once', async () => {
  await checkOut(REVAMPED_CART)
  // The ids are noted while all three lines can be bought, because the lines move between the
  // cells later.
  const [first = '', second = '', third = ''] = lines().map(({id}) => id)
  const ids = (cell: typeof aCartLists) => linesOf(readCell(cell)).map(({id}) => id)

  changeProduct({stock: 0})
  tickLine(REVAMPED_CART, first, false)
  expect(await cartWriter.flush()).toBe(true)
  expect([ids(aCartLists).length, ids(aCartListNoItem)]).toEqual([2, [first]])
  expect(readCell(sCoupon)).toBe(0)
  // Both `tickLine` and the handling of the answer may ask for the promo's end. The message must
  // name it exactly once; no message at all would fail here too.
  expect(readCell(aSnackbar)?.text.match(/HEMAT20/g)).toHaveLength(1)

  // One line is back in stock while another sells out, so the number of lines stays the same.
  changeProduct({})
  changeProduct({stock: 0}, kilat)
  setNote(REVAMPED_CART, second, 'Akun baru')
  expect(await cartWriter.flush()).toBe(true)
  expect([ids(aCartLists).length, ids(aCartListNoItem)]).toEqual([2, [third]])

  changeProduct({}, kilat)
  setNote(REVAMPED_CART, second, 'Akun lain')
  expect(await cartWriter.flush()).toBe(true)
  expect([ids(aCartLists).length, ids(aCartListNoItem)]).toEqual([3, []])
  // The 4 readings match the load in `checkOut` plus one for each of the three edits.
  expect(sandbox.requestsTo(MP_CART_LIST_NEW)).toHaveLength(4)
})
