/*
 * Drives the top-up through the rendered app, from the form and its methods to the result screen
 * and the balance history. Helpers fill in the form by its visible texts, while the sandbox
 * answers the requests, can be told to fail, hold or cut them, and records them for the
 * assertions. A fault that concerns the order has to be set before the press that sends it.
 * Several tests follow one order to its end: accepted, refused or unknown.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {GENERAL_FAILURE} from '@/core/api/envelope'
import {pushRoute} from '@/core/navigation/openRoute'
import {navigationRef} from '@/navigation/AppNavigation'
import {phone} from '@/testing/doubles/phone'
import {pauseBeforeNextPress} from '@/testing/pauseBeforeNextPress'
import {perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {answersDrawn} from '@/testing/settle'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {CHECK_BALANCES, OUTCOME_UNKNOWN} from '../../outcome'

const sandbox = setUpSandbox()
jest.setTimeout(60_000)

const TOP_UP = '/marketplace/topup/payprocess'
const METHODS = '/marketplace/payment/listall'
const AMOUNT = 'Masukkan nominal top up'
const RESULT = 'PaymentConfirmationTopUp'

const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', {name}))
const type = async (text: string) =>
  fireEvent.changeText(await screen.findByPlaceholderText(AMOUNT), text)
/**
 * Names the screens of the navigator nested in the root's first route, from bottom to top. It
 * gives `undefined` while that navigator has no state.
 */
const stack = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({name}) => name)

async function open(route: 'TopUp' | 'Balance' | typeof RESULT) {
  await renderApp({as: 'buyer'})
  await answersDrawn(sandbox)
  await perform(() => pushRoute(route))
}

async function choose(method: RegExp) {
  await open('TopUp')
  await fillIn('Rp 200.000', method)
}

/**
 * Kept apart from `choose` so that a test can fill in a form that is already open, without
 * rendering the app again.
 */
async function fillIn(amount: string, method: RegExp) {
  await type(amount)
  await press('Pilih Metode Pembayaran')
  await press(method)
}

test('the fee follows the amount, and the result ends in a history in its own place', async () => {
  await choose(/OVO/)
  // 200.000 plus a fee of 3.000. At 19.999 the fee is 1.000, which gives the 20.999 below.
  await screen.findByText('Rp 203.000')
  await type('19999')
  expect(screen.getByText('Rp 20.999')).toBeOnTheScreen()
  expect(screen.getByRole('button', {name: 'Top Up'})).toBeDisabled()

  await type('100000')
  await press('Top Up')
  await fireEvent.changeText(await screen.findByPlaceholderText('08XXXXXXXXXX'), '081234567890')
  await press('Lanjutkan')
  // The member pays 101.500, fee included, while the request below carries the bare amount of
  // 100000 as its `total`.
  await screen.findByText('Rp 101.500,-')
  expect(sandbox.requestsTo(TOP_UP)[0]?.body).toMatchObject({
    total: '100000',
    phone: '081234567890',
  })

  await press('Cek Pembayaran')
  await routeOpens('Balance')
  // Neither the form nor the result may remain below the history, or the back key would lead to a
  // finished order.
  expect(stack()).toEqual(['MainTabStack', 'Balance'])
})

// Each row is a list of arguments, so `[[]]` passes one empty array and `[null]` passes one null.
test.each([[[]], [null]])('a refusal with data %j says why, and keeps the form', async data => {
  sandbox.fail({path: TOP_UP, body: {status: false, message: 'Limit harian tercapai', data}})
  await choose(/Bank Samudra/)
  await press('Top Up')
  await screen.findByText('Limit harian tercapai')
  // 200.000 plus a fee of 2.500: the amount and the method both survived the refusal.
  expect(screen.getByText('Rp 202.500')).toBeOnTheScreen()
  await waitFor(() => expect(screen.getByRole('button', {name: 'Top Up'})).toBeEnabled())
})

test('a yes that brings only words is told in these words, with where to look', async () => {
  const message = 'Masih ada top up yang menunggu pembayaran'
  sandbox.fail({path: TOP_UP, body: {status: true, message, data: []}})
  await choose(/Bank Samudra/)
  await press('Top Up')
  await screen.findByText(`${message} ${CHECK_BALANCES}`)
})

test('a lost reply is unknown: the wallet is loaded again, and the order is not', async () => {
  sandbox.fail({path: TOP_UP, cut: true, afterWork: true})
  await choose(/Bank Samudra/)
  // Counted just before the press, so that loads made while the app opened do not matter.
  const walletLoads = sandbox.requestsTo('/member').length
  await press('Top Up')
  await screen.findByText(OUTCOME_UNKNOWN)
  // Lets the answers settle before the counts. A repeated order that was sent late would otherwise
  // go unseen.
  await answersDrawn(sandbox)
  expect(sandbox.requestsTo('/member')).toHaveLength(walletLoads + 1)
  expect(sandbox.requestsTo(TOP_UP)).toHaveLength(1)
})

