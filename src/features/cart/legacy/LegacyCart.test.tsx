/*
 * Runs the legacy cart in the whole app against a sandbox server, and checks both what the member
 * sees and which requests go out. Each test starts with the buyer's cart open, holding one line of
 * an open store and one of a closed store. To start from other contents, a test changes the
 * sandbox, goes back and opens the cart again. `sandbox.fail` holds, cuts or refuses the requests
 * to one path, so that a test can act in the middle of a save.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {
  MP_CART_BULK_DELETE,
  MP_CART_CHECKOUT,
  MP_CART_LIST,
  MP_CART_UPDATE,
  MP_CART_VOUCHER,
} from '@/core/api/endpoints'
import {refuseSession} from '@/core/member/session'
import {goBack, openRoute, pushRoute} from '@/core/navigation/openRoute'
import {aSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {currentRoute, perform, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../../../sandbox/cart/seed.ts'
import {addToCartTask} from '../state/addToCart'
import {aNoteDraft} from './noteDraft'

const sandbox = setUpSandbox()
/**
 * For waits that include the pause before a change is sent, which can outlast the library's
 * default of one second.
 */
const AFTER_THE_DELAY = {timeout: 5000}

const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text))
const typeNote = (text: string) => fireEvent.changeText(screen.getByLabelText('Catatan'), text)

beforeEach(async () => {
  await sandbox.setSwitches({REVAMP_CART: false, NEW_PROMO_CODE: true})
  sandbox.state.cart.fill(demoAccounts.buyer.id, [
    {productId: demoGoods.plain.id, note: 'Akun lama'},
    {productId: demoGoods.ofClosedStore.id},
  ])
  await renderApp({as: 'buyer'})
  await perform(() => openRoute('Cart'))
  // This text exists only in a filled cart, so the load has finished before a test presses
  // anything.
  await screen.findByText('Pilih semua')
})

test('"Beli" takes the note whose field still has the focus, but not a short one', async () => {
  await press('Ubah')
  // Four letters, one too few: `commitNoteDraft` refuses the note and the checkout does not begin.
  await typeNote('Akun')
  await press('Beli')
  await screen.findByText('Notes kurang dari 5 huruf')

  await typeNote('Akun baru')
  await press('Beli')
  await press('Konfirmasi')
  await routeOpens('Checkout')
  // `toMatchObject` also compares the length of an array, so this shows that the refused press
  // sent no checkout.
  expect(sandbox.requestsTo(MP_CART_CHECKOUT)).toMatchObject([
    {body: {data: [{note: 'Akun baru'}]}},
  ])
})

test('a note that is typed while "Beli" waits is saved before the checkout opens', async () => {
  // Holds the first checkout, which left with the old note, so that the new one is typed while the
  // purchase is under way.
  const slow = sandbox.fail({path: MP_CART_CHECKOUT, hold: true})
  await press('Beli')
  await press('Ubah')
  await typeNote('Akun baru')
  slow.release()
  await press('Konfirmasi')

  // Confirming commits the new note, which makes the first checkout outdated. A second one goes
  // out and has to be confirmed again.
  await waitFor(() => expect(sandbox.requestsTo(MP_CART_CHECKOUT)).toHaveLength(2))
  await press('Konfirmasi')
  await screen.findByText('Pilih Pembayaran')
  expect(sandbox.requestsTo(MP_CART_CHECKOUT)[1]?.body).toMatchObject({data: [{note: 'Akun baru'}]})
})

test('a note that could not be saved stays in its field, and "Beli" saves it first', async () => {
  sandbox.fail({path: MP_CART_UPDATE, cut: true, times: 1})
  await press('Ubah')
  await typeNote('Akun baru')
  await fireEvent(screen.getByLabelText('Catatan'), 'blur')
  // The field closes when the blur commits the note, and returns when the save fails. Without this
  // wait, the next one would be met by the field that has not closed yet.
  await waitFor(() => expect(screen.queryByLabelText('Catatan')).toBeNull())
  await waitFor(
    () => expect(screen.getByLabelText('Catatan')).toHaveDisplayValue('Akun baru'),
    AFTER_THE_DELAY,
  )

  await press('Beli')
  await press('Konfirmasi')
  await routeOpens('Checkout')
  expect(sandbox.requestsTo(MP_CART_CHECKOUT)).toMatchObject([
    {body: {data: [{note: 'Akun baru'}]}},
  ])
})

