/*
 * Takes a buyer's top-ups from the balance page through the form to a bill or result, and on to
 * the history. choose opens the page and fills in the form, and the tests then press payButton
 * themselves. The amount is typed as plain digits and shown with separators. The method's fee is
 * added to what the buyer pays, but not to what the balance gains.
 */
import {createHash} from 'node:crypto'

import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {balanceAccount, balanceOf} from '../../sandbox/balance/ledger.ts'
import {billPath} from '../../sandbox/payment/bills.ts'
import {PAYMENT_KEY} from '../../sandbox/payment/keys.ts'
import {methodNamed} from '../../sandbox/payment/methods.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'
import {AMOUNT, fillInTopUp} from './balanceSteps.ts'

const TOP_UP = '/marketplace/topup/payprocess'
const {buyer} = demoAccounts

async function choose(app: AppDriver, method: string) {
  await app.open({as: 'buyer', path: '/?screen=Balance'})
  await app.sees('TU5003')
  await app.press('Top Up')
  await fillInTopUp(app, '200000', method)
}

const payButton = (app: AppDriver) => app.button('Top Up')

test('a top-up by transfer waits in the history until its bill is paid', async ({app, sandbox}) => {
  // Reads the ledger anew at each call, so that later values can be compared with the one from
  // before the top-up.
  const balance = () => balanceOf(sandbox.state.ledger, balanceAccount(buyer.id))
  const before = balance()
  await choose(app, 'Bank Samudra')
  await expect(app.field(AMOUNT)).toHaveValue('200.000')
  await app.sees('Rp 200.000', 'Rp 2.500', 'Rp 202.500')
  expect((await app.sent('/marketplace/payment/listall')).query).toEqual({denom: '200000'})
  await app.tap(payButton(app))

  const {id} = methodNamed('Bank Samudra')
  // The token is a SHA-256 digest over these parts, in this order. The amount is the one without
  // the fee, 200000 and not 202500, just like the total in the request.
  const signed = `mobile-${PAYMENT_KEY}-${id}-200000-${buyer.id}`
  const token = createHash('sha256').update(signed).digest('hex')
  expect((await app.sent(TOP_UP)).body).toEqual({id, total: '200000', type: 'mobile', token})
  await app.sees('Lakukan Pembayaran Dalam', 'Jumlah Transfer', 'Rp 202.500,-', 'Cara Pembayaran')

  await app.press('Cek Pembayaran')
  await app.press('Menunggu Pembayaran')
  await app.sees('Top Up Do Zevis - 200.000')
  expect(balance()).toBe(before)

  const bill = sandbox.state.bills.at(-1)
  if (!bill) throw new Error('The top-up has left no bill')
  const body = new URLSearchParams({action: 'pay'})
  // The bill is paid directly at the sandbox, outside the page, so the app finds out when it shows
  // the history again.
  await sandbox.app.request(billPath(bill), {method: 'POST', body})
  await app.press('Dana Masuk')
  await app.sees(bill.code, 'Top Up Do Zevis - 200.000')
  expect(balance()).toBe(before + 200_000)

  await app.press('Top Up')
  // The 200.000 of the finished top-up must not come back into a new form.
  await expect(app.field(AMOUNT)).toHaveValue('')
  await app.sees('Pilih Metode Pembayaran')
})

test('OVO asks for a number, and a reload of its result gives way to the history', async ({
  app,
  page,
}) => {
  await choose(app, 'OVO')
  await app.sees('Rp 3.000', 'Rp 203.000')
  await app.tap(payButton(app))
  // A number that starts with 02 is refused, and the same form then accepts one that starts with
  // 08.
  await app.fill('08XXXXXXXXXX', '0212345678')
  await app.press('Lanjutkan')
  await app.sees('Nomor ponsel tidak valid')

  await app.fill('08XXXXXXXXXX', '081234567890')
  await app.press('Lanjutkan')
  await app.sees(/Pembayaran telah selesai/, 'Sebesar', 'Rp 203.000,-')

  await page.reload()
  await app.sees('Riwayat Saldo', 'Top Up Do Zevis - 200.000')
  await app.doesNotSee(/Pembayaran telah selesai/)
})

test('the browser’s Back leads from the result to the history, and empties a form', async ({
  app,
  page,
}) => {
  await choose(app, 'QRIS')
  // This Back leaves a form that is filled in but not sent. The later one leaves a result, and
  // must skip the form behind it.
  await page.goBack()
  await app.press('Top Up')
  await expect(app.field(AMOUNT)).toHaveValue('')

  await fillInTopUp(app, '50000', 'QRIS')
  await app.tap(payButton(app))
  await app.sees('Klik QR untuk memperbesar')
  await page.goBack()
  await app.sees('Riwayat Saldo', 'Top Up Do Zevis - 50.000')
})

test('a QR code that did not come can be asked for again', async ({app, page}) => {
  await choose(app, 'QRIS')
  await app.sees('Rp 1.400', 'Rp 201.400')
  // Kept in a constant because unroute finds the route by the same function.
  const isQrCode = ({pathname}: URL) => pathname.includes('/payment/qr/')
  await page.route(isQrCode, route => route.abort())
  await app.tap(payButton(app))
  await app.sees('Kode QR gagal dimuat')

  await page.unroute(isQrCode)
  await app.press('Coba Lagi')
  await app.sees('Klik QR untuk memperbesar')
})
