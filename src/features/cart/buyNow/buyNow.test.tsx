/*
 * Plays whole purchases through "Beli Langsung" in the rendered app, against a sandbox server
 * whose answers can be delayed, lost, refused or replaced. The recurring question is whether the
 * order and total on the screen are what the server finally books and bills. Tests therefore
 * compare the screen with `sandbox.state` and count the requests, above all the payments. The
 * clock is fake, so delays pass only when time is advanced.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'

import {
  MP_BUY_NOW_ADD,
  MP_BUY_NOW_CHECKOUT,
  MP_BUY_NOW_UPDATE,
  MP_BUY_NOW_VOUCHER_CANCEL,
  MP_BUY_NOW_VOUCHER_CHECK,
  MP_PAYMENT_PROCESS,
  PROFILE,
  STORE_COUNTER_NOTIFICATION,
} from '@/core/api/endpoints'
import {thousandSeparator} from '@/core/format/money'
import {goBack, pushRoute} from '@/core/navigation/openRoute'
import {PAYMENT_FAILED, PAYMENT_RUNNING, PAYMENT_UNKNOWN} from '@/shared/payment/texts'
import {phone} from '@/testing/doubles/phone'
import {currentRoute, perform, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../../../sandbox/cart/seed.ts'
import {saveBuyNowNote} from './buyNowEdits'

/**
 * `instant` can be paid for without a note, while `kilat` needs one first. Having two products
 * also shows which order a checkout displays.
 */
const {instant, kilat} = demoGoods
const sandbox = setUpSandbox()

beforeEach(async () => {
  // Timeouts are faked, but these three stay real, so that promises and the sandbox's answers can
  // still move on while the clock stands still.
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']})
  await renderApp({as: 'buyer'})
})
afterEach(() => jest.useRealTimers())

/**
 * The async variant lets promises run between the timers, and `act` has React draw the results
 * before the test goes on.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', {name}))
const payButton = () => screen.getByRole('button', {name: 'Bayar'})
const shownQuantity = () => screen.getByLabelText('Kuantitas').props.value
const sentCount = (path: string) => sandbox.requestsTo(path).length
/**
 * Counts all requests of the test so far, not only new ones. The checkout's opening load is number
 * 1, so a later load is awaited with 2.
 */
const sent = (path: string, count = 1) => waitFor(() => expect(sentCount(path)).toBe(count))
const payable = () => waitFor(() => expect(payButton()).toBeEnabled())

/**
 * Leaves an open checkout that is ready to pay. Without `method` none is chosen, which suits tests
 * that pay on the web or never pay. The total then lacks a method's fee.
 */
async function buyAtOnce({slug}: typeof instant, method?: RegExp) {
  await perform(() => pushRoute('ProductDetail', {slug}))
  await press('Beli Langsung')
  await screen.findByText('Pesananmu')
  await payable()
  if (!method) return
  await press('Pilih Metode Pembayaran')
  await press(method)
}

/**
 * "Bayar" only opens the purchase dialog; "Lanjutkan" in it starts the payment.
 */
async function confirmPurchase() {
  await press('Bayar')
  await press('Lanjutkan')
}

/**
 * Imitates the return from a browser: the app goes to the background and becomes active again,
 * which makes the checkout ask about its order.
 */
async function comeBack() {
  await perform(() => phone.setAppState('background'))
  await perform(() => phone.setAppState('active'))
  await pass(600)
}

/**
 * The server keeps the note, but its answer is lost. The note is sent once more, and after that
 * answer the member cancels it.
 */
async function cancelUnansweredNote(second: object = {cut: true}) {
  // The fault that was set last is used first. So the first note meets the lost answer of the next
  // line, and its repetition meets `second`.
  sandbox.fail({path: MP_BUY_NOW_UPDATE, times: 1, ...second})
  sandbox.fail({path: MP_BUY_NOW_UPDATE, times: 1, afterWork: true, cut: true})
  await saveNote('Akun orang lain')
  // Which of the two messages appears depends on `second`: a cut connection gives the first, a
  // server that refuses an unchanged note the other.
  await screen.findByText(/^Gagal mengganti|^Catatan tidak berubah/)
  await press('Batalkan')
}

