/*
 * Buys a single product without the cart and checks both the page and the requests behind it.
 * openProduct and openCheckout bring the buyer to the product or the checkout, and the shared
 * payment steps go on from there. ADD starts the order, UPDATE changes its quantity or note,
 * METHODS is asked again after a new quantity, and PAY ends it. Expected sums are built from the
 * product's price and SERVICE_FEE, plus the method's fee or minus a promo.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {balanceAccount, balanceOf, setBalance} from '../../sandbox/balance/ledger.ts'
import {demoGoods} from '../../sandbox/cart/seed.ts'
import {withThousands} from '../../sandbox/frame/formats.ts'
import {digestOf, HAND_OFF_KEY} from '../../sandbox/payment/keys.ts'
import type {AppDriver, Opening} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'
import {choose, orderOnWeb, payWithPin, writeNote} from './paymentSteps.ts'

const ADD = '/marketplace/buynow/add'
const UPDATE = '/marketplace/buynow/update'
const METHODS = '/marketplace/buynow/checkout'
const CANCEL_PROMO = '/marketplace/buynow/vouchercancel'
const PAY = '/marketplace/payment/payprocessnew'
const ADD_TO_CART = '/marketplace/cart/add'

const {buyer} = demoAccounts
const {instant, kilat, plain} = demoGoods
const SERVICE_FEE = 1000
const NOTE = 'BudiGG, ID 70012345'

type Goods = typeof instant
const rupiah = (amount: number) => `Rp ${withThousands(amount)}`

/**
 * opening is spread last, so a caller can add switches and also replace the account or the path.
 */
const openProduct = (app: AppDriver, goods: Goods, opening?: Opening) =>
  app.open({as: 'buyer', path: `/?screen=ProductDetail&slug=${goods.slug}`, ...opening})

async function openCheckout(app: AppDriver, goods: Goods, opening?: Opening) {
  await openProduct(app, goods, opening)
  await app.press('Beli Langsung')
  await app.sees('Pesananmu')
}

async function applyPromo(app: AppDriver, code: string) {
  await app.fill('Masukkan kode promo', code)
  await app.press('Terapkan')
}

test('a guest gets from the home to a paid order, signing in on the way', async ({app}) => {
  await app.open()
  // Presses a price, for example 'Rp 25.000,-'. The anchors leave out longer texts that only
  // contain one.
  await app.press(/^Rp [\d.]+,-$/)
  await app.press('Beli Langsung')
  await app.signIn()
  // Signing in leads back to the product and not on to the checkout, so the button is pressed
  // again.
  await app.press('Beli Langsung')
  await writeNote(app, NOTE)
  await choose(app, 'Do Zevi')
  await payWithPin(app, buyer.pin)
  await app.sees('Pembayaran Berhasil!')
})

test('a product goes into the cart, until that holds ten stores', async ({app, sandbox}) => {
  sandbox.state.cart.fill(buyer.id, [])
  await openProduct(app, kilat)
  await app.press('Tambah ke keranjang')
  await app.sees('Berhasil ditambahkan ke Keranjang!')
  expect((await app.sent(ADD_TO_CART)).body).toEqual({id: kilat.id, qty: '1'})
  await app.press('Tutup')
  await expect(app.button(/^Keranjang/)).toHaveText('1')

  const products = [...sandbox.state.catalogue.products.values()]
  // A Map keeps one entry per key, so each store is left with its last product, and ten lines mean
  // ten stores. The store of kilat is taken out, because the product must come from an eleventh
  // store to go over the limit.
  const oneOfEachStore = new Map(products.map(product => [product.storeId, product.id]))
  oneOfEachStore.delete(kilat.storeId)
  const lines = [...oneOfEachStore.values()].slice(0, 10).map(productId => ({productId}))
  sandbox.state.cart.fill(buyer.id, lines)
  await app.press('Tambah ke keranjang')
  await app.sees(/^Produk anda telah melebihi 10 toko\. Silahkan selesaikan/)
  // The one request is the successful add from before. The app refuses the eleventh store without
  // asking the server.
  expect(sandbox.requestsTo(ADD_TO_CART)).toHaveLength(1)
  await app.press('Lihat Keranjang')
  await app.sees('Keranjang Belanja')
})

test('buying at once asks for the note, and takes the total from the balance', async ({
  app,
  sandbox,
}) => {
  const total = kilat.price + SERVICE_FEE
  // Exactly the total, the smallest balance that can pay. It leaves 0 at the end.
  setBalance(sandbox.state.ledger, balanceAccount(buyer.id), total)
  await openCheckout(app, kilat)
  expect((await app.sent(ADD)).body).toEqual({id: kilat.id, qty: '1'})
  // The app sends the id back as the number that the server has sent.
  expect((await app.sent(METHODS)).body).toEqual({
    data: [{id: Number(kilat.id), qty: 1, note: '-', check: 1}],
  })

  // The note comes before the method, and the method before the payment. Each press made too early
  // names the step that is missing.
  await app.press('Pilih Metode Pembayaran')
  await app.sees('Silakan masukkan catatan terlebih dahulu')
  await writeNote(app, NOTE)
  expect((await app.sent(UPDATE)).body).toEqual({id: kilat.id, qty: '1', notes: NOTE})
  await app.press('Bayar')
  await app.sees('Silakan pilih metode pembayaran terlebih dahulu')

  await choose(app, 'Do Zevi')
  await app.sees('Biaya Admin Do Zevi', rupiah(total))
  await payWithPin(app, buyer.pin)
  await app.sees('Pembayaran Berhasil!')
  // Comparing the keys as an array also fixes the order in which the fields are sent.
  expect(Object.keys((await app.sent(PAY)).body)).toEqual([
    'id',
    'type',
    'token',
    'variationid',
    'pin',
  ])
  expect(balanceOf(sandbox.state.ledger, balanceAccount(buyer.id))).toBe(0)

  // The result outlasts a reload, whereas a checkout that is not yet paid does not.
  await app.page.reload()
  await app.sees('Pembayaran Berhasil!')
})

