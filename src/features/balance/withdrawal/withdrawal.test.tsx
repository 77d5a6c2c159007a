/*
 * Runs the app against a sandbox server and follows a member's and a store's withdrawal from the
 * form to the requests that arrive. The tests set a balance in the ledger, open the screen, and
 * use `sandbox.fail` to hold, cut or replace particular answers. Most of the cases ask what may
 * still be shown or sent when an answer is late, lost or negative. Requests are counted as well as
 * compared, because a withdrawal that goes out twice would move money twice.
 */
import {fireEvent, screen, userEvent, waitFor} from '@testing-library/react-native'

import {
  MEMBER,
  MP_WITHDRAW,
  MP_WITHDRAW_LIST,
  STORE_DASHBOARD,
  STORE_REKENING,
  STORE_WITHDRAW,
} from '@/core/api/endpoints'
import {dateNow, toDate} from '@/core/format/dates'
import {dashboardTask} from '@/core/member/tasks'
import {goBack, pushRoute} from '@/core/navigation/openRoute'
import {runTask} from '@/core/tasks/runTask'
import {phone} from '@/testing/doubles/phone'
import {perform, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {answersDrawn} from '@/testing/settle'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {balanceAccount, setBalance, storeAccount} from '../../../../sandbox/balance/ledger.ts'
import {withdraw} from '../../../../sandbox/balance/withdrawals/book.ts'
import {OUTCOME_UNKNOWN} from '../outcome'

const sandbox = setUpSandbox()
jest.setTimeout(60_000)
// The history test puts in a fake clock. Restoring it here also works when that test fails
// halfway.
afterEach(() => jest.useRealTimers())

const {buyer, seller} = demoAccounts
const ACCEPTED = 'Permintaan penarikan saldo berhasil dikirim'

const button = (name: string) => screen.findByRole('button', {name})
const press = async (name: string) => fireEvent.press(await button(name))
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text)
const bodiesTo = (path: string) => sandbox.requestsTo(path).map(request => request.body)
/**
 * React Native's modal reports Android's back key as `requestClose`, so this closes a dialog
 * without any of its buttons. The dialog is found by its title, which is also its label.
 */
const closeByBackKey = (title: string) => fireEvent(screen.getByLabelText(title), 'requestClose')

async function givePin(pin: string) {
  await type('PIN', pin)
  await press('Verifikasi Pin')
}