async function saveNote(note: string) {
  await fireEvent.press(screen.getByTestId('buyNowNotesTI'))
  await fireEvent.changeText(screen.getByLabelText('Catatan'), note)
  await press('Simpan Catatan')
}

/**
 * The button that opens the sheet changes its name. It begins with "Makin hemat" while there is no
 * promo, and with the promo's code once one is applied.
 */
async function applyPromo(opener: RegExp, code: string) {
  await press(opener)
  await fireEvent.changeText(screen.getByPlaceholderText('Masukkan kode promo'), code)
  await press('Terapkan')
}

describe('paying', () => {
  // Stops as soon as the payment request has arrived, so that the caller decides what happens
  // while the answer is still outstanding.
  async function payByPhone() {
    await buyAtOnce(instant, /^OVO/)
    await confirmPurchase()
    await fireEvent.changeText(screen.getByPlaceholderText('08XXXXXXXXXX'), '081234567890')
    await press('Lanjutkan')
    await sent(MP_PAYMENT_PROCESS)
  }

  test('an approval that takes 40 seconds is one payment, and it succeeds', async () => {
    sandbox.fail({path: MP_PAYMENT_PROCESS, delayMs: 40_000})
    await payByPhone()
    // After 35 of the 40 seconds the payment must still be waiting, neither given up nor sent
    // again. The 5 seconds further down complete the delay.
    await pass(35_000)
    expect(screen.getByText('Silakan periksa aplikasi OVO kamu')).toBeOnTheScreen()

    // Noted before the payment succeeds, so that the one reload of the counters that success
    // causes can be told from earlier loads.
    const counterLoads = sentCount(STORE_COUNTER_NOTIFICATION)
    await pass(5_000)
    await screen.findByText('Pembayaran Berhasil!')
    await sent(STORE_COUNTER_NOTIFICATION, counterLoads + 1)
    const code = sandbox.state.orders.book.at(-1)?.code
    expect(currentRoute().params).toEqual({transactionCode: code})
    expect(sentCount(MP_PAYMENT_PROCESS)).toBe(1)
    await waitFor(() =>
      expect(sandbox.reported('buyNowPurchase')).toMatchObject([
        {payment_method: 'OVO', transaction_id: code, item_variant: instant.id, member_id_new: 7},
      ]),
    )
  })

  test('a mistyped phone number is mended in its sheet, and keeps the fee of the promo', async () => {
    // The promo lowers the service fee from 1000 to 300. The refused payments that follow must not
    // bring the 1000 back.
    const promo = {voucher_code: 'HEMAT6', voucher_money: 6000, layanan_fee: 300}
    sandbox.fail({path: MP_BUY_NOW_VOUCHER_CHECK, body: {status: true, data: [promo]}})
    await buyAtOnce(instant, /^OVO/)
    await applyPromo(/^Makin hemat/, 'HEMAT6')
    await pass(600)
    sandbox.fail({path: MP_PAYMENT_PROCESS, body: {status: false, message: 'X'}, times: 2})
    await confirmPurchase()
    await fireEvent.changeText(screen.getByPlaceholderText('08XXXXXXXXXX'), '081234567890')
    // Both refusals leave the phone sheet open, since "Lanjutkan" can be pressed again at once.
    // The third attempt, after the loop, gets the server's normal answer.
    for (const tries of [1, 2]) {
      await press('Lanjutkan')
      await sent(MP_PAYMENT_PROCESS, tries)
      await pass(600)
    }
    expect(screen.getByText('Rp 300')).toBeOnTheScreen()
    await press('Lanjutkan')
    await routeOpens('PaymentConfirmationBuyNow')
  })

  test('a lost answer is not called a failure, and nothing is sent again', async () => {
    // The server carries out the payment and only the answer is lost. Calling that a failure would
    // invite the member to pay twice.
    sandbox.fail({path: MP_PAYMENT_PROCESS, afterWork: true, cut: true})
    await payByPhone()
    await screen.findByText(PAYMENT_UNKNOWN)
    expect(screen.queryByPlaceholderText('08XXXXXXXXXX')).toBeNull()
    // Leaves ten seconds for an automatic repetition, which must not come.
    await pass(10_000)
    expect(sentCount(MP_PAYMENT_PROCESS)).toBe(1)
  })

  test('while it runs, neither a second press nor a change gets through', async () => {
    const answer = sandbox.fail({path: MP_PAYMENT_PROCESS, hold: true})
    await buyAtOnce(instant, /^Bank Samudra/)
    await confirmPurchase()
    await sent(MP_PAYMENT_PROCESS)

    // The payment is held, so both presses fall into its running time. The dialog must stay closed
    // and the quantity at 1, as another quantity would no longer match what is being paid.
    await press('Bayar')
    await press('Tambah jumlah')
    await pass(3_000)
    expect(screen.queryByText('Konfirmasi Pembelian')).toBeNull()
    expect(shownQuantity()).toBe('1')

    // Leaving the checkout doesn't end the payment. A new order would replace the one being paid,
    // so "Beli Langsung" must be turned down before it sends anything: the count of added orders
    // stays at 1.
    await perform(goBack)
    await press('Beli Langsung')
    await screen.findByText(PAYMENT_RUNNING)
    expect(sentCount(MP_BUY_NOW_ADD)).toBe(1)

    answer.release()
    await routeOpens('PaymentConfirmationBuyNow')
    expect(sentCount(MP_PAYMENT_PROCESS)).toBe(1)
  })
})

