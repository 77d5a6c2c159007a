/*
 * Runs the revamped cart in the rendered app against a sandbox server. A test fills the buyer's
 * saved cart, opens the route and acts through texts and labels. It then compares three things:
 * what the screen shows, which requests were sent, and what the server has saved. Many cases make
 * the sandbox refuse an edit, to check that notes, quantities and the checkout don't drift apart
 * from the saved cart.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {
  MP_CART_CHECKOUT,
  MP_CART_DELETE_DATA,
  MP_CART_LIST_NEW,
  MP_CART_UPDATE_CHECKED_DATA,
  MP_CART_UPDATE_DATA,
  MP_WISHLIST_ADD,
} from '@/core/api/endpoints'
import {goBack, openRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {choosePayment} from '@/shared/payment/paymentState'
import {findMethod} from '@/shared/payment/rules'
import {pauseBeforeNextPress} from '@/testing/pauseBeforeNextPress'
import {perform, renderApp} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../../../sandbox/cart/seed.ts'
import {setQuantity} from '../editing/cartEdits'
import {loadCart} from '../editing/useCartLoad'
import {applyPromo} from '../promo/state'
import {requestCheckoutTask} from '../state/beginCheckout'
import {aQuote} from '../state/cells'
import {REVAMPED_CART} from '../state/designs'

const sandbox = setUpSandbox()
const {plain, instant} = demoGoods
const NOTE = 'BudiGG 7001'
const PHONE_CREDIT_ID = '9'
const REFUSAL = {status: false}
/**
 * A `findBy` query gives up after one second by default, too soon for the ticks, which are sent
 * with a delay.
 */
const AFTER_THE_DELAY = {timeout: 5000}

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByText(name))
const pressLabelled = (label: string) => fireEvent.press(screen.getByLabelText(label))
const quantityField = () => screen.getByLabelText('Kuantitas')
/**
 * Reads the server's own line, not the app's copy. Changing this object therefore acts like an
 * edit from another device.
 */
const savedLine = () => sandbox.state.cart.of(demoAccounts.buyer.id).lines[0]
const bodiesTo = (path: string) => sandbox.requestsTo(path).map(request => request.body)

/**
 * The cart must be filled before the app renders and loads it. The last wait accepts a loaded cart
 * as well as a failed load, so tests of failures can use this too.
 */
async function openCart(lines = [{productId: plain.id, note: NOTE}]) {
  sandbox.state.cart.fill(demoAccounts.buyer.id, lines)
  await renderApp({as: 'buyer'})
  await perform(() => openRoute('Cart'))
  await screen.findByText(/Pilih semua|Coba Lagi/)
}

/**
 * The pattern finds the note by its ending, whether it is empty or filled. `findByText` rejects
 * several matches, so just one product on the screen may take a note.
 */
async function writeNote(note: string) {
  await press(/Wajib Isi\)$/)
  await fireEvent.changeText(screen.getByLabelText('Catatan'), note)
  await press('Simpan Catatan')
}

test('a failed load is not an empty cart, and can be tried again', async () => {
  // `times: 1` lets the second load, after "Coba Lagi", reach the normal sandbox answer.
  sandbox.fail({path: MP_CART_LIST_NEW, status: 500, times: 1})
  await openCart()
  expect(screen.queryByText('Yah keranjang kamu kosong')).toBeNull()

  await press('Coba Lagi')
  await screen.findByText(plain.name)
})

test('a fee that comes as a text is added to the total, and explained', async () => {
  const line = {id: 1, checked: '1', status_product_instant: '0', status_product_tenmin: 1}
  const store = {store_i: 1, store_status: '1', store_total: 50_000, products: [line]}
  // The total is 50.000 for the goods plus 2.000 for the fee, 52.000. The streak fee of 5.000 is
  // shown in the explanation but not added. Joining the fee as text instead of adding it would
  // give a wrong total.
  const fee = {layanan_fee: '2000', layanan_streak_fee: '5000'}
  const data = {ready_stock: [store], layanan_fee: [fee]}
  sandbox.fail({path: MP_CART_LIST_NEW, body: {status: true, data}})
  await openCart()
  expect(screen.getByText('Rp 52.000')).toBeOnTheScreen()

  await pressLabelled('Informasi Total Pembayaran')
  const rows = ['Sub Total Produk (1)', 'Rp 5.000', 'Rp2.000', 'Biaya Layanan Proses Kilat']
  for (const text of [...rows, 'Rp52.000']) expect(screen.getByText(text)).toBeOnTheScreen()
})

