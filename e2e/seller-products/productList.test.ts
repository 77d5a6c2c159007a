/*
 * Drives the seller's product screen and compares the words it shows with the requests and the
 * catalogue in the sandbox. A check on the sandbox follows a wait for the screen, because it looks
 * once and does not retry. Each test has a sandbox of its own, so a deleted product does not
 * change another test's counts.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {expect, test} from '../support/test.ts'

const LIST = '/store/product'
const OPENING = {as: 'seller', path: '/?screen=Product'} as const

test('the seller pages, searches and filters the goods', async ({app, sandbox}) => {
  // Reads the log anew on each call, and gives undefined as long as the list has not been
  // requested.
  const lastQuery = () => sandbox.requestsTo(LIST).at(-1)?.query
  await app.open(OPENING)
  await app.sees('Total Produk: 15 Produk')
  // The wheel scrolls what is under the mouse, so the mouse has to be over the list first.
  await app.text('Ubah Harga').first().hover()
  await app.page.mouse.wheel(0, 5000)
  await app.sees('Total Produk: 30 Produk')

  await app.fill('Masukkan kata kunci', 'a & b=c')
  await app.sees('Tidak ada produk ditemukan')
  // The blanks, `&` and `=` must arrive as one value, and the search must start at page 1 again
  // after the scroll.
  expect(lastQuery()).toMatchObject({page: '1', search: 'a & b=c'})

  await app.fill('Masukkan kata kunci', 'saldo')
  await app.sees('Total Produk: 3 Produk')
  for (const choice of ['Filter', 'Voucher', 'Instant', 'Terapkan']) await app.press(choice)
  await app.sees('Total Produk: 2 Produk')
  expect(lastQuery()).toMatchObject({search: 'saldo', category: '3', instant: '1', tenmin: '0'})

  await app.doesNotSee('Terapkan')
  await app.press('Filter')
  await app.press('Reset')
  await app.sees('Total Produk: 3 Produk')
})

test('a new price is what buyers see, and a deleted product is gone', async ({app, sandbox}) => {
  await app.open(OPENING)
  await app.press('Ubah Harga')
  await app.fill('Masukkan harga produk', '77700')
  await app.press('Simpan')
  await app.press('Ya')
  await app.sees('Harga produk berhasil diubah', 'Rp 77.700')
  // The id comes from the app's own request, so the test needn't know which product stands first.
  const {id} = (await app.sent('/marketplace/product/updatepartial')).body as {id: string}
  expect(sandbox.state.catalogue.products.get(id)?.price).toBe(77_700)

  for (const step of ['. . .', 'Hapus Produk', 'Ya, Hapus']) await app.press(step)
  await app.doesNotSee('Rp 77.700')
  expect(sandbox.state.catalogue.products.has(id)).toBe(false)
})

test('the menu leads to the codes through the PIN', async ({app}) => {
  await app.open(OPENING)
  await app.press(/^Menu Voucher 25\.000/)
  await app.press('Kelola Kode Voucher')
  await app.givePin(demoAccounts.seller.pin)
  await app.sees('TOTAL VOUCHER TERSEDIA')

  await app.page.goBack()
  await app.sees('Total Produk: 15 Produk')
  await app.doesNotSee('Kelola Kode Voucher')
})

test('the list waits for the profile, and each failure can be retried', async ({app, sandbox}) => {
  sandbox.fail({path: '/profile', status: 500})
  await app.open(OPENING)
  await app.sees('Coba Lagi')
  expect(sandbox.requestsTo(LIST)).toEqual([])

  sandbox.clearFaults()
  // With a single failure, the first retry gets past the profile but fails at the list, and the
  // second shows the goods.
  sandbox.fail({path: LIST, status: 500, times: 1})
  await app.press('Coba Lagi')
  await app.sees('Total Produk: -')
  await app.press('Coba Lagi')
  await app.sees('Total Produk: 15 Produk')
})