describe('a refused payment leaves the order open', () => {
  // Changes the order on the server without the app's knowledge, as a purchase on another device
  // would.
  const replaceBy = (productId: string) =>
    sandbox.state.cart.fill(demoAccounts.buyer.id, [{productId}], 'buyNow')

  test('and "Bayar" live, whatever the server does meanwhile', async () => {
    await buyAtOnce(instant, /^Bank Samudra/)
    sandbox.fail({path: MP_PAYMENT_PROCESS, body: {status: false, message: 'Sibuk'}, times: 1})
    sandbox.fail({path: MP_BUY_NOW_CHECKOUT, status: 500})
    // Set last, so the first checkout load after the refusal hangs and later ones get the 500.
    // Neither may disable "Bayar" or stop the next payment.
    const hanging = sandbox.fail({path: MP_BUY_NOW_CHECKOUT, hold: true, times: 1})
    await confirmPurchase()
    await screen.findByText('Sibuk')
    await pass(600)
    expect(payButton()).toBeEnabled()

    hanging.release()
    await confirmPurchase()
    await routeOpens('PaymentConfirmationBuyNow')
  })

  test('but who leaves it while the next payment still waits pays nothing', async () => {
    await buyAtOnce(instant, /^Bank Samudra/)
    sandbox.fail({path: MP_PAYMENT_PROCESS, body: {status: false, message: 'Sibuk'}, times: 1})
    await confirmPurchase()
    await screen.findByText('Sibuk')
    await pass(600)
    const hanging = sandbox.fail({path: MP_BUY_NOW_CHECKOUT, hold: true})
    await confirmPurchase()
    // The second payment first waits for this load. Leaving now must end it before the payment
    // request goes out, which is why the count at the end is still 1, from the refused attempt.
    await sent(MP_BUY_NOW_CHECKOUT, 2)
    await perform(goBack)
    hanging.release()
    await screen.findByText(PAYMENT_FAILED)
    expect(sentCount(MP_PAYMENT_PROCESS)).toBe(1)
  })

  test('also when another device has replaced it: the member is told', async () => {
    await buyAtOnce(instant, /^Bank Samudra/)
    // The order on the server is now for another product than the one shown, so the payment has to
    // be refused and not quietly charged for `kilat`.
    replaceBy(kilat.id)
    await confirmPurchase()
    await screen.findByText(/^Pesanan tidak ditemukan/)
    await pass(600)
    expect(payButton()).toBeEnabled()
  })

  test('which is paid for as it is shown, at the next press', async () => {
    await buyAtOnce(instant, /^Bank Samudra/)
    await press('Tambah jumlah')
    await pass(1_000)
    await payable()
    await applyPromo(/^Makin hemat/, 'HEMAT20')
    await screen.findByText('-Rp 20.000')
    await pass(600)
    // The same product is put in again, but without the two pieces and the promo that the screen
    // shows. The first payment is refused because of that, and the next press must restore what is
    // shown before it pays.
    replaceBy(instant.id)
    await confirmPurchase()
    await sent(MP_PAYMENT_PROCESS)
    await pass(600)

    await confirmPurchase()
    await routeOpens('PaymentConfirmationBuyNow')
    expect(sandbox.state.orders.book.at(-1)?.items).toMatchObject([{qty: 2}])
    // Two pieces less the promo of 20.000, plus 1000 for the service and 2500 for the bank
    // transfer. A bill for one piece, or one without the discount, would differ.
    expect(sandbox.state.bills.at(-1)?.total).toBe(2 * instant.price - 20_000 + 1000 + 2500)
  })

  test.each([
    ['refuses to store what it has', {status: false}],
    ['says yes without the order', {status: true}],
  ])('when the server %s', async (_, body) => {
    await buyAtOnce(instant, /^Bank Samudra/)
    sandbox.fail({path: MP_PAYMENT_PROCESS, body: {status: false}, times: 1})
    // This fault has no `times`, so storing the order again keeps failing. The server's own order
    // is still the right one, and the payment has to go through all the same.
    sandbox.fail({path: MP_BUY_NOW_UPDATE, body})
    await confirmPurchase()
    await sent(MP_PAYMENT_PROCESS)
    await pass(600)
    await confirmPurchase()
    await routeOpens('PaymentConfirmationBuyNow')
  })
})