test("a chosen method's cashback is shown until the cart changes", async () => {
  await openCart()
  // The quote, and with it the list of payment methods, exists only after a checkout request. So
  // this must run before a method can be looked up.
  await perform(() => runTask(requestCheckoutTask, REVAMPED_CART))
  const phoneCredit = findMethod(readCell(aQuote)?.methods ?? [], PHONE_CREDIT_ID)
  await perform(() => choosePayment(phoneCredit ?? null))
  await pressLabelled('Informasi Total Pembayaran')
  await screen.findByText('Potensi Cashback')

  // An edit makes the quote outdated, and the cashback that was computed for it has to go with it.
  await perform(() => setQuantity(REVAMPED_CART, savedLine()?.id ?? '', 2))
  expect(screen.queryByText('Potensi Cashback')).toBeNull()
})

test('a refused checkout marks the missing note, until one of five characters is saved', async () => {
  // Both notes are empty, yet exactly one error is expected, so the instant product needs no note.
  await openCart([
    {productId: plain.id, note: ''},
    {productId: instant.id, note: ''},
  ])
  await press('Bayar')
  expect(await screen.findAllByText('Silahkan isi catatan terlebih dahulu')).toHaveLength(1)

  // Without its outer spaces this has four characters, one too few, so the save button stays
  // disabled and the press inside `writeNote` sends nothing.
  await writeNote(' abcd ')
  expect(screen.getByLabelText('Simpan Catatan')).toBeDisabled()
  // The run of spaces shrinks to one, which leaves "ab cd", exactly five characters. The single
  // request below also shows that the shorter note was not sent.
  await fireEvent.changeText(screen.getByLabelText('Catatan'), 'ab   cd')
  await press('Simpan Catatan')

  await waitFor(() => expect(bodiesTo(MP_CART_UPDATE_DATA)).toMatchObject([{note: 'ab cd'}]))
  expect(screen.queryByText('Silahkan isi catatan terlebih dahulu')).toBeNull()
})

test('a refused note stays until the saved one changes, also after a look at it', async () => {
  // Changes the note on the server and loads the cart again, as if another device had edited it in
  // between.
  async function loadWithNote(note: string) {
    Object.assign(savedLine() ?? {}, {note})
    await perform(() => loadCart(REVAMPED_CART))
  }
  // Without `times`, the refusal holds for the whole test, so the draft can't get saved on the
  // way.
  sandbox.fail({path: MP_CART_UPDATE_DATA, body: REFUSAL})
  await openCart()

  await writeNote('Akun lain')
  await screen.findByText('Gagal mengganti catatan.')
  await pauseBeforeNextPress()
  await press('Akun lain (Wajib Isi)')
  expect(screen.getByLabelText('Catatan')).toHaveDisplayValue('Akun lain')
  // Closing the editor without saving must keep the refused text, not fall back to the saved note.
  await press('Batalkan')
  await screen.findByText('Akun lain (Wajib Isi)')

  await loadWithNote('Dari HP lain')
  await screen.findByText('Dari HP lain (Wajib Isi)')
  // The saved note is back at its first value. The refused draft was dropped by the change before
  // and must not reappear.
  await loadWithNote(NOTE)
  await screen.findByText(`${NOTE} (Wajib Isi)`)
})

test('a refused note stays, even if another device had changed the one before it', async () => {
  sandbox.fail({path: MP_CART_UPDATE_DATA, body: REFUSAL, times: 1})
  await openCart()
  // The app has loaded the old note, so the server's differs from what the app believes to be
  // saved when the refusal arrives.
  Object.assign(savedLine() ?? {}, {note: 'Dari HP lain'})
  await writeNote('Akun lain')
  await screen.findByText('Gagal mengganti catatan.')
  await screen.findByText('Akun lain (Wajib Isi)')

  // "Bayar" sends the refused note once more. The refusal was for one request, so this time the
  // server takes it and the checkout goes on.
  await press('Bayar')
  await screen.findByText('Konfirmasi Pembelian')
  expect(savedLine()?.note).toBe('Akun lain')
})

