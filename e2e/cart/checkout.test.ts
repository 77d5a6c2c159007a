/*
 * Takes a cart with one product through the two checkouts, which the REVAMP_CART switch chooses
 * between. The helpers go as far as the checkout or the payment, and each test then follows one
 * method to its end: a virtual account, a QR code, a link, a PIN or a phone number. newestBill
 * gives the sandbox's side of the payment, against which the page, the clipboard and the requests
 * are compared.
 */
import {createHash} from 'node:crypto'
import type {Page} from '@playwright/test'
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../sandbox/cart/seed.ts'
import {rupiah} from '../../sandbox/frame/formats.ts'
import {PAYMENT_KEY} from '../../sandbox/payment/keys.ts'
import {methodNamed} from '../../sandbox/payment/methods.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import type {ServedSandbox} from '../support/serveSandbox.ts'
import {expect, test} from '../support/test.ts'
import {payOnBillPage} from './paymentSteps.ts'

const PAY = '/marketplace/payment/payprocessnew'
const CONFIRMATION = '/marketplace/checkout/paymentconfirmation'
const WAITING = 'Yuk, selesaikan pembayaran!'

const {buyer} = demoAccounts
const {instant} = demoGoods
const SERVICE_FEE = 1000
const TOTAL = instant.price + SERVICE_FEE

// Runs before the tests of both groups, so each finds exactly one line in the cart and TOTAL
// holds. void drops what fill returns.
test.beforeEach(({sandbox}) => void sandbox.state.cart.fill(buyer.id, [{productId: instant.id}]))

/**
 * The last bill in the list is the newest, so this is of use only after a payment has been
 * started. It throws when there is none, so callers can read its fields without a check.
 */
function newestBill(sandbox: ServedSandbox) {
  const bill = sandbox.state.bills.at(-1)
  if (!bill) throw new Error('Nothing is owed')
  return bill
}

async function openRevampedCheckout(app: AppDriver) {
  await app.open({as: 'buyer', switches: {REVAMP_CART: true}})
  await app.press(/^Keranjang/)
  await app.press('Bayar')
  await app.press('Lanjutkan')
  await app.sees('Pesananmu', 'Ringkasan Transaksi')
}

/**
 * Stops right after the purchase is confirmed. For some methods nothing has been paid by then: Do
 * Zevi still wants the PIN, and BayarNanti a second confirmation.
 */
async function payRevamped(app: AppDriver, method: string) {
  await openRevampedCheckout(app)
  await app.press('Pilih Metode Pembayaran')
  await app.press(method)
  await app.press('Bayar')
  await app.sees('Konfirmasi Pembelian')
  await app.press('Lanjutkan')
}

/**
 * Ends with the method chosen and the checkout in front. Pressing 'Bayar' is left to the test.
 */
async function chooseInLegacyCheckout(app: AppDriver, method: string) {
  await app.open({as: 'buyer', switches: {REVAMP_CART: false}})
  await app.press(/^Keranjang/)
  await app.press('Beli')
  await app.press('Konfirmasi')
  await app.sees('Ringkasan Pesanan', 'Sub total', 'Total Pembayaran')
  await app.press('Pilih Pembayaran')
  await app.sees('Pilih Metode Pembayaran')
  await app.press(method)
  await app.sees('Metode Pembayaran')
}

/**
 * The browser lets a page read the clipboard only with permission, so the tests grant it before
 * they open the app.
 */
const clipboard = (page: Page) => page.evaluate('navigator.clipboard.readText()')

