/*
 * Checks what happens between an edit of the cart and the server's answer: edits show at once,
 * gather in `cartWriter`, go out in turn, and are kept or put back by what the server turns out to
 * hold. The tests start from two loaded lines and look at both ends, at the cart as shown and at
 * the request bodies that the sandbox received. `sandbox.fail` holds, cuts or replaces an answer,
 * so that a test can act while a request is under way; `flush` then waits for the writer.
 */
import {waitFor} from '@testing-library/react-native'

import {apiClient} from '@/core/api/clients'
import {
  MP_CART_CHECKOUT,
  MP_CART_DELETE,
  MP_CART_UPDATE,
  MP_CART_VOUCHER,
} from '@/core/api/endpoints'
import {GENERAL_FAILURE} from '@/core/api/envelope'
import {send} from '@/core/api/send'
import {aSnackbar} from '@/core/snackbar'
import {readCell, resetMemberCells} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../../../sandbox/cart/seed.ts'
import {applyPromo, sCoupon} from '../promo/state'
import {requestCheckoutTask} from '../state/beginCheckout'
import {LEGACY_CART, REVAMPED_CART} from '../state/designs'
import {linesOf} from '../state/rules'
import {setNote, setQuantity, tickAll, tickLine, tickStore} from './cartEdits'
import {cartWriter} from './cartWriter'
import {deleteLine} from './deleteLines'
import {sShownCart, sShownCheckAll} from './shownCart'
import type {RowEdit} from './rowWriter'
import {loadCart} from './useCartLoad'

const sandbox = setUpSandbox()
/**
 * The short delays leave room for several edits to gather, yet run out well within the time that
 * `waitFor` allows.
 */
const QUICK_CART = {...LEGACY_CART, delaysMs: {quantity: 20, note: 10, tick: 0, tickAll: 0}}

let first = ''
let second = ''

beforeEach(async () => {
  // The ids come from the filled cart, so they are read back for each test. The second line is
  // given no quantity or note, and goes out below with quantity 1 and an empty note.
  const {lines} = sandbox.state.cart.fill(signInAs('buyer').id, [
    {productId: demoGoods.plain.id, qty: 5, note: 'Akun lama'},
    {productId: demoGoods.instant.id},
  ])
  ;[first = '', second = ''] = lines.map(line => line.id)
  await loadCart(LEGACY_CART)
  await cartWriter.flush()
})

/**
 * Reads the cart as the screen shows it, with edits that the server has not received yet.
 */
const shown = (id: string) => linesOf(readCell(sShownCart)).find(line => line.id === id)
const updates = () => sandbox.requestsTo(MP_CART_UPDATE).map(request => request.body)
const checkouts = () => sandbox.requestsTo(MP_CART_CHECKOUT).map(request => request.body.data)

/** When this request is answered, the server has received everything that was sent before it. */
const laterRequest = () => send(apiClient, {path: '/later', form: {}})

test('quick changes of a row show at once and go out as one, beside those of another', async () => {
  setQuantity(QUICK_CART, second, 2)
  setQuantity(QUICK_CART, first, 6)
  setNote(QUICK_CART, first, 'Akun baru')
  setQuantity(QUICK_CART, first, 7)
  expect(shown(first)).toMatchObject({product_qty: 7, notes: 'Akun baru'})
  expect(updates()).toEqual([])

  await waitFor(() => expect(readCell(cartWriter.sIsBusy)).toBe(false))
  // The three edits of `first` end in one request with the last quantity, 7, and the note. The 6
  // is never sent.
  expect(updates()).toEqual([
    {id: second, qty: '2', note: ''},
    {id: first, qty: '7', note: 'Akun baru'},
  ])
})

test('a change waits for the answer before it, and does not undo what that one saved', async () => {
  const slow = sandbox.fail({path: MP_CART_UPDATE, hold: true})
  setNote(QUICK_CART, first, 'Akun baru')
  await waitFor(() => expect(updates()).toHaveLength(1))
  tickLine(QUICK_CART, first, false)
  // Without this wait the next check could pass merely because a second update had not arrived
  // yet.
  await laterRequest()
  expect(updates()).toHaveLength(1)

  slow.release()
  await cartWriter.flush()
  // The tick was made while the note was still unanswered. Its request must carry the new note,
  // since sending `Akun lama` would undo what the first one saved.
  expect(updates()[1]).toEqual({id: first, qty: '5', note: 'Akun baru', check_status: '0'})
})

