/*
 * Runs the rendered app against a sandbox server to check both payment result screens. Tests
 * usually put a record into a cell as the checkout would, open the route, and then look at the
 * screen and at the requests that were sent. Much depends on when the server is asked: not while a
 * held record is enough, but again once the member returns or an order push arrives.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {MEMBER_TRASACTION, MP_PAYMENT_CONFIRMATION} from '@/core/api/endpoints'
import {openRoute} from '@/core/navigation/openRoute'
import {readCell, writeCell} from '@/core/state/cells'
import {filterByDates} from '@/features/orders/history/transactionListState'
import {noteOrderChange} from '@/features/orders/state'
import {urlOpener} from '@/platform/links/urlOpener'
import {aPaymentConfirmation, aPaymentConfirmationBuyNow} from '@/shared/payment/paymentState'
import type {PaymentConfirmationRecord} from '@/shared/payment/types'
import {phone} from '@/testing/doubles/phone'
import {perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {settle} from '@/testing/settle'
import {setUpSandbox} from '@/testing/setUpSandbox'

const sandbox = setUpSandbox()

/**
 * An open payment with a total that has decimals and an expiry far ahead, so the countdown doesn't
 * run out during a test.
 */
const T1: PaymentConfirmationRecord = {
  transaction_code: 'T1',
  total: '150000.75',
  expire_time: '2099-01-01 00:00:00',
  bank_name: 'Bank Samudra',
  bank_image: '',
  link_type: 'va',
  va_number: '8808001',
  payment_instruction: [],
}

const openResult = (transactionCode: string) =>
  perform(() => openRoute('PaymentConfirmationBuyNow', {transactionCode}))

/**
 * Leaves a record as the checkout would. The route must be opened with the same code, T1, or the
 * screen would ignore the record and ask the server.
 */
async function showHeld(fields: Partial<PaymentConfirmationRecord> = {}) {
  writeCell(aPaymentConfirmationBuyNow, {...T1, ...fields})
  await openResult('T1')
  await screen.findByText('Detail Pembayaran')
}

const askedFor = () => sandbox.requestsTo(MP_PAYMENT_CONFIRMATION).map(({body}) => body)

beforeEach(() => renderApp({as: 'buyer'}))

test('no record of another transaction or visit is shown, not even when the load fails', async () => {
  await showHeld()
  expect(askedFor()).toEqual([])

  // The cell still holds T1 here, so a match by code is what keeps T1's account number off the
  // screen.
  await openResult('INV1001')
  await screen.findByText('INV1001')
  expect(askedFor()).toEqual([{transaction_code: 'INV1001'}])
  expect(screen.queryByText(T1.va_number)).toBeNull()

  sandbox.fail({path: MP_PAYMENT_CONFIRMATION, cut: true})
  // T3 was not loaded before, while INV1001 was a moment ago. Its earlier answer must not return
  // from a cache when the new load fails.
  for (const code of ['T3', 'INV1001']) {
    await openResult(code)
    await screen.findByText('Coba Lagi')
    expect(screen.queryByText('Detail Pembayaran')).toBeNull()
  }
})

async function comeBack() {
  await perform(() => phone.setAppState('background'))
  await perform(() => phone.setAppState('active'))
}
const receiveOrderPush = () => perform(() => noteOrderChange())

// The held record says that INV1001 is still to be paid, while the sandbox knows it as paid. The
// screen shows the held one until something makes it ask: a return to the foreground or a push
// about orders.
test.each([
  ['PaymentConfirmationBuyNow', aPaymentConfirmationBuyNow, 'Pembayaran Berhasil!', comeBack],
  ['PaymentConfirmation', aPaymentConfirmation, /^Pembayaran telah selesai/, comeBack],
  ['PaymentConfirmation', aPaymentConfirmation, /^Pembayaran telah selesai/, receiveOrderPush],
] as const)('%s shows what was paid elsewhere meanwhile', async (route, held, done, learn) => {
  writeCell(held, {...T1, transaction_code: 'INV1001'})
  await perform(() => openRoute(route))
  await screen.findByText(T1.va_number)
  expect(askedFor()).toEqual([])

  await learn()
  await screen.findByText(done)

  // A success without rows says nothing about the payment, so the result that is already known has
  // to stay.
  sandbox.fail({path: MP_PAYMENT_CONFIRMATION, body: {status: true, data: []}})
  await learn()
  await settle(sandbox)
  expect(screen.getByText(done)).toBeOnTheScreen()
})