describe("the member's withdrawal", () => {
  // The ledger is filled before the app is rendered, so that the first balance to load is already
  // Rp100.000.
  async function openAmount() {
    setBalance(sandbox.state.ledger, balanceAccount(buyer.id), 100_000)
    await renderApp({as: 'buyer'})
    await perform(() => pushRoute('Withdrawal'))
  }

  // Returns without waiting for the request to arrive. A test that acts while the withdrawal is
  // running first waits until one body has been recorded.
  async function send() {
    await openAmount()
    await fillIn('50000')
    await confirmIt()
  }

  // "Tarik Dana" leads from the amount to the account form, so the order of these steps matters.
  // The account number is typed with dots on purpose: the request must carry 12345678.
  async function fillIn(amount: string) {
    await type('Jumlah Penarikan', amount)
    await press('Tarik Dana')
    await press('Nama Bank')
    await press('Bank Cendana')
    await type('Nama Pemilik Rekening', 'Budi')
    await type('No Rekening', '12.345.678')
  }

  async function confirmIt() {
    await press('Kirim')
    await givePin(buyer.pin)
  }

  test('goes out once, and any way of closing its dialog ends it', async () => {
    const reply = sandbox.fail({path: MP_WITHDRAW, hold: true})
    await send()
    await waitFor(() => expect(bodiesTo(MP_WITHDRAW)).toHaveLength(1))
    // The first withdrawal is still held, so this press has to be ignored. A PIN sheet would be
    // the sign that a second one had begun.
    await press('Kirim')
    expect(screen.queryByText('Masukkan 6-digit PIN Anda')).toBeNull()

    reply.release()
    await screen.findByText(ACCEPTED)
    await closeByBackKey(ACCEPTED)
    await routeOpens('Marketplace')
    expect(bodiesTo(MP_WITHDRAW)).toEqual([
      {bank: '2', accname: 'Budi', rekening: '12345678', total: '50000', pin: buyer.pin},
    ])
  })

  test('a member who has left still hears how it went, and finds the amount gone', async () => {
    const reply = sandbox.fail({path: MP_WITHDRAW, hold: true})
    await send()
    await waitFor(() => expect(bodiesTo(MP_WITHDRAW)).toHaveLength(1))
    await perform(goBack)
    reply.release()
    await screen.findByText(ACCEPTED)
    await screen.findByText('Pending.')
    // The task resets the draft after an answer that isn't a refusal, so the 50000 typed before is
    // gone even though its form was left.
    expect(screen.getByLabelText('Jumlah Penarikan')).toHaveDisplayValue('')
  })

  // Lets the answer arrive while another screen covers the form. `fault` is merged into the held
  // answer: `{}` gives the server's normal reply, and `cut` with `afterWork` one that gets lost
  // after the money was booked.
  async function sendAndLookElsewhere(fault: object, message: string) {
    const reply = sandbox.fail({path: MP_WITHDRAW, hold: true, ...fault})
    await send()
    await waitFor(() => expect(bodiesTo(MP_WITHDRAW)).toHaveLength(1))
    await perform(() => pushRoute('Balance'))
    reply.release()
    await screen.findByText(message)
    await perform(goBack)
  }

  test('a yes behind another screen is there on return, and the form is used up', async () => {
    await sendAndLookElsewhere({}, ACCEPTED)
    expect(await button('Kirim')).toBeDisabled()
    await press('Konfirmasi')
    await routeOpens('Marketplace')
  })

  test('after a lost reply, the next withdrawal begins with the balance that is left', async () => {
    await sendAndLookElsewhere({cut: true, afterWork: true}, OUTCOME_UNKNOWN)
    await routeOpens('Withdrawal')
    // Withdrawing 50.000 of 100.000 leaves 50.000, so this waits until the balance from after the
    // withdrawal has been loaded.
    await waitFor(() => expect(screen.getAllByText('Rp 50.000')).toHaveLength(2))
    expect(screen.getByLabelText('Jumlah Penarikan')).toHaveDisplayValue('')
  })

  test('after a lost reply, one that was carried out late is shown before the next goes out', async () => {
    // Without `afterWork`, the server has booked nothing when the 504 arrives. The call of
    // `withdraw` further down plays the late booking.
    await sendAndLookElsewhere({status: 504}, OUTCOME_UNKNOWN)
    await routeOpens('Withdrawal')
    await fillIn('40000')
    const to = {bankName: 'Bank Cendana', holder: 'Budi', number: '12345678'}
    withdraw(sandbox.state, {from: balanceAccount(buyer.id), to, amount: 50_000})
    // Loading the new balances in the background must not count as the member having seen them.
    // Otherwise the check before sending would find no difference and let the second withdrawal
    // through.
    await perform(() => runTask(dashboardTask))

    // The first confirmation only compares: 50.000 now against the 100.000 seen last. The task
    // stores the new balances as seen, shows the warning and stops before sending. The draft
    // stays, so the second confirmation finds equal balances and goes out.
    await confirmIt()
    await screen.findByText(/saldo kamu kini Rp50.000, dan Rp50.000 menunggu pencairan/)
    expect(bodiesTo(MP_WITHDRAW)).toHaveLength(1)
    await confirmIt()
    await screen.findByText(ACCEPTED)
  })

  test('the old balance is not offered again when the new one does not come', async () => {
    const reply = sandbox.fail({path: MP_WITHDRAW, hold: true, cut: true, afterWork: true})
    await send()
    // Set only now, because the balance had to load once for the form to open. From here on no
    // newer one arrives, and the outdated wallet must stay hidden.
    sandbox.fail({path: MEMBER, cut: true})
    reply.release()
    await routeOpens('Withdrawal')
    await button('Coba Lagi')
    expect(screen.queryByText('Rp 100.000')).toBeNull()
  })

  test('nor does an answer from before the withdrawal bring it back', async () => {
    const reply = sandbox.fail({path: MP_WITHDRAW, hold: true})
    await send()
    await waitFor(() => expect(bodiesTo(MP_WITHDRAW)).toHaveLength(1))
    const data = {saldo: 100_000, saldo_text: '100.000'}
    // This answer belongs to a load that starts before the withdrawal is answered, and it still
    // names the old 100.000. `times: 1` limits it to that load.
    const late = sandbox.fail({path: MEMBER, hold: true, body: {status: true, data}, times: 1})
    const loads = bodiesTo(MEMBER).length
    await perform(goBack)
    await waitFor(() => expect(bodiesTo(MEMBER)).toHaveLength(loads + 1))

    sandbox.fail({path: MEMBER, cut: true})
    reply.release()
    await screen.findByText(ACCEPTED)
    // By now the wallet has been marked as outdated. An answer that was asked for earlier must not
    // replace that mark, although it arrives later.
    late.release()
    await answersDrawn(sandbox)
    expect(screen.queryByText('Rp 100.000')).toBeNull()
  })

  test('a balance that has shrunk meanwhile leads back to the amount', async () => {
    await openAmount()
    await type('Jumlah Penarikan', '50000')
    await press('Tarik Dana')
    await button('Kirim')
    // With 30.000 left, the entered 50.000 is no longer allowed, so `sMemberAmount` becomes 0
    // while the account form is open.
    setBalance(sandbox.state.ledger, balanceAccount(buyer.id), 30_000)
    await perform(() => runTask(dashboardTask))
    await screen.findByText('Nominal pencairan lebih besar dari saldo')
  })

  test('a refusal leaves the form as it is', async () => {
    sandbox.fail({path: MP_WITHDRAW, body: {status: false, message: 'Saldo ditahan'}})
    await send()
    await screen.findByText('Saldo ditahan')
    // A refusal returns from the task before the draft is reset, so the member can send the same
    // form again.
    expect(await button('Kirim')).toBeEnabled()
  })

  test('the whole balance can be typed, also when its text comes without dots', async () => {
    const data = {saldo: 250_000, saldo_text: '250000'}
    sandbox.fail({path: MEMBER, body: {status: true, data}})
    await openAmount()
    // `userEvent` types key by key, unlike `changeText`, so the field has to accept and regroup
    // each of the digits on the way to 250.000.
    await userEvent.type(await screen.findByLabelText('Jumlah Penarikan'), '250000')
    expect(screen.getByLabelText('Jumlah Penarikan')).toHaveDisplayValue('250.000')
  })

  test('it takes no amount before it knows the balance', async () => {
    sandbox.fail({path: MEMBER, status: 500})
    await openAmount()
    await button('Coba Lagi')
    sandbox.clearFaults()
    await press('Coba Lagi')
    // One rupiah more than the balance of 100.000, the smallest amount that has to be turned down.
    await type('Jumlah Penarikan', '100001')
    await screen.findByText('Nominal pencairan lebih besar dari saldo')
    expect(await button('Tarik Dana')).toBeDisabled()
  })
})