test('an ended session leads from "Bayar" to the sign-in, and back to the order and its promo', async () => {
  await buyAtOnce(instant, /^Bank Samudra/)
  await applyPromo(/^Makin hemat/, 'HEMAT20')
  await pass(600)
  sandbox.fail({path: MP_PAYMENT_PROCESS, body: {status: false, message: 'Sibuk'}, times: 1})
  await confirmPurchase()
  await screen.findByText('Sibuk')
  await pass(600)
  // The profile is refused too, so that the session really counts as ended. The refusals last
  // until they are released, just before the new sign-in.
  const refusals = [MP_BUY_NOW_UPDATE, MP_BUY_NOW_CHECKOUT, MP_BUY_NOW_VOUCHER_CHECK, PROFILE].map(
    path => sandbox.fail({path, status: 401, body: ''}),
  )
  await press('Bayar')
  await screen.findByText(/^Sesi kamu telah berakhir/)
  refusals.forEach(refusal => refusal.release())
  await perform(() => signInAs('buyer'))
  // The discount has to return with the order after the sign-in, before anything is paid. The bill
  // below then confirms that the server has it too.
  await screen.findByText('-Rp 20.000')
  await confirmPurchase()
  await routeOpens('PaymentConfirmationBuyNow')
  expect(sandbox.state.bills.at(-1)?.total).toBe(instant.price - 20_000 + 1000 + 2500)
})

test.each([
  {body: {status: false, message: 'Pesanan tidak ditemukan'}},
  {body: {status: true, message: 'Pesanan ini sudah diproses', data: []}},
])('only a verdict at the return from paying on the web ends the order: %j', async answer => {
  await sandbox.setSwitches({WEB_PAYMENT: true})
  await buyAtOnce(instant)
  async function comeBackTo(fault: object) {
    sandbox.fail({path: MP_BUY_NOW_CHECKOUT, ...fault})
    await comeBack()
  }

  // Nothing has been paid yet, so the same verdict must not end the order here. It counts only
  // after `confirmPurchase`, and a 500 in between, being no verdict, leaves the order open.
  await comeBackTo(answer)
  await confirmPurchase()
  await comeBackTo({status: 500})
  await screen.findByText('Pesananmu')
  await comeBackTo(answer)
  await screen.findByText(/silakan mulai lagi dari halaman produk/)
})