test('a note that was saved before stays saved when a quantity is refused with it', async () => {
  await openCart()
  sandbox.fail({path: MP_CART_UPDATE_DATA, body: REFUSAL, times: 1})
  // The quantity is not sent yet when the note is saved, so both travel in one request and are
  // refused together.
  await fireEvent.changeText(quantityField(), '2')
  await writeNote(NOTE)
  await screen.findByText('Gagal mengganti catatan.')

  await press('Bayar')
  await screen.findByText('Konfirmasi Pembelian')
  // No second update is sent: the note equals the saved one, so nothing is left to save before the
  // checkout.
  expect(bodiesTo(MP_CART_UPDATE_DATA)).toHaveLength(1)
})

test('"Bayar" goes on only once the note of a ticked product is saved', async () => {
  const refusal = sandbox.fail({path: MP_CART_UPDATE_DATA, body: {...REFUSAL, message: 'Sibuk'}})
  await openCart([{productId: plain.id, note: ''}])
  await writeNote(NOTE)
  await screen.findByText('Sibuk')
  await press('Bayar')
  // The second update comes from "Bayar", which tries to save the note again before it asks for a
  // checkout. As that is refused too, no checkout may be requested.
  await waitFor(() => expect(bodiesTo(MP_CART_UPDATE_DATA)).toHaveLength(2))
  await screen.findByText('Bayar')
  expect(bodiesTo(MP_CART_CHECKOUT)).toEqual([])

  // Ends the refusal, so the next press can save the note and carry it into the checkout request.
  refusal.release()
  await press('Bayar')
  await screen.findByText('Konfirmasi Pembelian')
  expect(bodiesTo(MP_CART_CHECKOUT)).toMatchObject([{data: [{note: NOTE}]}])
})

test('a checkout that was left can not be paid while a newer note is not saved', async () => {
  await openCart()
  await press('Bayar')
  await press('Lanjutkan')
  await screen.findByText('Pilih Metode Pembayaran')
  await perform(goBack)

  sandbox.fail({path: MP_CART_UPDATE_DATA, body: REFUSAL})
  await writeNote('Akun lain')
  await screen.findByText('Gagal mengganti catatan.')
  // Opens the checkout by its route instead of through "Bayar", so the screen itself has to refuse
  // payment and point to the cart.
  await perform(() => openRoute('Checkout'))
  await screen.findByText('Lihat Keranjang')
})

test('a note says so once it can take no more letters', async () => {
  await openCart()
  await press(/Wajib Isi\)$/)
  // The hint belongs to the limit itself: 99 letters leave room for one more, while 100 fill the
  // note.
  const typeLetters = (count: number) =>
    fireEvent.changeText(screen.getByLabelText('Catatan'), 'a'.repeat(count))
  await typeLetters(99)
  expect(screen.queryByText('Catatan maksimal 100 karakter')).toBeNull()
  await typeLetters(100)
  expect(screen.getByText('Catatan maksimal 100 karakter')).toBeOnTheScreen()
})

// The update is refused, so the field returns from 2 to 1, and the press on "Bayar" ends without a
// checkout request.
test('a refused quantity is put back, and stops "Bayar"', async () => {
  sandbox.fail({path: MP_CART_UPDATE_DATA, body: REFUSAL})
  await openCart()
  await pressLabelled('Tambah jumlah')
  await press('Bayar')

  await screen.findByText('Gagal mengganti quantity.')
  await screen.findByText('Bayar')
  expect(quantityField()).toHaveDisplayValue('1')
  expect(bodiesTo(MP_CART_CHECKOUT)).toEqual([])
})

test('a quantity that is left empty becomes 1', async () => {
  await openCart()
  await fireEvent.changeText(quantityField(), '')
  // While the member is typing, an empty field stands at 0. The correction to 1 waits until the
  // field loses focus, so it can't get in the way of a new number.
  expect(quantityField()).toHaveDisplayValue('0')
  await fireEvent(quantityField(), 'blur')
  expect(quantityField()).toHaveDisplayValue('1')
})

test('a service fee without ticked goods is nothing to pay', async () => {
  // The only line is not ticked and the store's total is 0, so the fee of 1.000 alone must not
  // enable "Bayar".
  const line = {id: 1, checked: '0'}
  const store = {store_i: 1, store_status: '1', store_total: 0, products: [line]}
  const data = {ready_stock: [store], layanan_fee: [{layanan_fee: 1000}]}
  sandbox.fail({path: MP_CART_LIST_NEW, body: {status: true, data}})
  await openCart()
  expect(screen.getByRole('button', {name: 'Bayar'})).toBeDisabled()
})