describe("the store's withdrawal", () => {
  async function openForm() {
    setBalance(sandbox.state.ledger, storeAccount('1'), 100_000)
    await renderApp({as: 'seller'})
    await perform(() => pushRoute('SellerWithdrawal'))
    await screen.findByText('Rp100.000')
    // The balance alone isn't enough: the other answers, such as the payout account, must be drawn
    // too before a test uses the form.
    await answersDrawn(sandbox)
  }

  async function confirm() {
    await press('Tarik Dana')
    await press('OK')
    await givePin(seller.pin)
  }

  test('goes to the payout account, and puts the form on hold', async () => {
    await openForm()
    // Text without digits leaves no amount to withdraw. In "50,000" below, the comma is dropped
    // and 50000 is sent.
    await type('Jumlah Penarikan', 'abc')
    expect(await button('Tarik Dana')).toBeDisabled()
    await type('Jumlah Penarikan', '50,000')
    await confirm()
    await screen.findByText('Penarikan Berhasil Diproses')
    await closeByBackKey('Penarikan Berhasil Diproses')

    await screen.findByText('Rp50.000')
    expect(screen.getByText('Penarikan dana kamu sedang diproses.')).toBeOnTheScreen()
    expect(await button('Tarik Dana')).toBeDisabled()
    // Comparing entries instead of objects also fixes the order of the fields. The bank goes out
    // by name here, while a member's withdrawal sends the bank's id.
    expect(bodiesTo(STORE_WITHDRAW).map(body => Object.entries(body))).toEqual([
      [
        ['bank', 'Bank Samudra'],
        ['accname', seller.name],
        ['rekening', '5270310008'],
        ['total', '50000'],
        ['pin', seller.pin],
      ],
    ])
  })

  test('"Tarik Semua" rounds a fraction down, and a lost reply is told as unknown', async () => {
    // Only the first load gets the fraction. `Math.floor` makes 100000 of 100000.75, and the
    // reload after the withdrawal reads the real ledger, where 100000 less 100000 is Rp0.
    const data = {member_store_saldo: '100000.75'}
    sandbox.fail({path: STORE_DASHBOARD, body: {status: true, data}, times: 1})
    sandbox.fail({path: STORE_WITHDRAW, cut: true, afterWork: true})
    await openForm()
    await fireEvent.press(screen.getByText('Tarik Semua'))
    await confirm()
    await screen.findByText(OUTCOME_UNKNOWN)
    await screen.findByText('Rp0')
    expect(bodiesTo(STORE_WITHDRAW)).toMatchObject([{total: '100000'}])
  })

  test('the old balance is not offered again when the new one does not come', async () => {
    await openForm()
    await type('Jumlah Penarikan', '50000')
    // The outage begins once the form has its balance, so what fails is the reload after the
    // withdrawal. It has no `times`, and lasts until it is released before "Coba Lagi".
    const outage = sandbox.fail({path: STORE_DASHBOARD, status: 500})
    await confirm()
    await answersDrawn(sandbox)
    await screen.findByText('Penarikan Berhasil Diproses')
    await press('OK')
    await answersDrawn(sandbox)
    expect(screen.queryByText('Rp100.000')).toBeNull()
    expect(screen.queryByText('Tarik Dana')).toBeNull()

    outage.release()
    await press('Coba Lagi')
    await screen.findByText('Penarikan dana kamu sedang diproses.')
  })

  test('nothing can be sent until the payout account is known', async () => {
    sandbox.fail({path: STORE_REKENING, status: 500, times: 1})
    await openForm()
    await type('Jumlah Penarikan', '50000')
    expect(await button('Tarik Dana')).toBeDisabled()
    await press('Coba Lagi')
    await waitFor(async () => expect(await button('Tarik Dana')).toBeEnabled())
  })

  test('its history asks without dates at first, and up to each new today after "Reset"', async () => {
    await openForm()
    await fireEvent.press(screen.getByRole('tab', {name: 'Riwayat Transaksi'}))
    await screen.findByText('Ditolak/Dibatalkan')
    await press('Filter')
    await press('Reset')
    await answersDrawn(sandbox)
    const today = toDate(dateNow())
    // Moves the clock on by one day, in milliseconds. `advanceTimers` lets the fake time run along
    // with the real time, so that waiting still works.
    jest.useFakeTimers({now: Date.now() + 86_400_000, advanceTimers: true})
    await perform(() => phone.setAppState('active'))

    // After "Reset" both days are null: the start is left out and the end becomes today. When the
    // app is active again on the next day, the new today changes the list's key, and that loads
    // the list a third time.
    await waitFor(() =>
      expect(sandbox.requestsTo(MP_WITHDRAW_LIST).map(({query}) => query)).toEqual([
        {type: 'Store'},
        {type: 'Store', enddate: today},
        {type: 'Store', enddate: toDate(dateNow())},
      ]),
    )
  })
})