test('a late verdict at the return from the web does not close the next order', async () => {
  await sandbox.setSwitches({WEB_PAYMENT: true})
  await buyAtOnce(instant)
  await confirmPurchase()
  const gone = {status: false, message: 'Pesanan tidak ditemukan'}
  // Holds the question that the return asks about the first order, and answers it when the second
  // order is already on the screen.
  const late = sandbox.fail({path: MP_BUY_NOW_CHECKOUT, times: 1, hold: true, body: gone})
  await comeBack()
  // The opening load and the one at the return. Only when the second is on its way can its answer
  // come too late.
  await sent(MP_BUY_NOW_CHECKOUT, 2)
  await perform(goBack)
  await buyAtOnce(kilat)
  late.release()
  await pass(2_000)
  expect(screen.getByText(kilat.name)).toBeOnTheScreen()
})

test('a return from paying on the web does not forget a cancelled note that the server may have', async () => {
  await sandbox.setSwitches({WEB_PAYMENT: true})
  await buyAtOnce(instant)
  await confirmPurchase()
  // This first return comes before the note, the second after it. Reloading the order on the
  // second one must not wipe out the knowledge that the server may still hold the cancelled note.
  await comeBack()
  await cancelUnansweredNote()
  await comeBack()
  sandbox.fail({path: MP_BUY_NOW_UPDATE, body: {status: false, message: 'Ditolak'}})
  // The app has to clear the note on the server before paying. As that is refused, the purchase
  // dialog stays closed. Had the note been forgotten, the dialog would open.
  await press('Bayar')
  await screen.findByText('Ditolak')
  expect(screen.queryByText('Konfirmasi Pembelian')).toBeNull()
})

test('a price that has risen is shown before it is paid', async () => {
  await buyAtOnce(instant, /^Bank Samudra/)
  const price = instant.price + 7000
  // Only the server's catalogue changes, so the app doesn't know the new price yet when the first
  // payment is sent.
  sandbox.state.catalogue.products.set(instant.id, {...instant, price})
  await confirmPurchase()
  await sent(MP_PAYMENT_PROCESS)
  await pass(600)
  // This press must not open the dialog. It shows the new price and total, and the member has to
  // press again to agree to them.
  await press('Bayar')
  await screen.findByText(/^Harga produk telah berubah/)
  await screen.findByText(`Rp ${thousandSeparator(price + 1000 + 2500)}`)

  await payable()
  await confirmPurchase()
  await routeOpens('PaymentConfirmationBuyNow')
})