test.each([
  [{body: {status: false, message: 'Stok habis'}}, 'Stok habis'],
  [{cut: true}, 'Gagal mengganti quantity atau catatan.'],
  [{body: {status: true, data: []}}, 'Gagal mengganti quantity atau catatan.'],
])('a change that fails (%j) is put back, and stops the checkout', async (fault, message) => {
  // The faults are a refusal with its own message, a cut answer, and a yes with an empty list for
  // a cart. The refusal's message is shown as it is; the other two get the general text for a
  // failed edit.
  sandbox.fail({path: MP_CART_UPDATE, ...fault})
  setQuantity(LEGACY_CART, first, 1)
  setNote(LEGACY_CART, first, 'Akun baru')

  expect(await runTask(requestCheckoutTask, LEGACY_CART)).toBe(false)
  expect(shown(first)).toMatchObject({product_qty: 5, notes: 'Akun lama'})
  expect(readCell(aSnackbar)?.text).toBe(message)
  // The buyer asked for 1 and the row is back at 5, so a checkout now would be for another
  // quantity than the one asked for.
  expect(checkouts()).toEqual([])
})

test.each([{cut: true}, {body: {status: true, message: 'Berhasil', data: null}}])(
  'changes that were made show so, and as no failure, after the answer %j',
  async answer => {
    // `afterWork` lets the sandbox make the change before the answer goes wrong. The app cannot
    // tell this from the answer and has to find out from the cart.
    const unanswered = {afterWork: true, ...answer}
    sandbox.fail({path: MP_CART_UPDATE, ...unanswered})
    sandbox.fail({path: MP_CART_DELETE, ...unanswered})
    setQuantity(LEGACY_CART, first, 6)
    setNote(LEGACY_CART, first, 'Akun baru')
    tickStore(LEGACY_CART, demoGoods.plain.storeId, false)

    expect(await deleteLine(LEGACY_CART, second)).toBe(true)
    expect(shown(first)).toMatchObject({product_qty: 6, notes: 'Akun baru', checked: '0'})
    expect([shown(second), readCell(aSnackbar)]).toEqual([undefined, null])
  },
)

test('a yes with an empty cart deletes a line only if the cart says so too', async () => {
  // There is no `afterWork` here, so the line stays in the server's cart although the answer says
  // yes. Trusting the status alone would hide a line that still exists.
  sandbox.fail({path: MP_CART_DELETE, body: {status: true, data: []}})
  expect(await deleteLine(LEGACY_CART, second)).toBe(false)
  expect([shown(first)?.id, shown(second)?.id]).toEqual([first, second])
  expect(readCell(aSnackbar)?.text).toBe(GENERAL_FAILURE)
})

// Each case gives the edit, what the server's line holds when the answer is lost, and whether the
// edit counts as saved. An escaped `&amp;` is still the same note, but `Akun lama` is not `Akun
// lama!`. A field that the edit did not touch, such as the tick in the last case, has no say.
test.each<[what: string, edit: RowEdit, now: object, isSaved: boolean]>([
  [
    'a note that the server keeps in its own way',
    {note: 'Budi & Ani'},
    {note: 'Budi &amp; Ani'},
    true,
  ],
  ['a note in whose place another phone wrote its own', {note: 'ID 1'}, {note: 'ID 2'}, false],
  ['a note of signs, with those of another phone in its place', {note: '★★'}, {note: '꧁꧂'}, false],
  [
    'a note that differs in its signs alone, and was not saved',
    {note: 'Akun lama!'},
    {note: 'Akun lama'},
    false,
  ],
  ['a quantity whose line was unticked elsewhere', {qty: 6}, {qty: 6, isChecked: false}, true],
])('after a lost answer, %s (%j, then %j) is saved: %s', async (_what, edit, now, isSaved) => {
  const answer = sandbox.fail({path: MP_CART_UPDATE, hold: true, cut: true})
  if (edit.note !== undefined) setNote(LEGACY_CART, first, edit.note)
  if (edit.qty !== undefined) setQuantity(LEGACY_CART, first, edit.qty)
  const saving = cartWriter.flush()
  await waitFor(() => expect(updates()).toHaveLength(1))
  // Changes the sandbox's own line while the answer is held. `now` includes the edited field, so
  // it decides what the app finds when it looks again.
  Object.assign(sandbox.state.cart.of(demoAccounts.buyer.id).lines[0] ?? {}, now)
  answer.release()
  expect(await saving).toBe(isSaved)
})