test.describe('the revamped checkout', () => {
  test('a payment that the end of the session refuses can be made after signing in', async ({
    app,
    sandbox,
  }) => {
    // Only the first payment meets the ended session, so the later attempt goes through.
    sandbox.fail({path: PAY, status: 401, times: 1})
    await payRevamped(app, 'QRIS')
    await app.press('Masuk')
    await app.signIn()
    await app.sees('Ringkasan Transaksi')

    // Back leads to the cart, whose two presses open the checkout again, and the second 'Bayar' is
    // the one that pays. The method is not chosen again, so it must have survived the sign-in.
    await app.back()
    await app.press('Bayar')
    await app.press('Lanjutkan')
    await app.sees('Ringkasan Transaksi')
    await app.press('Bayar')
    await app.press('Lanjutkan')
    await app.sees(WAITING)
  })

  test('ends with a virtual account, which is then paid', async ({app, sandbox, page, context}) => {
    await context.grantPermissions(['clipboard-read', 'clipboard-write'])
    await openRevampedCheckout(app)
    // The admin fee is free as long as no method is chosen. Bank Samudra then adds 2.500.
    await app.sees('Sub Total Produk (1)', 'Biaya Admin', 'Gratis', rupiah(TOTAL))
    await app.press('Bayar')
    await app.sees('Silakan pilih metode pembayaran')

    await app.press('Pilih Metode Pembayaran')
    await app.press('Bank Samudra')
    await app.sees('Biaya Admin Bank Samudra', rupiah(TOTAL + 2500))
    await app.press('Bayar')
    await app.press('Lanjutkan')

    await app.sees(WAITING, 'Detail Pembayaran', 'Cara Pembayaran', 'Detik', rupiah(TOTAL + 2500))
    const {code, number} = newestBill(sandbox)
    const {id} = methodNamed('Bank Samudra')
    // The digest covers the bill's code and TOTAL. The bank's fee stays out of it, although the
    // page shows TOTAL + 2500.
    const token = createHash('sha256')
      .update(`mobile-${PAYMENT_KEY}-${id}-${code}-${TOTAL}`)
      .digest('hex')
    // Comparing the whole list proves that there was one payment request, with no further fields.
    expect(sandbox.requestsTo(PAY).map(({body}) => body)).toEqual([{id, type: 'mobile', token}])
    expect(sandbox.requestsTo(CONFIRMATION)).toEqual([])

    await app.press('Copy')
    await app.sees('Nomor rekening tersalin!')
    expect(await clipboard(page)).toBe(number)
    await app.press('ATM')
    await app.sees(`3. Masukkan nomor ${number}.`)

    // Once there is a bill, a reload brings it back. Before the payment, a reload finds no order.
    await page.reload()
    await app.sees(WAITING, number, code)

    const billPage = await context.newPage()
    // The bill is paid in a page of its own, at the address from the sandbox's latest notice. The
    // app's page is then reloaded to show the new state.
    await billPage.goto(sandbox.billNotices.at(-1)?.address ?? '')
    await payOnBillPage(billPage)
    await page.reload()
    await app.sees('Pembayaran Berhasil!', code)
    await app.doesNotSee(number)

    await app.press('Cek Transaksi')
    await app.sees('Riwayat Transaksi')
  })

  test('ends with a QR code that enlarges, and Back leads home', async ({app, page}) => {
    await payRevamped(app, 'QRIS')
    await app.sees(WAITING, 'Klik QR untuk memperbesar')
    await app.press('Perbesar kode QR')
    await app.press('Tutup')

    await page.goBack()
    // The cart's button has no count, because the ordered line has left the cart.
    await expect(app.button(/^Keranjang/)).toHaveText('')
    await app.doesNotSee('Pesananmu', WAITING)
  })

  for (const method of ['Dompetku', 'BayarNanti']) {
    test(`ends with the link of ${method}`, async ({app, sandbox, context}) => {
      await payRevamped(app, method)
      // This method asks once more, and no payment request may leave before that is accepted.
      if (method === 'BayarNanti') {
        await app.sees('Perhatian')
        expect(sandbox.requestsTo(PAY)).toEqual([])
        await app.press('Lanjutkan')
      }
      await app.sees(WAITING)

      // The wait starts before the press, because the new page could otherwise open unnoticed.
      const opened = context.waitForEvent('page')
      await app.press('Bayar')
      await payOnBillPage(await opened)
      expect(newestBill(sandbox).status).toBe('paid')
    })
  }

  test('takes the balance after the PIN', async ({app}) => {
    await payRevamped(app, 'Do Zevi')
    await app.givePin(buyer.pin)

    await app.sees('Pembayaran Berhasil!', 'Do Zevi', rupiah(TOTAL))
    // The payment request carries the PIN, so it can leave only after the PIN has been entered.
    expect((await app.sent(PAY)).body).toMatchObject({pin: buyer.pin})
    await app.press('Belanja Lagi')
    await app.press(/^Keranjang/)
    await app.sees('Yah keranjang kamu kosong')
  })

  test('leads back to the cart after a reload', async ({app, page}) => {
    await openRevampedCheckout(app)
    await page.reload()
    await app.sees('Data tidak ditemukan')
    await app.doesNotSee('Bayar')
    await app.press('Lihat Keranjang')
    await app.sees('Keranjang Belanja', instant.name)
  })
})