describe('a new quantity', () => {
  // A new quantity has to pass through these three requests, one of which removes a promo. While
  // any of them is unanswered, the total may be wrong.
  test.each([MP_BUY_NOW_UPDATE, MP_BUY_NOW_CHECKOUT, MP_BUY_NOW_VOUCHER_CANCEL])(
    'is what is paid, however late %s answers',
    async path => {
      await buyAtOnce(instant, /^Bank Samudra/)
      const answer = sandbox.fail({path, hold: true})
      await press('Tambah jumlah')
      // Disabled at once, before time has moved at all, so there is no gap in which the old
      // quantity could be paid under the new number.
      expect(payButton()).toBeDisabled()
      await pass(5_000)
      expect(payButton()).toBeDisabled()

      answer.release()
      await payable()
      await confirmPurchase()
      await routeOpens('PaymentConfirmationBuyNow')
      expect(sandbox.state.orders.book.at(-1)?.items).toMatchObject([{qty: 2}])
    },
  )

  test('is put back when it is refused, and the old one can still be paid', async () => {
    await buyAtOnce(instant, /^Bank Samudra/)
    // Cut without `afterWork`, so the server never stored the 2. Going back to 1 therefore matches
    // what it has.
    sandbox.fail({path: MP_BUY_NOW_UPDATE, cut: true})
    await press('Tambah jumlah')
    await screen.findByText('Gagal mengganti quantity atau catatan.')
    await payable()
    expect(shownQuantity()).toBe('1')

    await confirmPurchase()
    await routeOpens('PaymentConfirmationBuyNow')
  })

  test('leaves no method with an old fee when the methods fail to load', async () => {
    await buyAtOnce(instant, /^QRIS/)
    // Fees are loaded anew for a new quantity. When that fails, the chosen QRIS is dropped
    // together with its old fee, and "Coba Lagi" is offered in place of the list.
    sandbox.fail({path: MP_BUY_NOW_CHECKOUT, status: 500, times: 1})
    await press('Tambah jumlah')
    await press('Pilih Metode Pembayaran')
    await press('Coba Lagi')
    await screen.findByText('QRIS')
  })

  test('stays empty until its number is typed, even while the checkout loads', async () => {
    // `buyAtOnce` can't be used here: it waits until the order can be paid, which doesn't happen
    // while this answer is held.
    const methods = sandbox.fail({path: MP_BUY_NOW_CHECKOUT, hold: true})
    await perform(() => pushRoute('ProductDetail', {slug: instant.slug}))
    await press('Beli Langsung')
    await fireEvent.changeText(await screen.findByLabelText('Kuantitas'), '')
    methods.release()
    await pass(2_000)
    // An emptied field reads as 0. The late checkout answer, which knows a quantity of 1, must not
    // write over it while the member is typing.
    expect(shownQuantity()).toBe('0')
  })

  test('stops at the stock, and is not sent when it is the saved one again', async () => {
    await buyAtOnce(instant)
    await fireEvent.changeText(screen.getByLabelText('Kuantitas'), '99999')
    // 99999 is cut down to the stock. The next line returns to the saved 1 before any time has
    // passed, so nothing differs any more when the waiting time ends, and no update goes out.
    expect(shownQuantity()).toBe(String(instant.stock))
    await fireEvent.changeText(screen.getByLabelText('Kuantitas'), '1')
    await pass(2_000)
    expect(sentCount(MP_BUY_NOW_UPDATE)).toBe(0)
    expect(payButton()).toBeEnabled()
  })

  test('is forgotten with its checkout, and a late answer does not reach the next', async () => {
    await buyAtOnce(instant)
    const late = sandbox.fail({path: MP_BUY_NOW_UPDATE, afterWork: true, hold: true})
    await press('Tambah jumlah')
    await sent(MP_BUY_NOW_UPDATE)
    // This second press asks for 3 pieces while the update to 2 is held, so it has to wait.
    // Leaving the checkout must drop it.
    await press('Tambah jumlah')
    await perform(goBack)

    await buyAtOnce(kilat)
    late.release()
    await pass(2_000)
    expect(screen.getByText(kilat.name)).toBeOnTheScreen()
    expect(shownQuantity()).toBe('1')
    // One update means that the waiting 3 was never sent. Two checkout loads, one for each order,
    // mean that the late answer didn't cause another.
    expect([sentCount(MP_BUY_NOW_UPDATE), sentCount(MP_BUY_NOW_CHECKOUT)]).toEqual([1, 2])
  })
})