test('a balance that is one short pays nothing, and a refusal leaves the checkout', async ({
  app,
  sandbox,
}) => {
  // One rupiah less than the total. The app notices this itself, so no payment request goes out.
  setBalance(sandbox.state.ledger, balanceAccount(buyer.id), instant.price + SERVICE_FEE - 1)
  await openCheckout(app, instant)
  await choose(app, 'Do Zevi')
  await app.press('Bayar')
  await app.sees('Saldo/point tidak mencukupi. Silakan isi ulang terlebih dahulu.')
  expect(sandbox.requestsTo(PAY)).toEqual([])

  // The refusal carries a transaction code, but with status false the app must not treat it as an
  // order. Since it happens once, the same checkout can be paid right afterwards.
  const refusal = {status: false, message: 'Bank sibuk', data: [{transaction_code: 'INV9'}]}
  sandbox.fail({path: PAY, times: 1, body: refusal})
  await choose(app, 'Bank Samudra', 'Do Zevi')
  await app.press('Bayar')
  await app.press('Lanjutkan')
  await app.sees('Bank sibuk', 'Pesananmu')

  await app.press('Bayar')
  await app.press('Lanjutkan')
  await app.sees('Yuk, selesaikan pembayaran!')
})

test('quick presses are one change, and a promo lasts until the method changes', async ({
  app,
  sandbox,
}) => {
  await openCheckout(app, instant)
  await choose(app, 'Do Zevi')
  // Three quick presses take the quantity from 1 to 4. They are gathered into one update with '4',
  // instead of one each for 2, 3 and 4.
  await app.tap(app.button('Tambah jumlah'), {clickCount: 3})
  expect((await app.sent(CANCEL_PROMO)).body).toEqual({variationid: instant.id})
  // The first request for the methods belongs to the opening of the checkout, so the new quantity
  // is in the second.
  expect((await app.sent(METHODS, {count: 2})).body).toMatchObject({data: [{qty: 4}]})
  expect(sandbox.requestsTo(UPDATE).map(request => request.body.qty)).toEqual(['4'])

  const total = 4 * instant.price + SERVICE_FEE
  await app.press('Makin hemat dengan promo')
  await applyPromo(app, 'LEBARAN')
  await app.sees('Kode promo sudah berakhir')
  await applyPromo(app, 'HEMAT20')
  await app.sees('Kamu dapat diskon Rp 20.000', '-Rp 20.000', rupiah(total - 20_000))

  // A new method drops the promo: the sum is the full total plus the bank's fee of 2.500, without
  // the 20.000 off.
  await choose(app, 'Bank Samudra', 'Do Zevi')
  await app.sees('Makin hemat dengan promo', rupiah(total + 2500))
})

test('a reload has no order to pay, and leads back to the shop', async ({app, page}) => {
  await openCheckout(app, instant)
  await page.reload()
  await app.sees('Data tidak ditemukan')
  await app.doesNotSee('Bayar')
  await app.press('Belanja Lagi')
  await app.sees('Game Populer')
})

test('the web takes over the payment, without a method', async ({app, sandbox, page}) => {
  await openCheckout(app, plain, {switches: {WEB_PAYMENT: true}})
  await writeNote(app, NOTE)
  await app.doesNotSee('Metode Pembayaran')
  await app.press('Bayar')
  const opened = page.context().waitForEvent('page')
  await app.press('Lanjutkan')

  const {id, date, signature} = sandbox.state.cart.of(buyer.id, 'buyNow').handOff
  // The id, date and signature belong to this order, so they are read from the sandbox. The digest
  // covers the bare product price, without the service fee.
  const detail = await digestOf(id, plain.price, HAND_OFF_KEY, date)
  await expect(await opened).toHaveURL(
    `${sandbox.url}/market/checkoutmobile?product=${signature}&detail=${detail}&type=buyNow`,
  )
  await app.sees('Pesananmu')
  expect(sandbox.requestsTo(PAY)).toEqual([])

  // Until the order is placed on the web, the checkout stays as it was. Afterwards it points to
  // the history and no longer offers to pay, so the order is not paid twice.
  await orderOnWeb(app, await opened)
  await app.sees(/cek dulu Riwayat Transaksi/)
  await app.doesNotSee('Bayar')
})
