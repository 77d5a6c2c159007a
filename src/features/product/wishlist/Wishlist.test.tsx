/*
 * Runs the wishlist against a sandbox server, partly through its tasks and mostly through the
 * rendered screen. A test opens the list, sets faults for the next answers, presses controls and
 * then compares the rows drawn with the requests the sandbox received. Faults for the first load
 * have to be set before `open`, the others after it. The buyer starts with three products, which
 * the expected counts rely on.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {MP_CART_ADD, MP_WISHLIST, MP_WISHLIST_ADD, MP_WISHLIST_DELETE} from '@/core/api/endpoints'
import {GENERAL_FAILURE} from '@/core/api/envelope'
import {goBack, pushRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {aCounterNotification} from '@/shared/notifications/counters'
import {perform, renderApp, routeOpens} from '@/testing/renderApp'
import {answersDrawn} from '@/testing/settle'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {addToWishlistTask, aWishlist, removeToWishlistTask} from './wishlistState'

const sandbox = setUpSandbox()
/**
 * The empty `data` matters: a no with an empty list can read as an empty wishlist, while a no
 * without a list, as in `BUSY`, can't.
 */
const REFUSAL = {status: false, message: 'Ditolak', data: []}
const BUSY = {status: false, message: 'Sedang sibuk'}

/**
 * Reads the sandbox's list at the moment of the call, so ids needed for a later comparison have to
 * be taken before the removal.
 */
const kept = () => sandbox.state.product.wishlists.get(demoAccounts.buyer.id) ?? []
const rows = () => screen.queryAllByTestId('wishlistItemTI')
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
const removedIds = () => sandbox.requestsTo(MP_WISHLIST_DELETE).map(({body}) => body.id)

/**
 * Doesn't wait for the controls, so the list must already be drawn.
 */
async function pressNth(label: RegExp | string, nth: number) {
  const control = screen.getAllByLabelText(label)[nth]
  if (!control) throw new Error(`Too few controls are labelled ${label}`)
  await fireEvent.press(control)
}

/**
 * "Atur" appears only when there are rows; a test that expects something else passes the text to
 * wait for.
 */
async function open(firstText = 'Atur') {
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('Wishlist'))
  await screen.findByText(firstText)
}

/**
 * Pushing the route again mounts a new screen. Waiting for the answers lets the tests query it
 * directly afterwards.
 */
async function reopen() {
  await perform(goBack)
  await perform(() => pushRoute('Wishlist'))
  await answersDrawn(sandbox)
}

test('a change moves the list and the badge, and a refusal with an empty list moves neither', async () => {
  signInAs('buyer')
  // The sandbox does the work but the answer is lost, and the list still has to grow from three to
  // four.
  sandbox.fail({path: MP_WISHLIST_ADD, cut: true, afterWork: true, times: 1})
  await runTask(addToWishlistTask, {id: '10001', qty: '1'})
  expect(readCell(aWishlist)).toHaveLength(4)
  await waitFor(() => expect(Number(readCell(aCounterNotification)?.counter_wishlist)).toBe(4))

  // The refusal carries an empty list, which must not replace the four products.
  sandbox.fail({path: MP_WISHLIST_ADD, body: REFUSAL})
  expect(await runTask(addToWishlistTask, {id: '10002', qty: '1'})).toMatchObject(REFUSAL)
  expect(readCell(aWishlist)).toHaveLength(4)

  sandbox.fail({path: MP_WISHLIST_DELETE, body: {data: []}})
  expect(await runTask(removeToWishlistTask, {id: '10001'})).toEqual([])
})

// Each case gives the fault, the message, the rows left and, in the last one, the answer to
// reading the list. The third and fourth lose the answer alike but end differently, because only
// the fourth did the work; a look at the list has to tell them apart. In the last case that look
// is refused, so the removal counts as failed.
test.each([
  [{}, 'Sukses menghapus dari wishlist', 2],
  [{body: REFUSAL}, 'Gagal menghapus dari wishlist', 3],
  [{cut: true}, 'Gagal menghapus dari wishlist', 3],
  [{cut: true, afterWork: true}, 'Sukses menghapus dari wishlist', 2],
  [{cut: true}, 'Gagal menghapus dari wishlist', 3, {body: BUSY}],
])('removing one row, answered with %j: "%s"', async (fault, text, left, look: object = {}) => {
  await open()
  const id = kept()[1]
  sandbox.fail({path: MP_WISHLIST_DELETE, ...fault})
  sandbox.fail({path: MP_WISHLIST, ...look})
  await pressNth(/^Hapus /, 1)
  await press('Ya, Hapus')

  await screen.findByText(text)
  await waitFor(() => expect(rows()).toHaveLength(left))
  expect(removedIds()).toEqual([id])
})

test('the last row goes, though the answer is a no with an empty list', async () => {
  sandbox.state.product.wishlists.set(demoAccounts.buyer.id, kept().slice(0, 1))
  await open()
  // The removal is done in spite of the refusal, so the list, itself a no with nothing in it, has
  // to settle the outcome.
  sandbox.fail({path: MP_WISHLIST_DELETE, afterWork: true, body: REFUSAL})
  sandbox.fail({path: MP_WISHLIST, body: {status: false, data: []}})
  await pressNth(/^Hapus /, 0)
  await press('Ya, Hapus')
  await screen.findByText('Tidak ada Wishlist')
})

