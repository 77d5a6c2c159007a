/*
 * Runs the seller's product list in the whole app against a sandbox server, and checks that cards,
 * totals and messages agree with what the server holds. `openShelf` sets up three known products
 * and returns the server's own objects, so a test can read them as the truth or change them behind
 * the app's back. Faults from `sandbox.fail` refuse, cut or hold a request, and `settle` lets
 * running work end before a check.
 */
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native'

import {MP_PRODUCT_DELETE, MP_PRODUCT_UPDATE_PARTIAL, STORE_MY_PRODUCT} from '@/core/api/endpoints'
import {tellReconnected} from '@/core/hooks/useOnReconnect'
import {pushRoute} from '@/core/navigation/openRoute'
import {writeCell} from '@/core/state/cells'
import {delay} from '@/core/timing'
import {noteOrderChange} from '@/features/orders/state'
import {phone} from '@/testing/doubles/phone'
import {perform, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {settle} from '@/testing/settle'

import type {Product} from '../../../../sandbox/catalogue/model.ts'
import {aEditedStockVoucherData, reloadMyProducts} from './myProductState'

const sandbox = setUpSandbox()
/**
 * Shown when the outcome of a change stays unknown, as opposed to a refusal, which brings the
 * server's own message.
 */
const UNKNOWN = 'Maaf, terjadi kesalahan. Periksa kembali daftar produk.'

/** Leaves the demo seller three variations, listed as Alfa, Beta and the Instant Gama. */
async function openShelf(filterStock?: string) {
  const {products} = sandbox.state.catalogue
  const goods = [...products.values()].filter(product => product.storeId === '1').reverse()
  // The other goods move to another store, so that the totals start from exactly three.
  for (const other of goods.slice(3)) other.storeId = '2'
  // `Object.assign` changes the server's product in place and returns that same object. Setting
  // `beta.stock` later is therefore a sale that the app hasn't heard of.
  const stocked = (index: number, name: string, stock: number) =>
    Object.assign(goods[index] as Product, {name, stock, price: 5000, isInstant: name === 'Gama'})
  const shelf = {
    alfa: stocked(0, 'Alfa', 0),
    beta: stocked(1, 'Beta', 3),
    gama: stocked(2, 'Gama', 4),
  }
  // The goods must be ready before this, or the first load could bring the old names and stocks.
  await renderApp({as: 'seller'})
  await perform(() => pushRoute('Product', {filterStock}))
  await screen.findByText('Alfa')
  return shelf
}

/**
 * Looks for the name inside each card, so that a test can press a button which all cards have.
 */
function card(name: string) {
  const cards = screen.getAllByTestId('myProductCardTI').map(within)
  const found = cards.find(one => one.queryByText(name))
  if (!found) throw new Error(`No card of ${name}`)
  return found
}

/**
 * A string matches the whole text, so "Ya" doesn't find "Ya, Hapus".
 */
const press = (text: string) => fireEvent.press(screen.getByText(text))

/**
 * Returns after the press on "Ya", without waiting for the answer, so a test can act while the
 * request is held.
 */
async function quickEdit(name: string, button: string, typed: string) {
  await fireEvent.press(card(name).getByText(button))
  await fireEvent.changeText(screen.getByPlaceholderText(/^Masukkan (harga|stok)/), typed)
  await press('Simpan')
  await press('Ya')
}

async function remove(name: string) {
  await fireEvent.press(card(name).getByText('. . .'))
  await press('Hapus Produk')
  await press('Ya, Hapus')
}

// The restock view starts with Alfa at 0 and Beta at 3. The typed "1.5a00" keeps its digits and is
// saved as 1500. As list loads now fail, the total can fall from 2 to 1 only through the change to
// the loaded rows.
test('a restocked row leaves the restock view, even if the reload fails', async () => {
  const {alfa} = await openShelf('1')
  expect(card('Alfa').getByText('Perlu Restock')).toBeOnTheScreen()
  expect(card('Beta').getByText('Produk Akan Habis')).toBeOnTheScreen()
  expect(screen.getByText('Total Produk: 2 Produk')).toBeOnTheScreen()
  // Lets the first loads end, so that the fault below can't hit them.
  await settle(sandbox)

  sandbox.fail({path: STORE_MY_PRODUCT, status: 500})
  await quickEdit('Alfa', 'Ubah Stock', '1.5a00')
  await screen.findByText('Total Produk: 1 Produk')
  expect(alfa.stock).toBe(1500)
})

test('a price of 99 is refused at the field, and a stored price is locked', async () => {
  const {beta} = await openShelf()
  await fireEvent.press(card('Beta').getByText('Ubah Harga'))
  await fireEvent.changeText(screen.getByDisplayValue('5.000'), '99')
  expect(screen.getByText('Harga minimum Rp100')).toBeOnTheScreen()
  expect(screen.getByRole('button', {name: 'Simpan'})).toBeDisabled()
  await press('Batal')

  await quickEdit('Beta', 'Ubah Harga', '12.500')
  await screen.findByText('Rp 12.500')
  expect(beta.price).toBe(12500)
  await fireEvent.press(card('Beta').getByText('Ubah Harga'))
  // Characters 11 to 15 of the timestamp are its hours and minutes, which is the part the warning
  // shows.
  const end = beta.priceLockedUntil?.slice(11, 16)
  expect(screen.getByText(`kamu dapat merubah harga lagi, pada jam ${end}`)).toBeOnTheScreen()
  expect(screen.getByRole('button', {name: 'Simpan'})).toBeDisabled()
})

// In the first case the server refuses. In the second the connection is cut before the work, so
// looking up the product still finds 3 and the outcome is unknown. In the third it is cut after
// the work, and finding 9 turns the lost answer into a success.
test.each([
  [{body: {status: false, message: 'Ditolak'}}, 'Ditolak', 'Stock : 3'],
  [{cut: true}, UNKNOWN, 'Stock : 3'],
  [{cut: true, afterWork: true}, 'Produk berhasil diubah', 'Stock : 9'],
])(
  'a quick edit that meets %j says so, and the card tells the truth',
  async (fault, said, stock) => {
    await openShelf()
    sandbox.fail({path: MP_PRODUCT_UPDATE_PARTIAL, ...fault})
    await quickEdit('Beta', 'Ubah Stock', '9')
    await screen.findByText(said)
    await settle(sandbox)
    expect(card('Beta').getByText(stock)).toBeOnTheScreen()
  },
)

// The held request keeps the task loading during the second press, so `save` returns early.
test('a second "Ya" sends nothing', async () => {
  await openShelf()
  const slow = sandbox.fail({path: MP_PRODUCT_UPDATE_PARTIAL, hold: true})
  await quickEdit('Beta', 'Ubah Stock', '9')
  await fireEvent.press(screen.getByRole('button', {name: 'Ya'}))
  slow.release()
  await screen.findByText('Stock : 9')
  expect(sandbox.requestsTo(MP_PRODUCT_UPDATE_PARTIAL)).toHaveLength(1)
})

// No event announces the sale here, so opening the quick edit has to load the stock by itself.
test('"Ubah Stock" shows what is left, even if no push told of the order', async () => {
  const {beta} = await openShelf()
  beta.stock = 1
  await fireEvent.press(card('Beta').getByText('Ubah Stock'))
  expect(await screen.findByDisplayValue('1')).toBeOnTheScreen()
})

test.each([
  ['an order push', () => noteOrderChange()],
  ['a return to the app', () => phone.setAppState('active')],
  ['a lost connection', () => tellReconnected()],
])('after %s, "Ubah Stock" shows what is left, until the seller types', async (_, learn) => {
  const {beta} = await openShelf()
  await fireEvent.press(card('Beta').getByText('Ubah Stock'))
  // Ends the load that opening the modal has started, which leaves `learn` as the only cause of
  // the next one.
  await settle(sandbox)
  beta.stock = 1
  await perform(learn)
  await fireEvent.changeText(await screen.findByDisplayValue('1'), '9')

  // The newer stock of 0 must not replace the 9 that the seller has typed.
  beta.stock = 0
  await perform(learn)
  await settle(sandbox)
  expect(screen.getByDisplayValue('9')).toBeOnTheScreen()
})

// The stock goes from 3 to 9 by the edit and then to 7 by an order. The late answer to the edit
// writes 9 into the row, so the reload must wait for it and come last, or the card would end at 9.
test('goods that are sold while a quick edit waits for its answer stay sold', async () => {
  const {beta} = await openShelf()
  const slow = sandbox.fail({path: MP_PRODUCT_UPDATE_PARTIAL, hold: true, afterWork: true})
  await quickEdit('Beta', 'Ubah Stock', '9')
  // The server has done the work at this point, but its answer is still held.
  await waitFor(() => expect(beta.stock).toBe(9))
  beta.stock = 7
  await perform(() => noteOrderChange())
  // A load that didn't wait for the quick edit would be over by now.
  await act(() => delay(100))
  slow.release()
  await settle(sandbox)
  expect(card('Beta').getByText('Stock : 7')).toBeOnTheScreen()
})

// Only the first deletion is held, because of `times: 1`. It ends while the dialog for Beta is
// open and takes Alfa's row away, and the dialog must still send Beta's id.
test('a deletion that ends while the next is being confirmed leaves that its id', async () => {
  const {alfa, beta} = await openShelf()
  const slow = sandbox.fail({path: MP_PRODUCT_DELETE, hold: true, times: 1})
  await remove('Alfa')
  await fireEvent.press(card('Beta').getByText('. . .'))
  await press('Hapus Produk')
  slow.release()
  await screen.findByText('Total Produk: 2 Produk')
  await press('Ya, Hapus')
  await screen.findByText('Total Produk: 1 Produk')
  expect(sandbox.requestsTo(MP_PRODUCT_DELETE).map(({query}) => query.id)).toEqual([
    alfa.id,
    beta.id,
  ])
})

test.each([
  [{body: {status: false, message: 'Masih ada pesanan'}}, 'Masih ada pesanan'],
  [{cut: true}, UNKNOWN],
])('a deletion that meets %j says so', async (fault, said) => {
  await openShelf()
  sandbox.fail({path: MP_PRODUCT_DELETE, ...fault})
  await remove('Alfa')
  await screen.findByText(said)
  expect(screen.getByText('Alfa')).toBeOnTheScreen()
})

// The product lookup is refused because the product is gone, and the task takes that as proof that
// the deletion worked.
test('a deletion whose answer was lost is no failure when the product is gone', async () => {
  await openShelf()
  sandbox.fail({path: MP_PRODUCT_DELETE, cut: true, afterWork: true})
  await remove('Alfa')
  await screen.findByText('Total Produk: 2 Produk')
  expect(screen.queryByText(UNKNOWN)).toBeNull()
})

test.each([
  ['loaded again', () => reloadMyProducts()],
  ['updated after an order', () => noteOrderChange()],
])('the newest count of codes is the stock, until the list is %s', async (_, load) => {
  const {gama} = await openShelf()
  // Two counts for the same variation, latest first: the card must take 0 and ignore 7. It also
  // shows that 0 isn't mistaken for a lacking count.
  const counts = [0, 7].map(value => ({id: Number(gama.id), value}))
  await perform(() => writeCell(aEditedStockVoucherData, counts))
  expect(card('Gama').getByText('Stock : 0')).toBeOnTheScreen()
  expect(card('Gama').getByText('Perlu Restock')).toBeOnTheScreen()

  // Either load clears the counts once it succeeds, so the card returns to the stock of 4 in the
  // row.
  await perform(load)
  await screen.findByText('Stock : 4')
})

test("a count of codes is not a plain variation's stock", async () => {
  const {beta} = await openShelf()
  // Beta isn't Instant, so 77 must not show, although the id matches.
  await perform(() => writeCell(aEditedStockVoucherData, [{id: Number(beta.id), value: 77}]))
  expect(card('Beta').getByText(`Stock : ${beta.stock}`)).toBeOnTheScreen()
})

test('the menu opens the editor on its own variation, and offers codes only for Instant', async () => {
  const {beta} = await openShelf()
  await fireEvent.press(card('Beta').getByText('. . .'))
  expect(screen.queryByText('Kelola Kode Voucher')).toBeNull()
  await press('Ubah Produk')
  await routeOpens('AddProduct', {idProductEdit: beta.id})
})