test('deleting all that is ticked takes the promo along', async () => {
  await openCart()
  // Applies the promo directly, without its screen, so the test is about the deletion alone.
  await applyPromo('HEMAT20')
  await screen.findByText('HEMAT20')
  await press('Hapus Semua')
  await press('Yakin')
  await screen.findByText('Yah keranjang kamu kosong')
  await screen.findByText('Rp 0')
})

test('"Pilih semua" follows every press, and sends only the last', async () => {
  await openCart()
  // The product starts ticked, so three presses give off, on, off. The box follows at once, while
  // the requests are held back and only the final state, "0", is sent.
  for (let count = 0; count < 3; count++) await pressLabelled('Pilih semua')
  expect(screen.getByLabelText(`Pilih ${plain.name}`)).not.toBeChecked()

  await screen.findByText('Rp 0', {}, AFTER_THE_DELAY)
  expect(bodiesTo(MP_CART_UPDATE_CHECKED_DATA)).toEqual([{status: '0'}])
  expect(screen.queryByText('Hapus Semua')).toBeNull()
})

describe('"Pindahkan ke Wishlist"', () => {
  test('moves the product', async () => {
    await openCart()
    await press('Pindahkan ke Wishlist')

    await screen.findByText('Yah keranjang kamu kosong')
    expect(bodiesTo(MP_WISHLIST_ADD)).toEqual([{id: String(plain.id), qty: '1'}])
  })

  test('leaves the next product alone when a double tap ends on it', async () => {
    await openCart([plain, instant].map(({id}) => ({productId: id, note: NOTE})))
    // One second ahead, to keep the first tap clear of earlier presses.
    const start = performance.now() + 1000
    // Takes whichever button is first at that moment. After the first product has moved away, the
    // second tap therefore lands on the next product.
    const tapFirst = async (timeStamp: number) => {
      const [first] = await screen.findAllByText('Pindahkan ke Wishlist')
      if (first) await fireEvent.press(first, {timeStamp})
    }
    await tapFirst(start)
    await waitFor(() => expect(screen.queryByText(plain.name)).toBeNull())
    // Only 200 ms after the first tap, so it counts as the end of a double tap and must not move
    // the second product.
    await tapFirst(start + 200)

    expect(screen.getByText('Pindahkan ke Wishlist')).toBeOnTheScreen()
    expect(bodiesTo(MP_WISHLIST_ADD)).toHaveLength(1)
  })

  // A wishlist with some other product: an answer can be a success with rows and still lack the
  // one that was added.
  const OLD_LIST = [{variation_id: '1'}]

  // The product leaves the cart only if the returned list contains it, whatever `status` says. The
  // server's message is shown where it explains the failure, but "Berhasil" would mislead, so the
  // last case gets a text of its own.
  test.each([
    [{status: false, message: 'Wishlist penuh', data: []}, 'Wishlist penuh'],
    [{status: true, message: 'Wishlist penuh', data: []}, 'Wishlist penuh'],
    [{status: true, message: 'Penjualan sudah selesai', data: []}, 'Penjualan sudah selesai'],
    [{status: true, message: 'Berhasil', data: OLD_LIST}, 'Gagal menambahkan ke wishlist'],
  ])('deletes nothing when the wishlist lacks the product after %j', async (body, told) => {
    sandbox.fail({path: MP_WISHLIST_ADD, body})
    await openCart()
    await press('Pindahkan ke Wishlist')

    await screen.findByText(told)
    await screen.findByText('Pindahkan ke Wishlist')
    expect(bodiesTo(MP_CART_DELETE_DATA)).toEqual([])
  })

  test('keeps the line, as wished for, when only the deletion fails', async () => {
    // The wishlist request succeeds and only the deletion is cut off. The line stays in the cart,
    // and its disabled button keeps the member from adding the product twice.
    sandbox.fail({path: MP_CART_DELETE_DATA, cut: true})
    await openCart()
    await press('Pindahkan ke Wishlist')

    expect(await screen.findByLabelText('Sudah di Wishlist')).toBeDisabled()
  })
})
