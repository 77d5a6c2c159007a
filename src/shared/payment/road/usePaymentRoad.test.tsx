/*
 * Presses its way through a rendered checkout and checks the traces it leaves: the requests
 * recorded for the payment endpoint, the text in the snackbar cell, the sheets on the screen and
 * the calls of a shared `onPaid` mock. A small host component feeds a plan to `usePaymentRoad` and
 * draws the road with the pay bar and the sheets. Before each test, the endpoint is set to answer
 * with a success. A test that needs a refusal, a delay or a lost answer sets its own afterwards,
 * and relies on the newer one winning.
 */
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'

import {useState} from 'react'

import {MEMBER, MP_PAYMENT_PROCESS} from '@/core/api/endpoints'
import {GENERAL_FAILURE} from '@/core/api/envelope'
import {aDashboardData} from '@/core/member/cells'
import {dashboardTask, profileTask} from '@/core/member/tasks'
import type {DashboardData} from '@/core/member/types'
import {aSnackbar} from '@/core/snackbar'
import {readCell, writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {urlOpener} from '@/platform/links/urlOpener'
import {chosenMethod} from '@/testing/paymentList'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {BALANCE_TOO_LOW, PAYMENT_FAILED, PAYMENT_RUNNING, PAYMENT_UNKNOWN} from '../texts'
import {PayBar} from './PayBar'
import {getSnapUrl} from './paymentApi'
import {PaymentSteps} from './PaymentSteps'
import {usePaymentRoad, type PaymentPlan} from './usePaymentRoad'

const sandbox = setUpSandbox()
const path = MP_PAYMENT_PROCESS
const onPaid = jest.fn()

/**
 * `onUnknown` comes after the spread, so a plan can't replace it. It unmounts the checkout, as
 * `Payable` demands for an unknown outcome.
 */
function Checkout(own: Partial<PaymentPlan>) {
  const [isShut, setShut] = useState(false)
  return isShut ? null : <OpenCheckout {...own} onUnknown={() => setShut(true)} />
}

function OpenCheckout(own: Partial<PaymentPlan>) {
  const road = usePaymentRoad({
    method: null,
    amountDue: 0,
    confirmation: 'none',
    noMethodText: 'Pilih dulu',
    failureText: PAYMENT_FAILED,
    // An empty list has no first method, so the signed total is `wholeNumber(undefined)`, which is
    // 0.
    send: payment => getSnapUrl(payment, []),
    onPaid,
    onUnknown: () => {},
    resultRoute: () => ({name: 'PaymentConfirmation', params: undefined}),
    ...own,
  })
  return (
    <>
      <PayBar label="Total" amount={0} loading={road.isPaying} onPay={road.start} />
      <PaymentSteps road={road} />
    </>
  )
}

/**
 * The profile must load before the first press: until then, `askForPin` assumes a PIN, and a
 * newcomer wouldn't be offered to make one. The balance is requested by the checkout's own mount
 * effect, hence the wait after rendering.
 */
async function open(plan: Partial<PaymentPlan>, role: 'buyer' | 'newcomer' = 'buyer') {
  signInAs(role)
  await runTask(profileTask)
  const checkout = await render(<Checkout {...plan} />)
  await waitFor(() => expect(readCell(aDashboardData)).not.toBeNull())
  return checkout
}

const named = (name: string, group?: string) => chosenMethod({payment_method_name: name}, group)
const button = (name: string) => screen.getByRole('button', {name})
const press = (name: string) => fireEvent.press(button(name))
const typePin = (pin: string) => fireEvent.changeText(screen.getByLabelText('PIN'), pin)
const phoneField = () => screen.getByPlaceholderText('08XXXXXXXXXX')
const sent = () => sandbox.requestsTo(path).map(request => request.body)
const says = (text: string) => waitFor(() => expect(readCell(aSnackbar)?.text).toBe(text))
const isPaid = () => waitFor(() => expect(onPaid).toHaveBeenCalledTimes(1))
/**
 * The record in `data` matters: without one, `payOutcomeOf` never gives "paid", and `onPaid`
 * wouldn't run.
 */
const paid = {path, body: {status: true, data: [{transaction_code: 'T1'}]}}

beforeEach(() => {
  onPaid.mockClear()
  sandbox.fail(paid)
})

test('while one checkout is being paid for, another says so and sends nothing', async () => {
  const reply = sandbox.fail({...paid, hold: true})
  const first = await open({method: named('QRIS')})
  await press('Bayar')
  await press('Bayar')
  // The payment runs as a task under the app-wide `PAY_KEY`, so it outlives this screen and the
  // next checkout finds it running.
  await first.unmount()
  await render(<Checkout method={named('QRIS')} confirmation="beforeBalanceCheck" />)
  await says(PAYMENT_RUNNING)
  await press('Bayar')
  expect(screen.queryByText('Konfirmasi Pembelian')).toBeNull()

  reply.release()
  await isPaid()
  // After a success, only the screen that paid stays busy, so this checkout can be used again.
  await press('Bayar')
  expect(screen.getByText('Konfirmasi Pembelian')).toBeOnTheScreen()
  expect(sent()).toHaveLength(1)
})

// With `afterBalanceCheck`, `start` checks the balance and no sheet opens. With
// `beforeBalanceCheck`, the check waits for `proceed`, so the sheet must be accepted first.
test.each([
  ['afterBalanceCheck', false],
  ['beforeBalanceCheck', true],
] as const)('a low balance stops the road whose confirmation is %s', async (confirmation, asks) => {
  await open({method: named('Do Zevi'), amountDue: 1e12, confirmation})
  await press('Bayar')
  if (asks) await press('Lanjutkan')

  await says(BALANCE_TOO_LOW)
  expect(screen.queryByText(/Konfirmasi Pembelian|Verifikasi Pin/)).toBeNull()
})

test.each([
  ['has not loaded', () => null],
  ['was too low', (held: DashboardData | null) => held && {...held, saldo: 0}],
])('a balance that %s is asked for by the press, not taken for empty', async (_, known) => {
  // `open` doesn't fit here, since it waits until the balance is no longer null.
  signInAs('buyer')
  await Promise.all([runTask(profileTask), runTask(dashboardTask)])
  writeCell(aDashboardData, known)
  // One failure is for the request on mount, the other for the first press. Both leave the written
  // record in place, so `wallet === held` and the message is the general one. The second press
  // gets a real answer, which covers the amount of 1.
  sandbox.fail({path: MEMBER, status: 500, times: 2})
  await render(<Checkout method={named('Do Zevi')} amountDue={1} />)
  await waitFor(() => expect(sandbox.requestsTo(MEMBER)).toHaveLength(2))

  await press('Bayar')
  await says(GENERAL_FAILURE)
  await press('Bayar')
  await screen.findByText('Masukkan 6-digit PIN Anda')
})

test('a member without a PIN makes one, gives it, and pays with it', async () => {
  await open({method: named('Do Zevi')}, 'newcomer')
  await press('Bayar')
  await press('Buat PIN')
  await typePin('246810')
  await press('Berikutnya')
  await typePin('246810')
  await press('Aktifkan')

  await screen.findByText('Masukkan 6-digit PIN Anda')
  // Making a PIN must not pay by itself: the activation only leads on to the PIN sheet.
  expect(sent()).toEqual([])
  await typePin('246810')
  await press('Verifikasi Pin')
  await isPaid()
  expect(sent()).toMatchObject([{pin: '246810'}])
})

test('paying later waits for the notice to be accepted', async () => {
  await open({method: named('Cicil', 'Paylater')})
  await press('Bayar')
  expect(screen.getByText(/^Pastikan Cicil kamu sudah aktif/)).toBeOnTheScreen()
  expect(sent()).toEqual([])
  await press('Lanjutkan')
  await isPaid()
})

test('the phone sheet waits shut, returns after a refusal, and goes when the outcome is unknown', async () => {
  await open({method: named('OVO')})
  await press('Bayar')
  // Eight digits are too few, and the nine typed next are enough.
  await fireEvent.changeText(phoneField(), '08123456')
  expect(button('Lanjutkan')).toBeDisabled()
  await fireEvent.changeText(phoneField(), '081234567')

  const refusal = sandbox.fail({path, hold: true, body: {status: false, message: 'X'}})
  await press('Lanjutkan')
  await screen.findByText('Selesaikan pembayaran dalam 60 detik.')
  expect(screen.queryByRole('button', {name: 'Tutup'})).toBeNull()
  await waitFor(() => expect(sent()).toMatchObject([{phone: '081234567'}]))
  // `pay` doesn't close the sheet when a phone number is given, and a refused task returns nothing
  // that would close it, so the typed number is still there.
  refusal.release()
  await screen.findByText('Masukkan nomor OVO kamu')
  expect(phoneField()).toHaveDisplayValue('081234567')

  // A lost answer may hide a payment that was made, so here `onUnknown` closes the sheet as well
  // as the checkout.
  sandbox.fail({path, cut: true})
  await press('Lanjutkan')
  await says(PAYMENT_UNKNOWN)
  await waitFor(() => expect(screen.queryByText(/OVO kamu/)).toBeNull())
})

test('a total that changes under a sheet is shown before it is paid', async () => {
  const checkout = await open({method: named('OVO'), amountDue: 1})
  await press('Bayar')
  expect(phoneField()).toBeOnTheScreen()
  // The sheet was opened with a total of 1, so the render with 2 finds a mismatch and drops the
  // step.
  await checkout.rerender(<Checkout method={named('OVO')} amountDue={2} />)
  expect(screen.queryByText(/OVO kamu/)).toBeNull()
})

test('a total that is no number keeps no sheet shut', async () => {
  // This method pays from no balance, so NaN is never compared with the wallet.
  await open({method: named('OVO'), amountDue: NaN})
  await press('Bayar')
  expect(phoneField()).toBeOnTheScreen()
})

test('only a hand-off does without a method, and it pays nothing in the app', async () => {
  const tryOpen = jest.spyOn(urlOpener, 'tryOpen').mockResolvedValue(true)
  const checkout = await open({confirmation: 'afterBalanceCheck'})
  await press('Bayar')
  await says('Pilih dulu')

  const transaction = {transaction_id: '1', transaction_date: '2', transaction_signature: '3'}
  // `as const` keeps `kind` as the literal "buyNow" instead of widening it to a string.
  const handOff = {kind: 'buyNow', transaction, amount: 5000} as const
  await checkout.rerender(<Checkout confirmation="afterBalanceCheck" handOff={handOff} />)
  // Without a method, `passesBalanceCheck` returns true at once, so the confirmation opens.
  await press('Bayar')
  await press('Lanjutkan')
  await waitFor(() => expect(tryOpen).toHaveBeenCalledWith(expect.stringMatching(/type=buyNow$/)))
  expect(sent()).toEqual([])
})