test.describe('the legacy checkout', () => {
  test('asks for the OVO number, again after a refusal', async ({app, sandbox}) => {
    await chooseInLegacyCheckout(app, 'OVO')
    await app.press('Bayar')
    await app.sees('Masukkan nomor OVO kamu')
    await app.fill('08XXXXXXXXXX', '081234567890')

    // The refusal is in the body and not an HTTP error. The question stays open with the number
    // still in it, so the next press needs no typing.
    sandbox.fail({path: PAY, times: 1, body: {status: false, message: 'Nomor tidak terdaftar'}})
    await app.press('Lanjutkan')
    await app.sees('Nomor tidak terdaftar', 'Masukkan nomor OVO kamu')

    // Held back so that the hint to look at the phone can be seen. Without this, the result could
    // replace it before the check.
    const approval = sandbox.fail({path: PAY, hold: true})
    await app.press('Lanjutkan')
    await app.sees('Silakan periksa aplikasi OVO kamu')
    approval.release()

    await app.sees('Konfirmasi Pembayaran', 'Transaksi berhasil dengan kode:', 'Sebesar')
    await app.sees(newestBill(sandbox).code)
    // The first request is the refused one. The second, approved one must carry the same number.
    expect((await app.sent(PAY, {count: 2})).body).toEqual({
      id: methodNamed('OVO').id,
      type: 'mobile',
      token: expect.any(String),
      phone: '081234567890',
    })
  })

  test('ends with an account to copy, and after a reload leads to the order', async ({
    app,
    sandbox,
    page,
    context,
  }) => {
    await context.grantPermissions(['clipboard-read', 'clipboard-write'])
    await chooseInLegacyCheckout(app, 'Bank Cendana')
    await app.press('Bayar')
    await app.sees('Silakan lakukan pembayaran ke:', 'Jumlah Transfer')

    const {code, number, total} = newestBill(sandbox)
    // Bank Cendana's fee of 4.000 is part of the bill's total.
    expect(total).toBe(TOTAL + 4000)
    // Each row has the text to press, what the clipboard must then hold, and the message. The
    // amount is shown formatted but copied as plain digits, such as 51000, while the code and the
    // number are copied as shown.
    for (const [shown, copied, message] of [
      [code, code, 'Kode transaksi tersalin!'],
      [number, number, 'Nomor rekening tersalin!'],
      [`${rupiah(total)},-`, String(total), 'Jumlah transfer tersalin!'],
    ] as const) {
      await app.press(shown)
      await app.sees(message)
      expect(await clipboard(page)).toBe(copied)
    }

    await page.reload()
    await app.sees('Data tidak ditemukan')
    // Without its data, the page must not claim that the payment is finished. The order itself is
    // still found in the history.
    await app.doesNotSee(/Pembayaran telah selesai/)
    await app.press('Riwayat Transaksi')
    await app.sees(code)
    await app.back()
    await app.press('Belanja Lagi')
    await expect(app.button(/^Keranjang/)).toBeVisible()
  })
})
