/*
 * Checks what a payment request contains, and what the member reads and sees after each kind of
 * answer. Most tests prepare a reply in the sandbox, run `payTask` with the shared `order`, and
 * then look at the snackbar, the two callbacks and the recorded requests. The main rule under test
 * is the difference between a payment that surely failed and one whose outcome is unknown. The
 * last two tests render the app, because they follow the navigation.
 */
import {waitFor} from '@testing-library/react-native'

import {apiClient} from '@/core/api/clients'
import {MP_BUY_NOW_ADD, MP_BUY_NOW_CHECKOUT, MP_PAYMENT_PROCESS} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {aDashboardData, sIsMember} from '@/core/member/cells'
import {activateSession, endSession} from '@/core/member/session'
import {goBack, openRoute} from '@/core/navigation/openRoute'
import {aSnackbar, showSnackbar} from '@/core/snackbar'
import {readCell, writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {chosenMethod, paymentList} from '@/testing/paymentList'
import {currentRoute, perform, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../../../sandbox/cart/seed.ts'
import {buyNowCheckoutBody} from '../checkoutRequest'
import {methodsOf} from '../rules'
import {CHECK_ORDERS, PAYMENT_FAILED, PAYMENT_UNKNOWN} from '../texts'
import {paymentListShape} from '../types'
import {getSnapUrl, payProcessBuyNow} from './paymentApi'
import {aTokenPayment, followPaymentKey} from './paymentKey'
import {payTask, type Payable} from './payTask'

const sandbox = setUpSandbox()
const path = MP_PAYMENT_PROCESS
const method = chosenMethod({transaction_code: 'TRX001', transaction_total: 1})
/**
 * Fixed input for the two signature tests, whose expected tokens are written out. Its total is
 * deliberately unlike the totals used there.
 */
const payment = {
  method,
  tokenPayment: 'AbCdEfGhIjKlMnOpQrStUvWxYz012345',
  session: demoAccounts.buyer.token,
}
const data = [{transaction_code: 'T1'}]

/**
 * The usual payment of the cart. Tests that need another course spread it and replace `send`,
 * while the callbacks stay the same mocks.
 */
const order: Payable = {
  send: sent => getSnapUrl(sent, []),
  failureText: PAYMENT_FAILED,
  onPaid: jest.fn(),
  onUnknown: jest.fn(),
  resultRoute: () => ({name: 'PaymentConfirmation', params: undefined}),
}
const pay = () => runTask(payTask, order, {method})
/**
 * Gives the fields as pairs, so a comparison also covers their order.
 */
const sentFields = () => Object.entries(sandbox.requestsTo(path)[0]?.body ?? {})
const snackbar = () => readCell(aSnackbar)?.text

// The mocks live as long as the file, so calls from one test would be counted in the next.
beforeEach(() => {
  jest.mocked(order.onPaid).mockClear()
  jest.mocked(order.onUnknown).mockClear()
  signInAs('buyer')
})
// Without this, the fake clock of the slow answers would stay on for the tests that wait in real
// time.
afterEach(() => jest.useRealTimers())

// The list says 150000.50, so 150000 is signed, and not the total of 1 in the chosen method. The
// empty PIN must be missing from the fields altogether.
test("the cart signs the whole part of the first method's total, and sends no empty field", async () => {
  const list = paymentList({Bank: [{payment_method_id: 1, transaction_total: '150000.50'}]})
  await getSnapUrl({...payment, pin: '', phone: '081234567'}, list)
  expect(sentFields()).toEqual([
    ['id', '7'],
    ['type', 'mobile'],
    ['token', '48b949242e9a6770ad7a0e26e91f2909faa1cb4436a9d2920a72e8970c8884a2'],
    ['phone', '081234567'],
  ])
})

// The first two fields are left out of the comparison, which begins at the token.
test('buying at once signs the subtotal with its decimals, and names the variation', async () => {
  const line = {product_variation_id: '31', transaction_subtotal: '150000.50'}
  await payProcessBuyNow({...payment, pin: '123456'}, line)
  expect(sentFields().slice(2)).toEqual([
    ['token', '20556173a68ca9714a217d194d04363f3b3b4180d40d3010da0a352f00baf96c'],
    ['variationid', '31'],
    ['pin', '123456'],
  ])
})

// `undefined` stands for a successful payment, which needs a record in `data`. A `status` of false
// is a refusal even with a record beside it. A 504 leaves the outcome open even when its body says
// yes, and so do a cut connection and an unreadable body.
test.each([
  [{body: {status: true, data}}, undefined],
  [{body: {data}}, undefined],
  [{body: {status: false, message: 'X', data}}, 'X'],
  // The money may be gone, so none of these may look like a refusal.
  [{body: {status: true, message: 'Pembayaran berhasil', data: []}}, PAYMENT_UNKNOWN],
  [{body: {status: true, message: 'OK', data: []}}, PAYMENT_UNKNOWN],
  [{body: {status: true, data: []}}, PAYMENT_UNKNOWN],
  [{body: {status: true, message: 'Silakan bayar', data: [[]]}}, PAYMENT_UNKNOWN],
  [{body: {status: true, message: 'Pembayaran berhasil', data: null}}, PAYMENT_UNKNOWN],
  [{body: {}}, PAYMENT_UNKNOWN],
  [{status: 404, body: {status: false, message: 'X'}}, 'X'],
  [{status: 400, body: {message: 'X', data: []}}, 'X'],
  [{status: 504, body: {message: 'X', data: []}}, PAYMENT_UNKNOWN],
  [{status: 500, body: {status: false}}, PAYMENT_FAILED],
  [{status: 504, body: {status: true, data}}, PAYMENT_UNKNOWN],
  [{cut: true}, PAYMENT_UNKNOWN],
  [{brokenBody: true}, PAYMENT_UNKNOWN],
])('after %j the member reads: %s', async (reply, message) => {
  sandbox.fail({path, ...reply})
  const isPaid = message === undefined
  // An old message is put up first, so the successful cases also prove that a new try clears it.
  showSnackbar('The error of the try before')

  expect(Boolean(await pay())).toBe(isPaid)
  expect(snackbar()).toBe(message)
  expect(order.onPaid).toHaveBeenCalledTimes(isPaid ? 1 : 0)
  expect(order.onUnknown).toHaveBeenCalledTimes(message === PAYMENT_UNKNOWN ? 1 : 0)
  // One press means one request, even after a lost answer. A silent second try could charge the
  // member twice.
  expect(sandbox.requestsTo(path)).toHaveLength(1)
})

// Here the server accepts the request but sends a sentence and no record. Its words are shown with
// the advice to check the orders below them. No screen is rendered, so "closes" is measured by the
// call of `onUnknown`.
test.each([
  [{status: true, message: 'Stok baru saja habis'}, 'stays'],
  [{message: 'Transaksi gagal diproses'}, 'stays'],
  [{status: true, message: 'Masih ada pesanan yang menunggu pembayaran'}, 'closes'],
])('words in place of a record (%j) are read, and the checkout %s', async (answer, checkout) => {
  sandbox.fail({path, body: {...answer, data: []}})
  await pay()
  expect(snackbar()).toBe(`${answer.message}\n${CHECK_ORDERS}`)
  expect(order.onUnknown).toHaveBeenCalledTimes(checkout === 'closes' ? 1 : 0)
})

test('words in place of a record are not shown to the next member', async () => {
  sandbox.fail({path, body: {status: true, message: 'Stok baru saja habis', data: []}})
  // The member changes after the answer has arrived but before the task gets it, so the task goes
  // on under another session.
  const send: Payable['send'] = async sent => {
    const answer = await getSnapUrl(sent, [])
    endSession()
    signInAs('seller')
    return answer
  }
  await runTask(payTask, {...order, send}, {method})
  expect(snackbar()).toBeUndefined()
})

// The accepted wait ends somewhere between 89 and 600 seconds; the test doesn't fix the exact
// limit.
test.each([
  [40, undefined],
  [89, undefined],
  [600, PAYMENT_UNKNOWN],
])('a yes that takes %d seconds ends in the message: %s', async (seconds, message) => {
  jest.useFakeTimers()
  sandbox.fail({path, delayMs: seconds * 1000, body: {status: true, data}})
  // The message is read as soon as the task ends. The clock runs on to 601 seconds, and by then a
  // snackbar may have gone.
  const paying = pay().then(isPaid => [Boolean(isPaid), snackbar()])
  await jest.advanceTimersByTimeAsync(601_000)

  expect(await paying).toEqual([message === undefined, message])
  expect(sandbox.requestsTo(path)).toHaveLength(1)
})

test('the server takes a payment from the balance, and the wallet follows', async () => {
  const id = String(demoGoods.instant.id)
  await send(apiClient, {path: MP_BUY_NOW_ADD, form: {id, qty: 1}})
  const checkout = await send(apiClient, {
    path: MP_BUY_NOW_CHECKOUT,
    jsonText: buyNowCheckoutBody({id, qty: 1, note: ''}, 'Voucher'),
    expects: paymentListShape,
  })
  const coins = checkout?.data?.flatMap(methodsOf)[0] ?? method
  const total = Number(coins.transaction_total)
  // The subtotal is the total without the service fee: a total of 51000 with a fee of 1000 gives
  // 50000.
  const line = {product_variation_id: id, transaction_subtotal: total - coins.layanan_fee}

  const buying: Payable = {...order, send: sent => payProcessBuyNow(sent, line)}
  await runTask(payTask, buying, {method: coins, pin: '123456'})
  expect(snackbar()).toBeUndefined()
  // The buyer starts with 1250000, so a total of 50000 must leave 1200000. The wallet may follow
  // only after the task has ended, hence the wait.
  await waitFor(() => expect(readCell(aDashboardData)?.saldo).toBe(1_250_000 - total))
})

// A 401 counts as a definite failure and not as an unknown outcome, though it also signs the
// member out.
test('a refused session ends, and the payment is said to have failed', async () => {
  sandbox.fail({path, status: 401, body: ''})
  await pay()
  expect([readCell(sIsMember), snackbar()]).toEqual([false, PAYMENT_FAILED])
})

test('whoever signs in anew before the payment could go out has to press again', async () => {
  // The session changes once the task has already prepared `sent`, so the two no longer match and
  // no request may leave.
  const send: Payable['send'] = sent => {
    activateSession('a new token')
    return getSnapUrl(sent, [])
  }
  await runTask(payTask, {...order, send}, {method})
  expect([snackbar(), sandbox.requestsTo(path)]).toEqual([PAYMENT_FAILED, []])
})

test("nothing goes out without a key, and the document's key is enough", async () => {
  // Removes any key that an earlier test or the sign-in has left.
  writeCell(aTokenPayment, '')
  await sandbox.setSwitches({GENERATE_TOKEN: false})
  followPaymentKey()
  await pay()
  expect([snackbar(), sandbox.requestsTo(path)]).toEqual([PAYMENT_FAILED, []])

  await sandbox.setSwitches({GENERATE_TOKEN: true})
  followPaymentKey()
  // The second call is intended: the last line of this test expects a single token request for
  // both.
  followPaymentKey()
  await waitFor(() => expect(readCell(aTokenPayment)).not.toBe(''))
  await pay()
  expect(sandbox.requestsTo(path)).toHaveLength(1)
  expect(sandbox.requests.filter(request => request.path.includes('/token/'))).toHaveLength(1)
})

test('the result takes the place of the checkout, so Back leads to the tabs', async () => {
  sandbox.fail({path, body: {status: true, data}})
  await renderApp({as: 'buyer'})
  // Remembered before the checkout opens, to compare with the place where Back ends.
  const home = currentRoute().name
  await perform(() => openRoute('Checkout'))
  await routeOpens('Checkout')

  await pay()
  await routeOpens('PaymentConfirmation')
  await perform(goBack)
  expect(currentRoute().name).toBe(home)
})

test('the result leaves the screen to which the member has gone on', async () => {
  // The answer is held back until `release`, which gives the member time to leave the checkout
  // during the payment.
  const answer = sandbox.fail({path, hold: true, body: {status: true, data}})
  await renderApp({as: 'buyer'})
  await perform(() => openRoute('Checkout'))
  const paying = pay()
  await perform(goBack)
  await perform(() => openRoute('Wishlist'))

  answer.release()
  await paying
  // The result opens on top of the wishlist and doesn't replace it, so one step back returns
  // there.
  await routeOpens('PaymentConfirmation')
  await perform(goBack)
  expect(currentRoute().name).toBe('Wishlist')
})