test('a note that is changed back while it is being saved closes its field', async () => {
  const slow = sandbox.fail({path: MP_CART_UPDATE, hold: true, times: 1})
  async function changeNote(text: string) {
    await press('Ubah')
    await typeNote(text)
    await fireEvent(screen.getByLabelText('Catatan'), 'blur')
    // Finds the note only as plain text, since the value of an input does not count, so the field
    // must have closed.
    await screen.findByText(text)
  }
  await changeNote('Akun baru')
  await waitFor(() => expect(sandbox.requestsTo(MP_CART_UPDATE)).toHaveLength(1), AFTER_THE_DELAY)
  // Typed while the first save is still held. The old text needs a request of its own, hence two
  // updates at the end.
  await changeNote('Akun lama')
  slow.release()

  await press('Beli')
  await press('Konfirmasi')
  await routeOpens('Checkout')
  expect(sandbox.requestsTo(MP_CART_UPDATE)).toHaveLength(2)
})

test('a refused note of a product that is no longer ticked stops no purchase', async () => {
  const lines = [demoGoods.plain, demoGoods.instant].map(({id}) => ({productId: id}))
  sandbox.state.cart.fill(demoAccounts.buyer.id, lines)
  await perform(goBack)
  await perform(() => openRoute('Cart'))
  const refusal = sandbox.fail({path: MP_CART_UPDATE, body: {status: false}})
  await press(/wajib/)
  await typeNote('Akun baru')
  await press('Beli')
  await screen.findByText('Gagal mengganti quantity atau catatan.')
  refusal.release()

  await fireEvent.press(screen.getByLabelText(`Pilih ${demoGoods.plain.name}`))
  // Waits for the save that follows the untick, so that the refusal set up next cannot hit it.
  await waitFor(() => expect(sandbox.requestsTo(MP_CART_UPDATE)).toHaveLength(2))
  // Saves are refused again, so the dialog opens only if the note of the unticked line does not
  // hold up the purchase.
  sandbox.fail({path: MP_CART_UPDATE, body: {status: false}})
  await press('Beli')
  await screen.findByText('Konfirmasi')
})

test('"Beli" asks for no note of a product that is not ticked', async () => {
  sandbox.state.cart.fill(demoAccounts.buyer.id, [
    {productId: demoGoods.plain.id, isChecked: false},
    {productId: demoGoods.instant.id},
  ])
  await perform(goBack)
  await perform(() => openRoute('Cart'))
  // Opens an empty field on the unticked line, the one that shows the required mark. `Beli` must
  // pass over this empty draft without a message.
  await press(/wajib/)
  await press('Beli')

  await screen.findByText('Konfirmasi')
  expect(readCell(aSnackbar)).toBeNull()
})

test("a note's lines stay apart in its field, and leaving it untouched saves nothing", async () => {
  const [line] = sandbox.state.cart.of(demoAccounts.buyer.id).lines
  // The line break becomes one space in the field, so the draft differs from the stored note
  // although nobody typed. Leaving must not count that as a change.
  if (line) line.note = 'Server 3\r\n7001'
  await perform(goBack)
  await perform(() => openRoute('Cart'))
  await press('Ubah')
  expect(screen.getByLabelText('Catatan')).toHaveDisplayValue('Server 3 7001')

  await perform(goBack)
  expect(sandbox.requestsTo(MP_CART_UPDATE)).toEqual([])
})

test('a price that has risen since the load is shown before it can be paid', async () => {
  const {products} = sandbox.state.catalogue
  // The cart is not opened again, so the screen still shows the old price when `Beli` is pressed.
  // The first press only brings in the new price; the second opens the dialog.
  products.set(demoGoods.plain.id, {...demoGoods.plain, price: 999_000})
  await press('Beli')
  await screen.findByText(/^Harga produk telah berubah/)
  await screen.findAllByText('Rp 999.000')
  expect(screen.queryByText('Konfirmasi')).toBeNull()

  await press('Beli')
  await screen.findByText('Konfirmasi')
})