test.each([
  ['PaymentConfirmationBuyNow', aPaymentConfirmationBuyNow],
  ['PaymentConfirmation', aPaymentConfirmation],
] as const)('%s asks for no payment that was cancelled meanwhile', async (route, held) => {
  writeCell(held, T1)
  await perform(() => openRoute(route))
  await screen.findByText(T1.va_number)

  const message = 'Transaksi ini sudah dibatalkan'
  // The first three answers don't refuse the payment and must leave it on the screen. The last one
  // does refuse it, and wins even though it carries the row of T1.
  const answers = [
    {status: 500},
    {status: 404, body: {message: 'Not Found', data: null}},
    {body: {status: true, data: []}},
    {body: {status: false, message, data: [T1]}},
  ]
  for (const answer of answers) {
    sandbox.fail({path: MP_PAYMENT_CONFIRMATION, ...answer})
    // Looks at the effect of the previous round, so the refusal, being last, is checked after the
    // loop.
    expect(screen.getByText(T1.va_number)).toBeOnTheScreen()
    await comeBack()
    await settle(sandbox)
  }
  await screen.findByText(message)
  expect(screen.queryByText(T1.va_number)).toBeNull()
})

test('the back key forgets the record and leads home, without asking for it', async () => {
  await showHeld()
  await pressBackKey()

  await routeOpens('Marketplace')
  expect(readCell(aPaymentConfirmationBuyNow)).toBeNull()
  expect(askedFor()).toEqual([])
})

// The history is first narrowed to January 2025. The single request must then have empty dates,
// which shows that the button resets the filter.
test('"Cek Transaksi" lists every order, whatever the history was narrowed to', async () => {
  filterByDates('2025-01-01', '2025-01-31')
  await showHeld()
  await fireEvent.press(screen.getByText('Cek Transaksi'))

  await screen.findByText('Semua Tanggal')
  const everyOrder = {search: '', startdate: '', enddate: '', status: '0'}
  await waitFor(() =>
    expect(sandbox.requestsTo(MEMBER_TRASACTION).map(({query}) => query)).toMatchObject([
      everyOrder,
    ]),
  )
})

test('a payment that is pushed to the phone shows its time and its steps, but no number', async () => {
  // The middle paragraph holds nothing but a non-breaking space. It must not count as a step, so
  // "Balas SMS" is number 2 and not 3.
  const payment_instruction_description = '<p>Cek pulsa</p>\r\n&nbsp;\r\n\r\n<p>Balas SMS</p>'
  await showHeld({
    link_type: 'pushtopay',
    payment_instruction: [{payment_instruction_name: 'Pulsa', payment_instruction_description}],
  })
  expect(screen.getByText('Detik')).toBeOnTheScreen()
  // The decimals of 150000.75 are cut off, not rounded up to 150.001.
  expect(screen.getByText('Rp 150.000')).toBeOnTheScreen()
  expect(screen.queryByText(T1.va_number)).toBeNull()

  await fireEvent.press(screen.getByText('Pulsa'))
  expect(screen.getByText('2. Balas SMS')).toBeOnTheScreen()
})

test('a link that no app takes ends on the clipboard', async () => {
  // Acts as if no app could open the link, for one attempt. For a deeplink, `va_number` holds the
  // link itself.
  jest.spyOn(urlOpener, 'tryOpen').mockResolvedValueOnce(false)
  await showHeld({link_type: 'deeplink', va_number: 'dompetku://pay/1'})
  await fireEvent.press(screen.getByText('Bayar'))

  await screen.findByText('Tidak bisa membuka aplikasi')
  await screen.findByText('Link tersalin!')
  expect(phone.clipboard).toBe('dompetku://pay/1')
})

// The label leaves out the decimals, but a transfer has to match the amount, so the copy keeps
// "150000.75".
test('the legacy result shows the whole rupiah, and copies the exact amount', async () => {
  writeCell(aPaymentConfirmation, T1)
  await perform(() => openRoute('PaymentConfirmation'))
  await fireEvent.press(await screen.findByText('Rp 150.000,-'))

  await waitFor(() => expect(phone.clipboard).toBe('150000.75'))
})
