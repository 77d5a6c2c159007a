/*
 * Drives the cart screen with REVAMP_CART switched off and checks two sides at once: the texts on
 * the screen and the bodies of the requests that reached the sandbox. Every test starts with
 * openCart, and some first fill the buyer's cart through the sandbox's state or keep the seeded
 * one. A fault that should hit the loading of the cart has to be set before openCart, while faults
 * for updates, deletions and the checkout may follow it. The paths at the top tie each fault and
 * each expected request to the same endpoint.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../sandbox/cart/seed.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'

const LIST = '/marketplace/cart/indexnew'
const UPDATE = '/marketplace/cart/updatemobile'
const BULK_DELETE = '/marketplace/cart/deletemobilemany'
const CHECKOUT = '/marketplace/cart/checkoutmobile'
const FAILURE = /Maaf, terjadi kesalahan\./

const {instant, plain, kilat} = demoGoods
const BUYER = demoAccounts.buyer.id

/**
 * The caller's switches are spread last, so they win over the two defaults. Passing {WEB_PAYMENT:
 * true} adds to them and still opens the old cart.
 */
const openCart = (app: AppDriver, switches = {}) =>
  app.open({
    as: 'buyer',
    path: '/?screen=Cart',
    switches: {REVAMP_CART: false, NEW_PROMO_CODE: true, ...switches},
  })

test('a member ticks, writes a note, raises a quantity and reaches the checkout', async ({
  app,
  sandbox,
}) => {
  await openCart(app)
  await app.sees('Ringkasan Pesanan', 'Tidak bisa di proses', /\(Toko Tutup\)/)
  await app.sent('/marketplace/promo/vouchercancel')
  // The ids are read from the sandbox's state in the order of the lines. An update carries the id
  // as it stands there, whereas the checkout sends it as a number, hence the Number() calls below.
  const [first, second, third, soldOut] = sandbox.state.cart.of(BUYER).lines.map(line => line.id)

  await app.press(`Pilih ${plain.name}`)
  // A tick sends the line's quantity and note along with the new check_status.
  expect((await app.sent(UPDATE)).body).toEqual({id: second, qty: '1', note: '', check_status: '1'})
  // The ticked product needs a note and has none, so "Beli" must stop here with a message and not
  // open the confirmation.
  await app.press('Beli')
  await app.sees(`Catatan untuk ${plain.name} wajib diisi`)
  await app.doesNotSee('Konfirmasi')

  await app.press(/\(wajib\)/)
  await app.fill('Catatan', 'abc')
  // "abc" has three letters and the minimum is five, so leaving the field must show the error and
  // bring the focus straight back.
  await app.field('Catatan').blur()
  await app.sees('Notes kurang dari 5 huruf')
  await expect(app.field('Catatan')).toBeFocused()
  await app.fill('Catatan', 'Budi 7001')
  await app.press('Tambah jumlah', {nth: 0})
  await app.sees(/Budi 7001/)

  // The delay keeps the checkout's answer open for 800 ms, long enough for the triple click to
  // fall within one pending request. The three clicks and the confirmation together may make two
  // requests, not four.
  sandbox.fail({path: CHECKOUT, delayMs: 800})
  await app.tap(app.button('Beli'), {clickCount: 3})
  await app.press('Konfirmasi')
  await expect(app.page).toHaveURL(/screen=Checkout/)
  expect(sandbox.requestsTo(CHECKOUT)).toHaveLength(2)
  // The whole cart is sent, not just the ticked part: the sold-out line is there too, with check
  // 0. The first line has quantity 2 because of the press on the first "+" button.
  expect((await app.sent(CHECKOUT)).body.data).toEqual([
    {id: Number(first), qty: 2, check: 1, note: ''},
    {id: Number(second), qty: 1, check: 1, note: 'Budi 7001'},
    {id: Number(third), qty: 2, check: 1, note: 'BudiGG, ID 70012345'},
    {id: Number(soldOut), qty: 1, check: 0, note: ''},
  ])
})

test('with web payment on, the confirmation hands the cart to the web', async ({app, page}) => {
  await openCart(app, {WEB_PAYMENT: true})
  await app.press('Beli')
  // The wait begins before the press and is awaited after it. Begun later, it could miss a page
  // that opens at once; awaited here, it would block the press that opens the page.
  const opened = page.context().waitForEvent('page')
  await app.press('Konfirmasi')
  const web = await opened

  await expect(web).toHaveURL(/\/checkoutmobile\?product=.+&detail=[0-9a-f]{64}&type=cart$/)
  await expect(page).toHaveURL(/screen=Cart/)
  // The web page shows this button only if the digest was made over the cart's subtotal.
  await expect(web.getByText('Bayar Sekarang')).toBeVisible()
})

test('a refused note stays in its field, and a quantity stays within the stock', async ({
  app,
  sandbox,
}) => {
  await openCart(app)
  // The refusal is told by the body of the answer, so the app has to look at status there.
  sandbox.fail({path: UPDATE, body: {status: false}})
  await app.press('Ubah')
  await app.fill('Catatan', 'Akun lain')
  await app.page.keyboard.press('Enter')
  await app.sees('Akun lain')
  await app.sees('Gagal mengganti quantity atau catatan.')
  // The typed text must survive the refusal, so that the member can send it again without typing
  // it anew.
  await expect(app.field('Catatan')).toHaveValue('Akun lain')

  // The index counts from zero, so this is the fourth "+" button on the screen.
  await app.press('Tambah jumlah', {nth: 3})
  await app.sees('Stok tidak tersedia')
})

