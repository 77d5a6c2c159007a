/*
 * Runs the cart's checkout in the rendered app against the sandbox, once for the legacy and once
 * for the revamped design. Each test fills the buyer's cart in the sandbox, goes through
 * `checkOut`, `choose` and `pay`, and then compares three things: what the screen shows, which
 * requests were sent and which bill the sandbox wrote. Faults are planted with `sandbox.fail`, and
 * changes made elsewhere are imitated by writing to `sandbox.state` directly, so the app learns of
 * them only through its next request.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {
  MP_CART_CHECKOUT,
  MP_CART_LIST,
  MP_CART_LIST_NEW,
  MP_CART_VOUCHER,
  MP_CART_VOUCHER_CANCEL,
  MP_PAYMENT_PROCESS,
} from '@/core/api/endpoints'
import {GENERAL_FAILURE} from '@/core/api/envelope'
import {thousandSeparator} from '@/core/format/money'
import {goBack, openRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {delay} from '@/core/timing'
import {aSelectedPayment} from '@/shared/payment/paymentState'
import {BALANCE_TOO_LOW, PAYMENT_RUNNING, PAYMENT_UNKNOWN} from '@/shared/payment/texts'
import {phone} from '@/testing/doubles/phone'
import {pauseBeforeNextPress} from '@/testing/pauseBeforeNextPress'
import {currentRoute, perform, renderApp, routeOpens} from '@/testing/renderApp'
import {settle} from '@/testing/settle'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {balanceAccount, setBalance} from '../../../../sandbox/balance/ledger.ts'
import {demoGoods} from '../../../../sandbox/cart/seed.ts'
import {setQuantity} from '../editing/cartEdits'
import {cartWriter} from '../editing/cartWriter'
import {loadCart} from '../editing/useCartLoad'
import {applyPromo, sAppliedPromo} from '../promo/state'
import {checkoutCartAnalytics, requestCheckoutTask} from '../state/beginCheckout'
import {LEGACY_CART, REVAMPED_CART} from '../state/designs'

const sandbox = setUpSandbox()
const {buyer} = demoAccounts
const {instant} = demoGoods
/**
 * Counted per kind of service and not per piece: three instant pieces still add 1000, while a
 * product that is also kilat adds 2000.
 */
const SERVICE_FEE = 1000
const PROMO = {code: 'HEMAT20', discount: 20_000}

const rupiah = (amount: number) => `Rp ${thousandSeparator(amount)}`
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
const payRequests = () => sandbox.requestsTo(MP_PAYMENT_PROCESS)
/**
 * A function, because the line exists only once the cart is filled; an empty cart gives an empty
 * id.
 */
const lineId = () => sandbox.state.cart.of(buyer.id).lines[0]?.id ?? ''
const fillCart = (qty: number) => sandbox.state.cart.fill(buyer.id, [{productId: instant.id, qty}])

/**
 * `opener` is the text that opens the method sheet, and `result` is the route that must follow a
 * payment.
 */
const DESIGNS = [
  {name: 'legacy', cart: LEGACY_CART, opener: 'Pilih Pembayaran', result: 'PaymentConfirmation'},
  {
    name: 'revamped',
    cart: REVAMPED_CART,
    opener: 'Pilih Metode Pembayaran',
    result: 'PaymentConfirmationBuyNow',
  },
]