test("the answer to one row's removal leaves the next row's question open", async () => {
  await open()
  // Holds the answer back until the second row's question is open; releasing it earlier would
  // prove nothing.
  const slow = sandbox.fail({path: MP_WISHLIST_DELETE, hold: true})
  await pressNth(/^Hapus /, 0)
  await press('Ya, Hapus')
  await press('Batal')
  await pressNth(/^Hapus /, 1)
  slow.release()

  await waitFor(() => expect(rows()).toHaveLength(2))
  expect(screen.getByText('Yakin untuk menghapus item ini?')).toBeOnTheScreen()
})

test("one row can be removed while another's removal is on its way", async () => {
  await open()
  const [first, second] = kept()
  // `times: 1` holds only the first removal, so the second is answered while the first still
  // waits.
  const slow = sandbox.fail({path: MP_WISHLIST_DELETE, hold: true, times: 1})
  await pressNth(/^Hapus /, 0)
  await press('Ya, Hapus')
  await press('Batal')
  await pressNth(/^Hapus /, 1)
  await press('Ya, Hapus')
  slow.release()

  await waitFor(() => expect(rows()).toHaveLength(1))
  expect(removedIds()).toEqual([first, second])
})

test('a bulk removal goes in the order of the ticks, and stops at the first refusal', async () => {
  await open()
  const [first, , third] = kept()
  // The fault set last is used first: the one with `times: 1` lets the first removal through, and
  // the refusal meets the second.
  sandbox.fail({path: MP_WISHLIST_DELETE, body: REFUSAL})
  sandbox.fail({path: MP_WISHLIST_DELETE, times: 1})

  await press('Atur')
  expect(screen.getByRole('button', {name: 'Hapus 0 Produk'})).toBeDisabled()
  // Ticks the third, first and second rows. The third is removed and the first refused, so no
  // request goes out for the second.
  for (const nth of [2, 0, 1]) await pressNth(/^Pilih /, nth)
  await press('Hapus 3 Produk')
  await press('Ya, Hapus')

  await screen.findByText('Gagal menghapus dari wishlist')
  expect(removedIds()).toEqual([third, first])
  expect(await screen.findByText('Hapus 0 Produk')).toBeOnTheScreen()
  expect(rows()).toHaveLength(3)

  // Leaving the screen ends the selection, so the switch reads "Atur" again and not "Batalkan".
  await reopen()
  expect(screen.getByText('Atur')).toBeOnTheScreen()
})

test('a product without a slug opens by its id', async () => {
  const entry = {variation_id: '10001', variation_name: 'Tanpa slug'}
  sandbox.fail({path: MP_WISHLIST, body: {status: true, data: [entry]}})
  await open('Tanpa slug')
  await press('Tanpa slug')
  await routeOpens('ProductDetail', {productid: '10001'})
})

test('a failure never reads as an empty wishlist, and a no with an empty list does', async () => {
  sandbox.fail({path: MP_WISHLIST, status: 500, times: 1})
  await open('Coba Lagi')
  expect(screen.queryByText('Tidak ada Wishlist')).toBeNull()
  await press('Coba Lagi')
  await screen.findByText('Atur')

  // With a 500, even a body with an empty list is a failure, and the three rows loaded before
  // stay.
  sandbox.fail({path: MP_WISHLIST, status: 500, body: REFUSAL, times: 1})
  await reopen()
  expect(rows()).toHaveLength(3)

  sandbox.fail({path: MP_WISHLIST, body: {status: false, data: []}})
  await reopen()
  expect(screen.getByText('Tidak ada Wishlist')).toBeOnTheScreen()
})

test('a list that was emptied after a failed reload reads as empty', async () => {
  sandbox.state.product.wishlists.set(demoAccounts.buyer.id, kept().slice(0, 1))
  await open()
  // Without `times`, the list keeps failing, so the empty state at the end can't come from a
  // successful reload.
  sandbox.fail({path: MP_WISHLIST, status: 500})
  await reopen()
  await screen.findByText(GENERAL_FAILURE)
  await pressNth(/^Hapus /, 0)
  await press('Ya, Hapus')
  await screen.findByText('Tidak ada Wishlist')
})

// An undefined body leaves the sandbox's own answer. "Melebihi batas" matches in lower case and is
// replaced by the screen's text about ten stores, "Stok habis" is shown as it is, and a refusal
// without a message gets the fallback.
test.each([
  [undefined, 'Berhasil ditambahkan ke Keranjang!'],
  [{status: false, message: 'Melebihi batas'}, /melebihi 10 toko\.\. Silahkan/],
  [{status: false, message: 'Stok habis'}, 'Stok habis'],
  [{status: false}, 'Gagal menambahkan produk ke keranjang.'],
])('a double press adds to the cart once; answered with %j: "%s"', async (body, told) => {
  await open()
  // The held answer keeps the first addition running during the second press. The final comparison
  // also checks the array's length, so a second request would fail it.
  const reply = sandbox.fail({path: MP_CART_ADD, body, hold: true})
  await pressNth('Tambah ke Keranjang', 0)
  await pressNth('Tambah ke Keranjang', 0)
  await waitFor(() => expect(sandbox.requestsTo(MP_CART_ADD)).not.toEqual([]))
  reply.release()

  await screen.findByText(told)
  expect(sandbox.requestsTo(MP_CART_ADD)).toMatchObject([{body: {id: kept()[0], qty: '1'}}])
})