test('after a lost reply from OVO, another method asks for no number', async () => {
  sandbox.fail({path: TOP_UP, cut: true, afterWork: true})
  await choose(/OVO/)
  await press('Top Up')
  await fireEvent.changeText(await screen.findByPlaceholderText('08XXXXXXXXXX'), '081234567890')
  await press('Lanjutkan')
  await screen.findByText(OUTCOME_UNKNOWN)

  await pauseBeforeNextPress()
  // The unknown outcome has reset the draft, so the amount and the method must both be entered
  // again.
  await fillIn('50000', /Bank Samudra/)
  await screen.findByRole('button', {name: 'Top Up'})
  // `queryBy` does not wait, so the button is awaited first. Otherwise the check could pass before
  // the form is drawn.
  expect(screen.queryByPlaceholderText('08XXXXXXXXXX')).toBeNull()
})

test('who looks elsewhere during the order still learns where to pay, and finds the form used up', async () => {
  // The reply stays held until `release`, which leaves time to open another screen while the order
  // is under way.
  const order = sandbox.fail({path: TOP_UP, hold: true})
  await choose(/Bank Samudra/)
  await press('Top Up')
  await perform(() => pushRoute('Balance'))
  order.release()
  await screen.findByText('Rp 202.500,-')
  // The form was not in view when the order was accepted, so the result is pushed on top instead
  // of replacing the form.
  expect(stack()).toEqual(['MainTabStack', 'TopUp', 'Balance', RESULT])

  // The first press leaves the result, the second leaves the history.
  await pressBackKey()
  await pressBackKey()
  await routeOpens('TopUp')
  // The accepted order has reset the draft, so the form that stayed in the stack is empty and
  // cannot repeat it by one press.
  expect(await screen.findByPlaceholderText(AMOUNT)).toHaveDisplayValue('')
})

test('a second top-up leaves the way to pay the first as it was', async () => {
  await choose(/Bank Samudra/)
  await press('Top Up')
  await screen.findByText('Rp 202.500,-')
  await perform(() => pushRoute('TopUp'))
  await fillIn('50000', /Bank Samudra/)
  await press('Top Up')
  await screen.findByText('Rp 52.500,-')

  // Both orders store their record in the same cell. The uncovered result must still show the
  // first total, not the 52.500 of the second.
  await pressBackKey()
  await screen.findByText('Rp 202.500,-')
})

test('a top-up that is paid at the bank shows when the app comes back', async () => {
  await open('Balance')
  await answersDrawn(sandbox)
  // Empties the record of requests, so that whatever is found below was sent after the app came
  // back.
  sandbox.requests.length = 0
  await perform(() => phone.setAppState('active'))
  await answersDrawn(sandbox)
  for (const path of ['/member', '/marketplace/saldo']) {
    expect(sandbox.requestsTo(path)).not.toEqual([])
  }
})

test('methods that did not come can be asked for again, and then outlast a failure', async () => {
  // `times: 1` fails a single request, so the retry gets its list.
  sandbox.fail({path: METHODS, status: 500, times: 1})
  await open('TopUp')
  await type('50000')
  await press('Pilih Metode Pembayaran')
  await press('Coba Lagi')
  await press(/QRIS/)

  // This failure has no limit. The new amount asks for methods again, and the list from the
  // earlier amount has to stay usable.
  sandbox.fail({path: METHODS, status: 500})
  await type('60000')
  await pauseBeforeNextPress()
  await press('QRIS')
  await screen.findByText('Bank Cendana')
  // Proves that the request for the new amount was sent, so the list on screen did outlast a
  // failure.
  expect(sandbox.requestsTo(METHODS).at(-1)?.query).toEqual({denom: '60000'})
})

test('a result without a top-up gives way to the history', async () => {
  await open(RESULT)
  await routeOpens('Balance')
  expect(stack()).toEqual(['MainTabStack', 'Balance'])
})

test('a wallet that has not come is asked for by the press, and is not taken for maintenance', async () => {
  // The wallet fails both on opening and on the first press, which must show the general failure
  // and not the maintenance notice.
  sandbox.fail({path: '/member', status: 500})
  await open('Balance')
  await answersDrawn(sandbox)
  await press('Top Up')
  await screen.findByText(GENERAL_FAILURE)

  sandbox.clearFaults()
  await pauseBeforeNextPress()
  await press('Top Up')
  await routeOpens('TopUp')
})

// The closed state comes as the string `'0'`, which is truthy in JavaScript, so a bare truth test
// would take it for open. The open state comes as a number.
test.each([
  ['0', /sedang maintenance/],
  [1, 'Ringkasan Pesanan'],
])('a wallet whose top-up stands at %j answers the press with "%s"', async (topup_stat, text) => {
  sandbox.fail({path: '/member', body: {status: true, data: {saldo: 0, topup_stat}}})
  await open('Balance')
  await press('Top Up')
  await screen.findByText(text)
})