describe.each(DESIGNS)('the $name checkout', ({cart, opener, result}) => {
  const isRevamped = cart === REVAMPED_CART

  // The switches are set before the app is rendered, so that its first render already has the
  // right design.
  beforeEach(async () => {
    await sandbox.setSwitches({REVAMP_CART: isRevamped, INSTANT_FILTER: isRevamped})
    await renderApp({as: 'buyer'})
  })

  // The order matters: the cart is filled in the sandbox before it is loaded, and the promo is
  // applied before the checkout is requested, so that the quote can include it. The route opens
  // last, since the checkout screen loads nothing itself.
  async function checkOut({qty = 1, promo = ''} = {}) {
    fillCart(qty)
    await loadCart(cart)
    if (promo) await applyPromo(promo)
    await runTask(requestCheckoutTask, cart)
    checkoutCartAnalytics()
    await perform(() => openRoute('Checkout'))
    await settle(sandbox)
  }

  async function choose(method: string) {
    await press(opener)
    await press(method)
  }

  // The revamped design asks for a confirmation after the press; the legacy checkout doesn't.
  async function pay() {
    await press('Bayar')
    if (isRevamped) await press('Lanjutkan')
  }

  test('charges the total that it shows, reports it, and uses up the promo and the choice', async () => {
    // The price less 20,000, plus 1000 for the service, plus the 2500 that the expected totals
    // with Bank Samudra contain. The same sum must appear on the screen, in the bill and in the
    // reported purchase.
    const total = instant.price - PROMO.discount + SERVICE_FEE + 2500
    await checkOut({promo: PROMO.code})
    await choose('Bank Samudra')
    expect(screen.getAllByText(rupiah(total)).length).toBeGreaterThan(0)
    expect(screen.getByText('Fitur Layanan')).toBeOnTheScreen()

    await pay()
    await routeOpens(result)
    const bill = sandbox.state.bills.at(-1)
    expect(bill?.total).toBe(total)
    await screen.findByText(bill?.number ?? '')
    // Both cells must be empty after the payment, or the next checkout would start with a used
    // promo and an old choice.
    expect([readCell(sAppliedPromo), readCell(aSelectedPayment)]).toEqual([null, null])
    // With the cart paid for, a list answer of `status: false` must still count as loaded.
    sandbox.fail({path: isRevamped ? MP_CART_LIST_NEW : MP_CART_LIST, body: {status: false}})
    expect(await loadCart(cart)).toBe(true)

    // The report isn't awaited by the payment, so it may arrive after the result route has opened.
    await waitFor(() =>
      expect(sandbox.reported('purchase')).toMatchObject([
        {transaction_id: bill?.code, value: total, items: [{item_name: instant.name}]},
      ]),
    )
    const [paymentInfo] = sandbox.reported('addPaymentInfo')
    expect(paymentInfo).toMatchObject({payment_method_category_name: 'Virtual Account'})
    expect(paymentInfo).not.toHaveProperty('paymentCategory')
  })

  test("a method that is left over pays with the new checkout's code and fee", async () => {
    await checkOut()
    await choose('Dompetku')
    await perform(goBack)
    // No method is chosen this time: the one from the first checkout is still selected and must
    // take on the amounts of the new quote.
    await checkOut({qty: 3})

    // Dompetku adds 2% to goods and service fee together, rounded up. At a price of 50,010, three
    // pieces and the fee make 151,030, and 154,050.6 becomes 154,051.
    const total = Math.ceil((3 * instant.price + SERVICE_FEE) * 1.02)
    expect(screen.getAllByText(rupiah(total)).length).toBeGreaterThan(0)
    await pay()
    await routeOpens(result)
    expect(sandbox.state.bills.at(-1)?.total).toBe(total)
  })

  test.each([
    {missing: 0, sees: 'Masukkan 6-digit PIN Anda'},
    {missing: 1, sees: BALANCE_TOO_LOW},
  ])('a balance that is $missing short after the promo', async ({missing, sees}) => {
    // The exact limit after the promo: a balance equal to this amount leads on to the PIN, and one
    // rupiah less is refused. If the promo were ignored, the first case would be 20,000 short.
    // Neither case reaches the payment request.
    const due = instant.price + SERVICE_FEE - PROMO.discount
    setBalance(sandbox.state.ledger, balanceAccount(buyer.id), due - missing)
    await checkOut({promo: PROMO.code})
    await choose('Do Zevi')
    await pay()

    await screen.findByText(sees)
    expect(payRequests()).toEqual([])
  })

  // The first answer has a transaction code despite its failed status; the code must not open the
  // result, and the server's message is shown. The second is an HTTP 400, for which the app shows
  // a text of its own.
  test.each([
    {answer: {body: {status: false, message: 'X', data: [{transaction_code: 'T1'}]}}, sees: 'X'},
    {
      answer: {status: 400, body: ''},
      sees: 'Gagal memuat konfirmasi pembayaran, silakan coba kembali.',
    },
  ])('stays with its method and says "$sees"', async ({answer, sees}) => {
    sandbox.fail({path: MP_PAYMENT_PROCESS, ...answer})
    await checkOut()
    await choose('QRIS')
    await pay()

    await screen.findByText(sees)
    expect(currentRoute().name).toBe('Checkout')
    // The admin fee row names the method, so it shows that the choice has survived the failure.
    expect(screen.getByText('Biaya Admin QRIS')).toBeOnTheScreen()
  })

  test.each([
    ['was lost', {cut: true}],
    ['has no record', {body: {status: true, message: 'Pembayaran berhasil', data: null}}],
  ])('after a payment whose answer %s, nothing is ready to be paid again', async (_, answer) => {
    // The cart is opened first so that it lies below the checkout, where `goBack` can return to
    // it.
    fillCart(1)
    await perform(() => openRoute('Cart'))
    await screen.findByText(instant.name)
    await checkOut()
    await choose('QRIS')
    // The payment itself goes through and only its answer is spoilt. The app can't know the
    // outcome, so it must offer neither the pay button nor the old cart line, or the same goods
    // could be paid for twice.
    sandbox.fail({path: MP_PAYMENT_PROCESS, afterWork: true, ...answer})
    await pay()
    await screen.findByText(PAYMENT_UNKNOWN)
    expect(screen.queryByLabelText('Bayar')).toBeNull()

    await perform(goBack)
    await routeOpens('Cart')
    await waitFor(() => expect(screen.queryByText(instant.name)).toBeNull())
  })

  test('while a payment runs, neither a second one nor another method can be had', async () => {
    // Holds back the answer, so the payment keeps running until `release`.
    const answer = sandbox.fail({path: MP_PAYMENT_PROCESS, hold: true})
    await checkOut()
    await choose('QRIS')
    await pay()
    await waitFor(() => expect(payRequests()).toHaveLength(1))

    await fireEvent.press(screen.getByLabelText('Bayar'))
    await pauseBeforeNextPress()
    await press('QRIS')
    // Bank Samudra would show that the method sheet had opened, and "Konfirmasi Pembelian" that a
    // second payment had begun.
    expect(screen.queryByText(/Bank Samudra|Konfirmasi Pembelian/)).toBeNull()

    answer.release()
    await routeOpens(result)
    expect(payRequests()).toHaveLength(1)
  })

  test('after Back, the cart neither ends the promo of a running payment nor checks out again', async () => {
    const answer = sandbox.fail({path: MP_PAYMENT_PROCESS, hold: true})
    await checkOut({promo: PROMO.code})
    await choose('Bank Samudra')
    await pay()
    await waitFor(() => expect(payRequests()).toHaveLength(1))
    await perform(goBack)
    await perform(() => openRoute('Cart'))
    await screen.findByText(PAYMENT_RUNNING)

    // Both are started while the payment is open but awaited only after its release, because they
    // may themselves be waiting for it.
    const meanwhile = Promise.all([loadCart(cart), runTask(requestCheckoutTask, cart)])
    // Gives a premature promo cancel or checkout request time to show itself before the payment
    // ends.
    await delay(100)
    answer.release()
    await routeOpens(result)
    await meanwhile
    const total = instant.price - PROMO.discount + SERVICE_FEE + 2500
    expect(sandbox.state.bills.at(-1)?.total).toBe(total)
    // The one request is that of `checkOut`; the attempt made during the payment must not add
    // another.
    expect(sandbox.requestsTo(MP_CART_CHECKOUT)).toHaveLength(1)
  })

  // In the first case the cancel is carried out but its answer is lost; in the second the server
  // answers with a 500. The app can't rely on either, yet the amount shown and the amount billed
  // must agree.
  test.each([{afterWork: true, cut: true}, {status: 500}])(
    "charges what it shows when the promo's cancel has failed: %j",
    async fault => {
      await checkOut({promo: PROMO.code})
      await perform(goBack)
      sandbox.fail({path: MP_CART_VOUCHER_CANCEL, times: 1, ...fault})
      setQuantity(cart, lineId(), 2)
      // Sends the new quantity before the checkout is requested, so that the quote is for two
      // pieces.
      await cartWriter.flush()
      await runTask(requestCheckoutTask, cart)
      await perform(() => openRoute('Checkout'))
      await choose('Bank Samudra')

      // Two pieces and both fees, without the 20,000: the promo no longer counts after the change
      // of quantity.
      const total = 2 * instant.price + SERVICE_FEE + 2500
      expect(screen.getAllByText(rupiah(total)).length).toBeGreaterThan(0)
      await pay()
      await routeOpens(result)
      expect(sandbox.state.bills.at(-1)?.total).toBe(total)
    },
  )

  test.each([
    {fault: undefined, sees: /^Harga produk telah berubah/},
    {fault: {cut: true}, sees: GENERAL_FAILURE},
    {fault: {body: {status: false, data: []}}, sees: GENERAL_FAILURE},
  ])('a higher quote opens no checkout (reading again: $fault)', async ({fault, sees}) => {
    fillCart(1)
    await loadCart(cart)
    // The price rises by 1 after the cart was loaded, so the quote is higher than what the member
    // has seen. The smallest possible rise must be enough to stop the checkout.
    sandbox.state.catalogue.products.set(instant.id, {...instant, price: instant.price + 1})
    // Strikes the second reading of the cart. Only if that reading succeeds can the message speak
    // of a changed price; otherwise the general failure is shown.
    if (fault) sandbox.fail({path: isRevamped ? MP_CART_LIST_NEW : MP_CART_LIST, ...fault})

    expect(await runTask(requestCheckoutTask, cart)).toBe(false)
    await screen.findByText(sees)
  })

  test.each(['Cart', 'Checkout'] as const)(
    'what was paid for elsewhere is gone from the %s when the app comes back',
    async route => {
      await checkOut({promo: PROMO.code})
      if (route === 'Cart') await perform(() => openRoute('Cart'))
      await screen.findAllByText(instant.name)
      const comeBack = () => {
        phone.setAppState('background')
        phone.setAppState('active')
      }
      // The first return finds the cart unchanged. The second, after the cart was emptied, must
      // read it again, which shows that the reload isn't limited to one return.
      await perform(comeBack)
      await settle(sandbox)

      sandbox.state.cart.fill(buyer.id, [])
      await perform(comeBack)
      await waitFor(() => expect(screen.queryByText(instant.name)).toBeNull())
    },
  )

  test('can be paid at the second press when another device has checked out since', async () => {
    await checkOut()
    await choose('QRIS')
    const {quote} = sandbox.state.cart.of(buyer.id)
    // Imitates a checkout on another device: the code that the app holds no longer matches. The
    // first press then leads to a second checkout request, and the next press pays without a new
    // choice of method.
    if (quote) quote.code = 'LATER'
    await pay()
    await waitFor(() => expect(sandbox.requestsTo(MP_CART_CHECKOUT)).toHaveLength(2))
    await pauseBeforeNextPress()

    await pay()
    await routeOpens(result)
  })

  test('a press before a changed fee shows pays nothing', async () => {
    await checkOut()
    await choose('Bank Samudra')
    const {quote} = sandbox.state.cart.of(buyer.id)
    if (quote) quote.code = 'LATER'
    // Holds back the new quote, so that the second press falls in the time when the screen still
    // shows the old total.
    const renewal = sandbox.fail({path: MP_CART_CHECKOUT, hold: true})
    await pay()
    await waitFor(() => expect(sandbox.requestsTo(MP_CART_CHECKOUT)).toHaveLength(2))
    await pauseBeforeNextPress()
    await pay()
    // The product becomes kilat before the quote is released, which adds a second service fee: the
    // total rises by 1000, from price + 3500 to price + 4500.
    sandbox.state.catalogue.products.set(instant.id, {...instant, isKilat: true})
    renewal.release()

    await screen.findAllByText(rupiah(instant.price + 2 * SERVICE_FEE + 2500))
    await cartWriter.flush()
    // The one request is that of the first press, made with the outdated code.
    expect(payRequests()).toHaveLength(1)
  })

  test('takes nothing for a promo that is not granted anew, and can be paid once it is applied again', async () => {
    const granted = instant.price + SERVICE_FEE + 2500 - PROMO.discount
    const refusePromo = (times: number) =>
      sandbox.fail({path: MP_CART_VOUCHER, times, body: {status: false}})
    await checkOut({promo: PROMO.code})
    await choose('Bank Samudra')
    // Limited to two refusals, so that the promo can be granted again further down.
    refusePromo(2)
    await pay()
    await screen.findByText(/^Promo HEMAT20 telah dilepas/)
    // The total goes up by the lost 20,000, and the member must see it before paying: the press
    // has sent no payment request.
    expect(screen.getAllByText(rupiah(granted + PROMO.discount)).length).toBeGreaterThan(0)
    expect(payRequests()).toEqual([])

    await cartWriter.flush()
    await applyPromo(PROMO.code)
    // Set after the promo was granted. From here on each further voucher request would be refused,
    // so a bill with the discount proves that `pay` relies on the grant it already has.
    refusePromo(Infinity)
    await pay()
    await routeOpens(result)
    expect(sandbox.state.bills.at(-1)?.total).toBe(granted)
  })

  test('gives way to the reason when a product has sold out, and leads back to the cart', async () => {
    await checkOut()
    await choose('QRIS')
    // Sells out the product behind the app's back, after the checkout has opened with it in stock.
    sandbox.state.catalogue.products.set(instant.id, {...instant, stock: 0})
    await pay()

    await screen.findByText('Pembayaran gagal')
    expect(screen.getAllByText(/sudah habis$/).length).toBeGreaterThan(0)
    expect(screen.queryByText('Bayar')).toBeNull()
    await pauseBeforeNextPress()
    await press('Lihat Keranjang')
    await routeOpens('Cart')
  })

  test('offers no payment any more after a refusal for a cart that has changed', async () => {
    await checkOut()
    await choose('QRIS')
    // Changes the cart in the sandbox without telling the app, so the open checkout is for a cart
    // that no longer exists.
    fillCart(2)
    await pay()

    await screen.findByText('Data tidak ditemukan')
    expect(screen.queryByText('Bayar')).toBeNull()
  })

  // The cashback row depends on the method, so it must be absent until phone credit is chosen.
  test('explains the fee of phone credit, and tells its cashback', async () => {
    await checkOut()
    expect(screen.queryByText('Potensi Cashback')).toBeNull()
    await choose('Pulsa Seluler')

    expect(screen.getByText('Potensi Cashback')).toBeOnTheScreen()
    await fireEvent.press(screen.getByLabelText('Informasi Biaya Admin Pulsa Seluler'))
    await screen.findByText('Baca disini')
  })
})
