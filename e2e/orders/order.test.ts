/*
 * Takes orders through payment, receipt, review, cancelling and complaint, and checks that the
 * pages around them keep up. The sandbox plays the store and the wallet, so a test pays in the
 * wallet's own window, lets the store act and then looks at the order again. Several tests end
 * with a step back, because a list that was loaded before a change must not show the order in its
 * old state.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../sandbox/cart/seed.ts'
import {orderWithCode} from '../../sandbox/orders/book.ts'
import {demoOrders, firstItemId} from '../../sandbox/orders/seed/demoOrders.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import {withPushes} from '../support/pushes.ts'
import {expect, test} from '../support/test.ts'
import {confirmAndReview} from './orderSteps.ts'

const pageOf = (orderId: string) =>
  ({as: 'buyer', path: `/?screen=TrasactionDetail&id_pesanan=${orderId}`}) as const

/**
 * Needs an order page that shows Bayar. It pays in the window this opens, closes it and then lets
 * the page go hidden and visible again, from which the app learns that the buyer is back. The
 * state is redefined before each event, so a listener that reads it sees the matching value.
 */
async function payInWallet(app: AppDriver) {
  const opened = app.page.context().waitForEvent('page')
  await app.press('Bayar')
  const wallet = await opened
  await wallet.locator('button[value=pay]').click()
  await wallet.getByText('Pembayaran Berhasil').waitFor()
  await wallet.close()
  // Imitates the return to the app, since the test's browser never hides a page by itself.
  await app.page.evaluate(`for (const value of ['hidden', 'visible']) {
    Object.defineProperty(document, 'visibilityState', {value, configurable: true})
    document.dispatchEvent(new Event('visibilitychange'))
  }`)
}

test('a purchase is paid, sent, received and reviewed, and its product shows the review', async ({
  app,
  sandbox,
}) => {
  const {kilat} = demoGoods
  const review = 'Masuk dalam dua menit, mantap'
  // Fills the cart in the state before the app opens, which spares the way through the product
  // page.
  sandbox.state.cart.fill(demoAccounts.buyer.id, [{productId: kilat.id, note: 'ID 70012345'}])
  await app.open({...withPushes(sandbox, 'buyer'), switches: {REVAMP_CART: true}})
  for (const name of [/^Keranjang/, 'Bayar', 'Lanjutkan', 'Pilih Metode Pembayaran', 'Dompetku']) {
    await app.press(name)
  }
  await app.press('Bayar')
  await app.press('Lanjutkan')
  await app.press('Cek Transaksi')
  // The code exists only once the checkout has made a bill, so it is read here, from the newest
  // one. Without a bill the pattern matches nothing on the page and the press fails.
  await app.press(new RegExp(sandbox.state.bills.at(-1)?.code ?? 'no bill'))
  await app.sees('Detail Transaksi')
  await payInWallet(app)
  await app.sees('Pembayaran Diterima', 'Batalkan Pesanan')

  // Has the store act at once, since only a sent order can be confirmed.
  sandbox.otherSide.hurry()
  await confirmAndReview(app, review)

  await app.press('Beli Lagi')
  await app.sees('Detail Produk')
  await app.press('Ulasan')
  await app.sees(review)
})

/**
 * Each change starts from the list named in from. Where no button is given, the change comes from
 * a payment in the wallet.
 */
const CHANGES = [
  {what: 'paid', id: demoOrders.waitingByLink, from: 'Menunggu Pembayaran', button: undefined},
  {what: 'received', id: demoOrders.sent, from: 'Dikirim', button: 'Terima pesanan'},
  {what: 'cancelled', id: demoOrders.kilatLate, from: 'Diproses', button: 'Batalkan Pesanan'},
]

for (const {what, id, from, button} of CHANGES) {
  test(`an order that was ${what} has left its list after the browser's Back`, async ({app}) => {
    await app.open({as: 'buyer'})
    await app.openTab('Akun')
    await app.press(from)
    await app.press(new RegExp(id))
    await app.sees('Ringkasan Pesanan')
    if (button) {
      await app.press(button)
      // The confirmation's button has the same name as the one on the page. Waiting for the
      // question first makes sure that the second press meets the confirmation.
      await app.sees(/^Apakah kamu yakin|^Setelah Anda/)
      await app.press(button)
    } else await payInWallet(app)
    await app.doesNotSee(button ?? 'Bayar')

    await app.page.goBack()
    await app.sees('Riwayat Transaksi')
    // The list holds orders of one state only, so after the change this one no longer belongs in
    // it.
    await app.doesNotSee(id)
  })
}