describe('after an answer that failed, what is shown is what is bought', () => {
  // The server does the work and the answer gets lost, once. The app can't tell this from a
  // request that never arrived.
  const UNANSWERED = {afterWork: true, cut: true, times: 1}
  // The service fee of 1000 and the 2500 of the bank transfer, which these tests choose.
  const FEES = 1000 + 2500

  // Checks the total twice: on the screen before paying and on the server's bill afterwards. They
  // may only differ if the app shows something else than it buys.
  async function paysInFull(subtotal: number) {
    await screen.findByText(`Rp ${thousandSeparator(subtotal + FEES)}`)
    await payable()
    await confirmPurchase()
    await routeOpens('PaymentConfirmationBuyNow')
    expect(sandbox.state.bills.at(-1)?.total).toBe(subtotal + FEES)
  }

  // After the lost answer the server has removed the promo; after the 500 it may still have it. In
  // both cases two pieces at the full price must be shown and billed.
  test.each([UNANSWERED, {status: 500, times: 1}])("the promo's cancel: %j", async fault => {
    await buyAtOnce(instant, /^Bank Samudra/)
    await applyPromo(/^Makin hemat/, 'HEMAT20')
    await screen.findByText('-Rp 20.000')
    sandbox.fail({path: MP_BUY_NOW_VOUCHER_CANCEL, ...fault})
    await press('Tambah jumlah')
    await pass(1_000)
    await paysInFull(2 * instant.price)
  })

  test('a smaller promo that took the place of the first', async () => {
    await buyAtOnce(instant, /^Bank Samudra/)
    await applyPromo(/^Makin hemat/, 'HEMAT20')
    await pass(600)
    // On the server the smaller promo has replaced the first, but the app only sees a failure.
    // Neither discount may remain on the screen or on the bill.
    sandbox.fail({path: MP_BUY_NOW_VOUCHER_CHECK, ...UNANSWERED})
    await applyPromo(/^HEMAT20/, 'RECEH')
    await screen.findByText('Gagal menggunakan kode promo')
    await press('Tutup')
    await paysInFull(instant.price)
  })

  test.each([
    {unanswered: 1, pieces: 2},
    {unanswered: 2, pieces: 1},
  ])('a quantity: %j', async ({unanswered, pieces}) => {
    await buyAtOnce(instant, /^Bank Samudra/)
    sandbox.fail({path: MP_BUY_NOW_UPDATE, ...UNANSWERED, times: unanswered})
    await press('Tambah jumlah')
    await pass(1_000)
    await paysInFull(pieces * instant.price)
  })

  test.each([
    {cut: true},
    {body: {status: true, message: 'Penjualan produk ini sudah selesai', data: []}},
  ])('a note, which stops the payment while its cancel is answered with %j', async answer => {
    await buyAtOnce(instant, /^Bank Samudra/)
    // These two faults are set first and so are used last: the faults in `cancelUnansweredNote`
    // serve the note and its repetition, and these are left for the attempts to remove it.
    sandbox.fail({path: MP_BUY_NOW_UPDATE, times: 2, ...answer})
    await cancelUnansweredNote()
    await press('Bayar')
    await pass(600)
    // While the server may still hold the note, paying would buy the order with it. The dialog
    // opens only after the removal has been confirmed.
    expect(screen.queryByText('Konfirmasi Pembelian')).toBeNull()

    await paysInFull(instant.price)
    expect(sandbox.state.orders.book.at(-1)?.items).toMatchObject([{note: ''}])
  })
})

test('a note that the server refuses only because it has it is not paid for after its cancel', async () => {
  await buyAtOnce(instant, /^Bank Samudra/)
  // Here the repetition is refused because the note is already stored. That refusal must not be
  // read as "no note on the server", or the cancelled text would be bought.
  await cancelUnansweredNote({body: {status: false, message: 'Catatan tidak berubah'}})
  await payable()
  await confirmPurchase()
  await routeOpens('PaymentConfirmationBuyNow')
  expect(sandbox.state.orders.book.at(-1)?.items).toMatchObject([{note: ''}])
})

test.each([
  ['was left', goBack],
  ['lies below', () => {}],
])('a late note of a checkout that %s is not paid for with the next order', async (_, leave) => {
  await buyAtOnce(instant)
  sandbox.fail({path: MP_BUY_NOW_UPDATE, delayMs: 3000, times: 1})
  // Called directly and not awaited, because its answer takes 3 seconds and the next order has to
  // begin before that.
  await perform(() => void saveBuyNowNote('Akun orang lain'))
  await sent(MP_BUY_NOW_UPDATE)
  await perform(leave)
  await buyAtOnce(instant, /^Bank Samudra/)
  await confirmPurchase()
  await routeOpens('PaymentConfirmationBuyNow')
  expect(sandbox.state.orders.book.at(-1)?.items).toMatchObject([{note: ''}])
})

