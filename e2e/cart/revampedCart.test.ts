/*
 * Runs the new cart from the home's cart button to the checkout, in the app or on the web, and
 * compares the screen with the sandbox's cart and its recorded requests. Most of the tests fill
 * the buyer's cart with just the lines they need before openCart, because the list is loaded on
 * opening. Quantities are saved with a delay, so several checks are about what is sent when
 * presses follow each other quickly. Expected prices are worked out from the demo goods and not
 * written down.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../sandbox/cart/seed.ts'
import {rupiah} from '../../sandbox/frame/formats.ts'
import type {AppDriver, Opening} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'
import {orderOnWeb} from './paymentSteps.ts'

const LIST = '/marketplace/cart/list'
const UPDATE = '/marketplace/cart/updatemobiledata'
const DELETE = '/marketplace/cart/deletemobiledata'
const CHECKOUT = '/marketplace/cart/checkoutmobile'
const CANCEL_PROMO = '/marketplace/promo/vouchercancel'

const {plain, instant, soldOut} = demoGoods
const buyerId = demoAccounts.buyer.id
const NOTE = 'BudiGG 7001 Asia'

/**
 * Goes through the home and its cart button instead of a direct path. Without switches the app
 * opens with its defaults.
 */
async function openCart(app: AppDriver, switches?: Opening['switches']) {
  await app.open({as: 'buyer', switches})
  await app.press(/^Keranjang/)
}

const plus = (app: AppDriver) => app.button('Tambah jumlah')

test('a member changes the quantity, writes the note and empties the cart', async ({
  app,
  sandbox,
}) => {
  sandbox.state.cart.fill(buyerId, [{productId: plain.id}])
  await openCart(app)
  await app.sees('Pilih semua', plain.name, rupiah(plain.price))
  // Opening the cart has to cancel a promo that may be left from an earlier visit.
  await app.sent(CANCEL_PROMO)

  // Four quick clicks take the quantity from 1 to 5. The screen follows at once, but a single
  // update with the final quantity may be sent, not one for each click.
  await app.tap(plus(app), {clickCount: 4})
  await expect(app.field('Kuantitas')).toHaveValue('5')
  await app.sees(rupiah(5 * plain.price))
  const id = String(sandbox.state.cart.of(buyerId).lines[0]?.id)
  expect(sandbox.requestsTo(UPDATE).map(({body}) => body)).toEqual([{id, qty: '5', note: ''}])

  // A quantity that is not whole is refused and the last good value, 5, returns. One above the
  // stock is instead lowered to the stock, with a message.
  await app.fill('Kuantitas', '2.5')
  await expect(app.field('Kuantitas')).toHaveValue('5')
  await app.fill('Kuantitas', String(plain.stock + 1))
  await app.sees('Jumlah melebihi stok')
  await expect(app.field('Kuantitas')).toHaveValue(String(plain.stock))

  await app.fill('Kuantitas', '2')
  await app.press(/Masukkan Nickname, User ID dan Server \(Wajib Isi\)/)
  await app.sees('Tambahkan Catatan (Minimal 5 karakter)')
  await expect(app.field('Catatan')).toBeFocused()
  // The game ID is corrected within the note, and the server is added once the note is saved.
  await app.fill('Catatan', 'BudiGG 9001')
  // Three steps to the left put the caret between the 9 and the first 0 of "9001". Backspace takes
  // the 9 away and the 7 goes in its place, giving "BudiGG 7001". A field that moved the caret to
  // the end on a change would spoil the text.
  for (const key of ['ArrowLeft', 'ArrowLeft', 'ArrowLeft', 'Backspace', '7'])
    await app.page.keyboard.press(key)
  await app.press('Simpan Catatan')
  await app.press(/^BudiGG 7001/)
  await expect(app.field('Catatan')).toBeFocused()
  // Types without placing the caret, so the reopened field must have it at the end of the saved
  // note. Only then does the text become NOTE.
  await app.page.keyboard.type(' Asia')
  await app.press('Simpan Catatan')
  await app.sees(`${NOTE} (Wajib Isi)`, rupiah(2 * plain.price))
  // Looks at the latest update again and again, since the screen shows the new note before the
  // request has to arrive. The quantity typed earlier must be in it as well.
  await expect
    .poll(() => sandbox.requestsTo(UPDATE).at(-1)?.body)
    .toEqual({id, qty: '2', note: NOTE})

  await app.press('Hapus produk')
  await app.sees('Apakah anda yakin ingin hapus produk dari keranjang?')
  await app.press('Yakin')
  await app.sees('Yah keranjang kamu kosong', 'Rp 0')
  expect((await app.sent(DELETE)).body).toEqual({id})
  await expect(app.button('Bayar')).toBeDisabled()

  await app.press('Kembali ke Home')
  await expect(app.button(/^Keranjang/)).toBeVisible()
})