test('a refused checkout reads the cart again, perhaps for a line that is gone', async () => {
  // Takes the line from the server's cart only. The app still shows it and asks to check it out.
  sandbox.state.cart.of(demoAccounts.buyer.id).lines.shift()
  expect(await runTask(requestCheckoutTask, LEGACY_CART)).toBe(false)
  // Waits, because the cart may still be loading when the checkout has already returned false.
  await waitFor(() => expect([shown(first), shown(second)?.id]).toEqual([undefined, second]))
})

test('the checkout is for what is shown: after the waiting change, and again after a later one', async () => {
  await applyPromo('HEMAT20')
  expect(readCell(sCoupon)).toBe(20_000)
  const slow = sandbox.fail({path: MP_CART_CHECKOUT, hold: true})

  // 0 is what an emptied quantity field gives. The first checkout below sends it as 1.
  setQuantity(LEGACY_CART, first, 0)
  const checkout = runTask(requestCheckoutTask, LEGACY_CART)
  await waitFor(() => expect(checkouts()).toHaveLength(1))
  // The new quantity has ended the promo, whose 20000 was worked out for the earlier cart.
  expect(readCell(sCoupon)).toBe(0)
  // Comes while the first checkout is held, so that its answer is for a cart no longer shown. The
  // task must ask again with quantity 2 before it returns true.
  setQuantity(LEGACY_CART, first, 2)
  slow.release()

  expect(await checkout).toBe(true)
  expect(checkouts()).toMatchObject([
    [{qty: 1}, {qty: 1}],
    [{qty: 2}, {qty: 1}],
  ])
})

test('a tick also ends a promo that was still on its way', async () => {
  const slow = sandbox.fail({path: MP_CART_VOUCHER, hold: true})
  void applyPromo('HEMAT20')
  await waitFor(() => expect(sandbox.requestsTo(MP_CART_VOUCHER)).toHaveLength(1))
  // The promo's answer is still held at this point. If it were accepted later, a discount for the
  // old selection would apply to the new one.
  tickLine(LEGACY_CART, first, false)
  slow.release()
  await cartWriter.flush()
  expect(readCell(sCoupon)).toBe(0)
})

test('a discount goes when another promo may have taken its place', async () => {
  await applyPromo('HEMAT20')
  await applyPromo('LEBARAN')
  expect(readCell(sCoupon)).toBe(20_000)
  // The server handles the request but its answer is lost, so the app cannot know which promo now
  // holds. The discount drops to 0 instead of staying at a 20000 that may no longer be given.
  sandbox.fail({path: MP_CART_VOUCHER, afterWork: true, cut: true})
  await applyPromo('RECEH')
  expect(readCell(sCoupon)).toBe(0)
})

test('a waiting "Pilih semua" does not undo a later tick', async () => {
  tickAll(REVAMPED_CART, false)
  expect(readCell(sShownCheckAll)).toBe(false)
  tickLine(REVAMPED_CART, first, true)
  const ticks = () => [shown(first)?.checked, shown(second)?.checked]
  expect(ticks()).toEqual(['1', '0'])

  await cartWriter.flush()
  // The same check as before the flush, now against what remains once the requests are answered.
  // If the untick of all lines won, `first` would be `0` here.
  expect(ticks()).toEqual(['1', '0'])
})

test.each([
  ['the writer is discarded', () => cartWriter.discard()],
  ['the member leaves', resetMemberCells],
])('what waits is not sent once %s', async (_when, end) => {
  // One change with a delay of 20 ms and one with 0, since even the latter must not go out before
  // `end` runs.
  setQuantity(QUICK_CART, first, 6)
  tickLine(QUICK_CART, second, false)
  end()
  await cartWriter.flush()
  // The flush would have sent what was left, and this request shows that no update was still on
  // its way.
  await laterRequest()
  expect([updates(), readCell(cartWriter.sIsBusy)]).toEqual([[], false])
})