test('a refused note stays in its sheet; a saved one takes a waiting quantity along', async () => {
  await buyAtOnce(kilat)
  sandbox.fail({path: MP_BUY_NOW_UPDATE, times: 1, body: {status: false, message: 'Ditolak'}})
  await press(/wajib/)
  await fireEvent.changeText(screen.getByLabelText('Catatan'), 'BudiGG')
  await press('Simpan Catatan')
  await screen.findByText('Ditolak')
  // The text is still there after the refusal, so the member can correct it instead of typing it
  // again.
  expect(screen.getByLabelText('Catatan').props.value).toBe('BudiGG')
  await press('Batalkan')
  await press('Bayar')
  await screen.findByText('Silakan masukkan catatan terlebih dahulu')

  await pass(500)
  // No time passes between this press and saving the note, so the quantity of 2 is still waiting
  // to be sent.
  await press('Tambah jumlah')
  await press(/wajib/)
  await fireEvent.changeText(screen.getByLabelText('Catatan'), 'BudiGG')
  await press('Simpan Catatan')
  await screen.findByText(`Rp ${thousandSeparator(2 * kilat.price + 1000)}`)
  // Index 1 is the second update, after the refused note. It carries the quantity and the note
  // together; sent separately, one could overwrite the other.
  expect(sandbox.requestsTo(MP_BUY_NOW_UPDATE)[1]?.body).toMatchObject({qty: '2', notes: 'BudiGG'})
})

test('a promo that is refused after its sheet was closed is told, unless the checkout is closed too', async () => {
  await buyAtOnce(instant)
  for (const isToldOf of [true, false]) {
    const answer = sandbox.fail({path: MP_BUY_NOW_VOUCHER_CHECK, hold: true})
    await applyPromo(/^Makin hemat/, 'LEBARAN')
    await press('Tutup')
    // In the second round the checkout is left as well. Its promo no longer concerns anyone, so
    // its refusal stays silent.
    if (!isToldOf) await perform(goBack)
    answer.release()
    await pass(600)
    expect(screen.queryAllByText(/^Kode promo sudah|^Gagal/)).toHaveLength(isToldOf ? 1 : 0)
    // Gives the first round's message time to disappear, as it would otherwise be counted in the
    // second round.
    await pass(3_000)
  }
})

test('a promo whose answers name no service fee leaves it in the total, shown without a fraction', async () => {
  await buyAtOnce(instant)
  // The answer has no `layanan_fee`, so the fee of 1000 must stay. With a discount of 5999.25, the
  // exact total is the price less 4999.25, and the screen shows the price less 5000.
  const code = {voucher_code: 'HEMAT6', voucher_money: 5999.25}
  sandbox.fail({path: MP_BUY_NOW_VOUCHER_CHECK, body: {status: true, data: [code]}})
  sandbox.fail({path: MP_BUY_NOW_VOUCHER_CANCEL, body: {status: true, data: []}})
  await applyPromo(/^Makin hemat/, 'HEMAT6')
  await screen.findByText(`Rp ${thousandSeparator(instant.price - 6000 + 1000)}`)
  await pass(600)

  await press(/^HEMAT6/)
  await press('Reset Promo')
  await screen.findByText(`Rp ${thousandSeparator(instant.price + 1000)}`)
})

test('the next order has neither the discount nor the method of the last', async () => {
  await buyAtOnce(instant, /^Bank Samudra/)
  await applyPromo(/^Makin hemat/, 'HEMAT20')
  await screen.findByText('-Rp 20.000')
  await perform(goBack)

  await buyAtOnce(instant)
  // The pattern covers both leftovers of the first order, the discount of 20.000 and the bank. The
  // total below confirms it: price and service fee, with no 2500.
  expect(screen.queryByText(/20\.000|Bank Samudra/)).toBeNull()
  expect(screen.getByText(`Rp ${thousandSeparator(instant.price + 1000)}`)).toBeOnTheScreen()
})

test('a product that is bought above an open checkout takes it over', async () => {
  await buyAtOnce(instant, /^QRIS/)
  // There is no `goBack` in between, so the first checkout is still mounted below when the order
  // is replaced.
  await buyAtOnce(kilat)
  // The new order must load its own payment methods, hence a second checkout request. The QRIS
  // chosen for the first order isn't carried over.
  await sent(MP_BUY_NOW_CHECKOUT, 2)
  expect(screen.getByText(kilat.name)).toBeOnTheScreen()
  expect(screen.queryByText('QRIS')).toBeNull()
})