test('"Bayar" right after "+" checks out the new quantity, once', async ({app, sandbox}) => {
  sandbox.state.cart.fill(buyerId, [{productId: plain.id, note: NOTE}])
  // Holds back the answer until release() is called, so the double click below surely comes while
  // the first checkout is pending.
  const slowCheckout = sandbox.fail({path: CHECKOUT, hold: true})
  await openCart(app)

  await app.tap(plus(app))
  // Comes right after "+", when the delayed update may not have been sent yet. The checkout must
  // still carry quantity 2.
  await app.tap(app.button('Bayar'))
  await app.sent(CHECKOUT)
  await app.button('Bayar').click({clickCount: 2})
  slowCheckout.release()

  await app.sees('Konfirmasi Pembelian')
  expect(sandbox.requestsTo(CHECKOUT)).toHaveLength(1)
  // The body may hold the lines as a JSON string inside JSON, where the quote is escaped. The
  // optional backslash in the pattern accepts both forms.
  expect(JSON.stringify(sandbox.requestsTo(CHECKOUT)[0]?.body)).toMatch(/qty\\?":2/)
  await app.press('Lanjutkan')
  await expect(app.page).toHaveURL(/screen=Checkout/)
})

test('with a promo, the web checkout is handed the subtotal before it', async ({app, sandbox}) => {
  sandbox.state.cart.fill(buyerId, [{productId: plain.id, note: NOTE}])
  await openCart(app, {WEB_PAYMENT: true})
  await app.press('Makin hemat dengan promo')
  await app.fill('Masukkan kode promo', 'HEMAT20')
  await app.press('Terapkan')
  // HEMAT20 takes Rp20.000 off the total on the screen, while the digest for the web is made over
  // the subtotal without this discount.
  await app.sees(rupiah(plain.price - 20_000))

  await app.press('Bayar')
  const opened = app.page.context().waitForEvent('page')
  await app.press('Lanjutkan')
  const web = await opened

  await expect(web).toHaveURL(/\/checkoutmobile\?product=.+&detail=[0-9a-f]{64}&type=cart$/)
  // The web page shows this button only if the digest was made over the right amount.
  await expect(web.getByText('Bayar Sekarang')).toBeVisible()
  await app.sees('Pilih semua', 'HEMAT20')
  await app.doesNotSee('Konfirmasi Pembelian')
})

test('what the web has taken payment for is gone on the way back, and the rest can follow', async ({
  app,
  sandbox,
}) => {
  const goods = [
    {productId: plain.id, note: NOTE},
    {productId: instant.id, isChecked: false},
  ]
  // With the second line unticked, the first round orders the plain product alone and leaves the
  // other one in the cart.
  sandbox.state.cart.fill(buyerId, goods)
  await openCart(app, {WEB_PAYMENT: true})

  for (const {name} of [plain, instant]) {
    await app.press('Bayar')
    const opened = app.page.context().waitForEvent('page')
    await app.press('Lanjutkan')
    await orderOnWeb(app, await opened)
    await app.doesNotSee(name)
    // Needed after the first round only: the remaining product is still unticked and could not be
    // paid for in the second. After the second round the cart is empty.
    if (name === plain.name) await app.press(`Pilih ${instant.name}`)
  }
  await app.sees('Yah keranjang kamu kosong')
})

test('the banner leads past a long cart to what cannot be bought, which goes at once', async ({
  app,
  sandbox,
}) => {
  // On a screen this small the goods that cannot be bought lie below the visible part. On a taller
  // one the check for the viewport could pass without "Lihat" doing anything.
  await app.page.setViewportSize({width: 360, height: 640})
  await openCart(app)
  await app.sees('Ada 2 produk di keranjang kamu yang tidak bisa diproses.')
  await app.press('Lihat')
  await expect(app.text('Toko sudah tutup')).toBeInViewport()
  await app.sees('Stok Kosong', soldOut.name)

  // Steps up to the heading's parent, so that the "Hapus Semua" pressed next is the one that
  // belongs to this group.
  const header = app.text('Daftar produk tidak bisa diproses').locator('..')
  await app.tap(header.getByText('Hapus Semua'))
  await app.press('Yakin')
  await app.doesNotSee('Lihat', 'Yakin', 'Stok Kosong', 'Toko sudah tutup')
  // The deletion must spare the three lines that can still be bought.
  expect(sandbox.state.cart.of(buyerId).lines).toHaveLength(3)
})

test('a product that is added on a page above the cart is in it on coming back', async ({
  app,
  sandbox,
}) => {
  sandbox.state.cart.fill(buyerId, [{productId: instant.id}])
  await openCart(app)
  await app.press(instant.name)
  await app.press('Tambah ke keranjang')
  await app.press('Lihat Keranjang')

  // The same product was in the cart already, so its line goes from 1 to 2 and no second line
  // appears. The two list requests are the first opening and the return, which must load the cart
  // afresh.
  await expect(app.field('Kuantitas')).toHaveValue('2')
  expect(sandbox.requestsTo(LIST)).toHaveLength(2)
})