test('leaving sends the waiting quantity and the note that is being typed', async () => {
  await fireEvent.press(screen.getByLabelText('Tambah jumlah'))
  await press('Ubah')
  await typeNote('Akun baru')
  await perform(goBack)

  // Looks at the last update alone, which must carry both changes: the quantity went from 1 to 2
  // with one press.
  await waitFor(() =>
    expect(sandbox.requestsTo(MP_CART_UPDATE).at(-1)?.body).toMatchObject({
      qty: '2',
      note: 'Akun baru',
    }),
  )
})

test('leaving a note untouched says nothing on the next screen', async () => {
  const [line] = sandbox.state.cart.of(demoAccounts.buyer.id).lines
  if (line) line.note = ''
  await perform(goBack)
  await perform(() => openRoute('Cart'))
  // Opens an empty field for a required note. Leaving it must not bring up the message about a
  // missing or short note.
  await press(/wajib/)
  await perform(goBack)
  expect(readCell(aSnackbar)).toBeNull()
})

test('"Hapus Item" spares the lines whose tick is not to be seen', async () => {
  const [ticked] = sandbox.state.cart.of(demoAccounts.buyer.id).lines
  await press('Hapus Item')
  await press('Ya, Hapus')
  // The second line belongs to a closed store and has no checkbox on screen. `toEqual` allows no
  // further key, so its id must be absent.
  await waitFor(() =>
    expect(sandbox.requestsTo(MP_CART_BULK_DELETE)[0]?.body).toEqual({'id[0]': ticked?.id}),
  )
})

test('minus goes down to a stock that has fallen below the quantity', async () => {
  const {products} = sandbox.state.catalogue
  sandbox.state.cart.fill(demoAccounts.buyer.id, [{productId: demoGoods.plain.id, qty: 9}])
  products.set(demoGoods.plain.id, {...demoGoods.plain, stock: 4})
  await perform(goBack)
  await perform(() => openRoute('Cart'))
  await waitFor(() => expect(screen.getByLabelText('Kuantitas')).toHaveDisplayValue('9'))
  // One step down from 9 would be 8, still more than the stock of 4, so a single press has to land
  // on 4.
  await fireEvent.press(screen.getByLabelText('Kurangi jumlah'))
  expect(screen.getByLabelText('Kuantitas')).toHaveDisplayValue('4')
})

test('a product that was added on a page above the cart shows on the way back', async () => {
  const {id, storeId, name} = demoGoods.kilat
  // The cart stays mounted below this page, so the new line can show only through the reload when
  // the cart is in front again.
  await perform(() => pushRoute('Promocode'))
  await runTask(addToCartTask, {id, storeId, qty: '1'})
  await perform(goBack)
  await screen.findByLabelText(`Pilih ${name}`)
})

test('a cart that was opened with an ended session shows once the member is back', async () => {
  await perform(goBack)
  const refusal = sandbox.fail({path: MP_CART_LIST, status: 401})
  await perform(() => openRoute('Cart'))
  await screen.findByText('Coba Lagi')
  refusal.release()

  await perform(refuseSession)
  await screen.findByText(/^Sesi kamu telah berakhir/)
  await perform(() => signInAs('buyer'))
  // Nobody presses `Coba Lagi`: the failed load has to repeat itself after the sign-in.
  await screen.findByText('Pilih semua')
})

test('a note that is being typed when the session ends is still there after the sign-in', async () => {
  await press('Ubah')
  await typeNote('Akun baru')
  await perform(refuseSession)
  // The draft is empty from here on, so the field has to get its text back from the unsaved notes.
  await waitFor(() => expect(readCell(aNoteDraft)).toBeNull())
  await press('Masuk')
  await routeOpens('Signin')

  await perform(() => signInAs('buyer'))
  await perform(goBack)
  expect(await screen.findByLabelText('Catatan')).toHaveDisplayValue('Akun baru')
})

test('a promo that is accepted after Back shows in the cart, which stays open', async () => {
  // Holds the answer until the promo page is gone. When it arrives, it must not navigate, or the
  // cart would close as well.
  const slow = sandbox.fail({path: MP_CART_VOUCHER, hold: true})
  await press('Makin hemat pakai promo')
  await fireEvent.changeText(await screen.findByPlaceholderText('Masukkan kode promo'), 'HEMAT20')
  await press('Terapkan')
  await perform(goBack)
  slow.release()

  await screen.findByText('Kamu bisa hemat Rp20.000')
  expect(currentRoute().name).toBe('Cart')
})