test('a failed load or deletion never looks like an empty cart', async ({app, sandbox}) => {
  // The second line starts unticked, so "Pilih semua" has something to tick and sends status '1'.
  // The returned lines are kept because their ids are needed after the deletion, when the cart is
  // already empty.
  const {lines} = sandbox.state.cart.fill(BUYER, [
    {productId: instant.id},
    {productId: kilat.id, isChecked: false},
  ])
  const broken = sandbox.fail({path: LIST, status: 500})
  await openCart(app)
  await app.sees(FAILURE)
  broken.release()
  await app.press('Coba Lagi')

  await app.press('Pilih semua')
  expect((await app.sent('/marketplace/cart/updatechecked')).body).toEqual({status: '1'})
  const cut = sandbox.fail({path: BULK_DELETE, cut: true})
  await app.press('Hapus Item')
  await app.press('Ya, Hapus')
  // The question and the product must still be there next to the error, which lets the next press
  // on "Ya, Hapus" repeat the deletion without opening the dialog again.
  await app.sees(FAILURE, 'Yakin untuk menghapus item ini?', instant.name)

  cut.release()
  await app.press('Ya, Hapus')
  await app.sees('Keranjang belanjamu kosong')
  // The list of ids is flattened into one key per line, 'id[0]' and 'id[1]', in the order of the
  // cart.
  expect((await app.sent(BULK_DELETE)).body).toEqual({'id[0]': lines[0]?.id, 'id[1]': lines[1]?.id})
})

test('a line is wished for and deleted, and its store is unticked', async ({
  app,
  page,
  sandbox,
}) => {
  sandbox.state.cart.fill(BUYER, [{productId: plain.id}, {productId: instant.id}])
  await openCart(app)
  await app.press('Tambah ke wishlist', {nth: 0})
  await app.sees('Berhasil menambahkan ke wishlist')

  // The field of a missing note tries to keep the focus, but the dialog must get it.
  await app.press(/\(wajib\)/)
  await app.press('Hapus produk', {nth: 0})
  await app.sees('Silakan lengkapi notes.')
  await app.press('Ya, Hapus')
  await app.doesNotSee(plain.name)

  await app.tap(page.getByRole('checkbox').nth(1))
  // A store's tick goes to the same path as a line's. The id is '0' here, the store is named by
  // store_id, and store_status '0' stands for unticked.
  expect((await app.sent(UPDATE)).body).toEqual({
    id: '0',
    qty: '1',
    note: '',
    store_id: instant.storeId,
    store_status: '0',
  })
  // With its store unticked, the last remaining line is no longer chosen, so there is nothing to
  // delete in bulk or to buy.
  await app.doesNotSee('Hapus Item')
  await expect(app.button('Beli')).toBeDisabled()
})

test('a promo is refused, chosen, removed, typed, and lost with a tick', async ({app}) => {
  await openCart(app)
  await app.press('Makin hemat pakai promo')
  await app.sees('Potongan 10% hinga Rp 15.000', 'Sisa 50')
  await app.fill('Masukkan kode promo', 'LEBARAN')
  await app.press('Terapkan')
  await app.sees('Kode promo sudah berakhir')

  await app.press(/\(HEMAT20\)/)
  await app.tap(app.button('Pakai Promo'))
  await app.press('Kamu bisa hemat Rp20.000')
  // The ids of the ticked products are joined with a hyphen. The plain product is missing because
  // it is unticked in the seeded cart.
  expect((await app.sent('/marketplace/promo/vouchercheck')).body).toEqual({
    promocode: 'HEMAT20',
    productid: `${instant.id}-${kilat.id}`,
  })

  await app.press('Hapus')
  await app.sees('Kode promo berhasil dihapus.')
  await expect(app.button('Pakai Promo')).toBeDisabled()
  await app.fill('Masukkan kode promo', 'MABAR5')
  await app.press('Terapkan')
  await app.press('Kamu bisa hemat Rp5.000')
  // The reset also leads back to the cart, where the next step finds the invitation to use a promo
  // again.
  await app.press('Reset Promo')

  await app.press('Makin hemat pakai promo')
  await app.press(/\(HEMAT20\)/)
  await app.tap(app.button('Pakai Promo'))
  await app.sees('Kamu bisa hemat Rp20.000')
  // Unticking a product changes what the promo was checked against, so the promo is dropped and
  // the invitation takes the place of the saving.
  await app.press(`Pilih ${kilat.name}`)
  await app.sees('Makin hemat pakai promo')
})

test('a reload on the promo screen opens the cart, whose lines a promo needs', async ({
  app,
  page,
}) => {
  await openCart(app)
  await app.press('Makin hemat pakai promo')
  // Waits until the promo screen is really open. A reload that came too early would hit the cart
  // and prove nothing.
  await app.sees('Reset Promo')
  await page.reload()
  await app.sees('Keranjang Belanja', instant.name)
})