test('an open order is paid from its page, which then follows its store', async ({
  app,
  sandbox,
}) => {
  const id = demoOrders.waitingByLink
  await app.open(pageOf(id))
  await app.sees('No Pesanan', 'Waktu Transaksi', 'Ringkasan Pesanan', 'Status Order')
  // The order is reported once it is paid: not before, and not a second time when the store's push
  // reloads the page.
  expect(sandbox.requestsTo('/member/gtmstat')).toEqual([])

  await payInWallet(app)
  await app.sees('Pembayaran Diterima', 'Hubungi Penjual')
  await app.doesNotSee('Bayar')
  expect((await app.sent('/member/gtmstat')).body).toEqual({id})

  sandbox.otherSide.hurry()
  sandbox.push({title: 'Toko', body: 'Dikirim', data: {type: 'update_transaction', extraData: id}})
  await app.sees('Terima pesanan')
  expect(sandbox.requestsTo('/member/gtmstat')).toHaveLength(1)
})

test('a buyer confirms receipt, writes a review and is given points', async ({app, sandbox}) => {
  await app.open(pageOf(demoOrders.sent))
  await app.press('Terima pesanan')
  await app.sees('Informasi', /dana pembayaran akan kami teruskan kepada penjual/)
  await app.press('Terima pesanan')
  // Here too the id is that of the item, while the page was opened by the order's code.
  expect((await app.sent('/store/dashboard/updatestat')).body).toEqual({
    transactionid: firstItemId(demoOrders.sent),
    status: '4',
  })

  await app.press('Review')
  await app.press('3 bintang')
  await app.fill('Masukkan review', 'Oke!')
  // Four characters are too few for a review, and the seven of the next text are enough.
  await expect(app.button('Kirim')).toBeDisabled()
  await app.fill('Masukkan review', 'Oke sih')
  await app.press('Kirim')
  expect((await app.sent('/marketplace/review/add')).body).toMatchObject({
    productid: orderWithCode(sandbox.state, demoOrders.sent)?.items[0]?.productId,
    description: 'Oke sih',
    rating: '3',
  })

  await app.sees(
    'Terima kasih telah memberikan ulasan dan selamat kamu telah mendapatkan 25 Di Vevir.',
  )
  await app.press('Klaim')
  // Both buttons must go, so that neither a second review nor a second claim is possible.
  await app.doesNotSee('Review', 'Klaim')
  await app.press('Beli Lagi')
  await app.sees('Detail Produk', 'Naga Langit Pass Bulanan + Bonus Spesial')
})

test('the menu of a sent item leads to its complaint form, and is closed on return', async ({
  app,
  page,
}) => {
  await app.open(pageOf(demoOrders.severalItems))
  await app.press('Menu')
  await app.press('Komplain')
  await app.sees('Ajukan Komplain')
  expect(page.url()).toContain(`transaction_detail_id=${firstItemId(demoOrders.severalItems)}`)

  // The menu was open when the form was entered, and Back must not show it open again.
  await page.goBack()
  await app.sees('Ringkasan Pesanan')
  await app.doesNotSee('Komplain')
})

test('after a cancel, the arrow leads to a history that knows of it', async ({app, sandbox}) => {
  await app.open({as: 'buyer', path: '/?screen=Trasaction'})
  await app.press(new RegExp(demoOrders.kilatLate))
  await app.press('Batalkan Pesanan')
  await app.sees('Apakah kamu yakin ingin membatalkan pesanan?')
  await app.press('Batalkan Pesanan')
  await app.sees('Detail Pembatalan')

  // The history was loaded before the cancel already. Counting its requests first lets the last
  // line prove that the arrow brought a fresh one, and not the old list.
  const loads = sandbox.requestsTo('/member/transactionriwayat').length
  await app.press('Kembali')
  await app.sees('Riwayat Transaksi', 'Dibatalkan')
  await app.sent('/member/transactionriwayat', {count: loads + 1})
})
