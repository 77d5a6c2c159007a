/*
 * Sends checkouts and payments through the app's routes and the web page, and checks what they do
 * to money, stock, voucher codes and the cart. A test that needs a member starts with a new
 * shopper, whose state it can read and change directly. The usual course is to check out, build a
 * payment for one method from the answer, send it, and compare balances, ledger lines and stock
 * with figures taken earlier. The expected sums come from the ticked lines, the service fee and
 * the value of the promo.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {balanceAccount, balanceOf, pointsAccount, setBalance} from '../balance/ledger.ts'
import {rowOf} from '../catalogue/model.ts'
import {codesInStock} from '../orders/codeStock.ts'
import {STATUS} from '../orders/model.ts'
import {HAND_OFF_KEY, PAYMENT_KEY} from '../payment/keys.ts'
import {methodNamed} from '../payment/methods.ts'
import {sha256, shopper} from '../testing/shopper.ts'
import {demoGoods} from './seed.ts'

const {buyer} = demoAccounts
const {instant, kilat, plain} = demoGoods
const PIN = {pin: buyer.pin}
const PHONE = {phone: '081234567890'}

/** What is ticked in the demo cart: an Instant voucher, and two of a Kilat product. */
const SUBTOTAL = instant.price + 2 * kilat.price
const SERVICE_FEE = 2_000

type Shopper = ReturnType<typeof shopper>

/**
 * HEMAT20 takes a flat 20,000 off, which is the figure that the tests below subtract. The route
 * splits the product ids at the hyphen, and both must be ticked in the cart.
 */
const applyPromo = ({api}: Shopper, promocode = 'HEMAT20') =>
  api.multipart('/marketplace/promo/vouchercheck', {
    promocode,
    productid: `${instant.id}-${kilat.id}`,
  })

/**
 * Counts ledger lines instead of comparing balances, so that a booking which is made and then
 * reversed would still show up.
 */
const holdings = ({state, product}: Shopper) => ({
  ledgerLines: state.ledger.length,
  stock: [product(instant).stock, product(kilat).stock],
})

const confirmation = ({api}: Shopper, code = '') =>
  api.multipart('/marketplace/checkout/paymentconfirmation', {transaction_code: code})

const billAddress = ({sandbox}: Shopper) => sandbox.billNotices.at(-1)?.address ?? ''

test("the till's keys are those that a build for the sandbox gets", () => {
  expect(PAYMENT_KEY).toBe(process.env.EXPO_PUBLIC_TOPUP_KEY)
  expect(HAND_OFF_KEY).toBe(process.env.EXPO_PUBLIC_HAND_OFF_KEY)
})

// Both payments carry the same order code and start together. Whichever is handled second finds
// the basket without its quote and is refused.
test('the balance pays for the ticked lines once, and Instant goods deliver their codes', async () => {
  const budi = shopper()
  const before = budi.balance()
  // The code is read before the purchase, because afterwards it is no longer in stock.
  const [nextCode] = codesInStock(budi.state, budi.product(instant))
  const {send} = budi.payment((await budi.checkOut()).data, 'Do Zevi')

  const answers = await Promise.all([send(PIN), send(PIN)])

  // Sorting puts false before true, so the test doesn't depend on which of the two requests wins.
  expect(answers.map(answer => answer.status).sort()).toEqual([false, true])
  expect(budi.balance()).toBe(before - SUBTOTAL - SERVICE_FEE)
  expect(holdings(budi).stock).toEqual([instant.stock - 1, kilat.stock - 2])
  expect(codesInStock(budi.state, budi.product(instant))).not.toContain(nextCode)
  expect(budi.state.orders.book.at(-1)?.items).toMatchObject([
    {productId: instant.id, status: STATUS.sent, codes: [nextCode]},
    {productId: kilat.id, status: STATUS.processing, codes: [], note: 'BudiGG, ID 70012345'},
  ])
  // The cart starts with five lines and the two ticked ones have been bought, which leaves three.
  expect((await budi.api.get('/store/dashboardmob')).data.counter_cart).toBe(3)
})

test.each([
  ['Do Zevi', PIN, ''],
  ['Di Vevir', PIN, ''],
  ['OVO', PHONE, ''],
  ['Dompetku', {}, 'deeplink'],
  ['QRIS', {}, 'qrcode'],
  ['Bank Samudra', {}, 'va'],
  ['Pulsa Seluler', PHONE, 'pushtopay'],
  ['BayarNanti', {}, 'deeplink'],
])('%s takes what was shown, and no money is made or lost', async (name, fields, linkType) => {
  const budi = shopper()
  const {ledger} = budi.state
  setBalance(ledger, pointsAccount(buyer.id), 500_000)
  // Adds up the places that money can come from, so that one sum fits every method in the table,
  // whichever account it draws on.
  const payers = () =>
    [balanceAccount(buyer.id), pointsAccount(buyer.id), 'outside' as const]
      .map(account => balanceOf(ledger, account))
      .reduce((sum, balance) => sum + balance)
  const before = payers()
  const heldBefore = balanceOf(ledger, 'held')
  await applyPromo(budi)
  const {total, send} = budi.payment((await budi.checkOut()).data, name)

  const [record] = (await send(fields)).data
  // The total in the checkout answer doesn't include the promo. The discount is only taken off
  // when the order is made.
  expect(record).toMatchObject({total: total - 20_000, link_type: linkType})
  // An empty link type means that sending the payment was enough. The other methods must not move
  // money until the bill is paid. It is paid twice here to show that the second time has no
  // effect.
  if (linkType !== '') {
    expect(payers()).toBe(before)
    await budi.submit(billAddress(budi), {action: 'pay'})
    await budi.submit(billAddress(budi), {action: 'pay'})
  }

  const cashback = budi.state.orders.book.at(-1)?.cashback ?? NaN
  // Cashback goes back to the payer, so it is added again. If no order was made, NaN makes the
  // comparison fail.
  expect(payers()).toBe(before - (total - 20_000) + cashback)
  // The full subtotal is held, although the buyer paid 20,000 less. The promo doesn't reduce what
  // is held for the goods.
  expect(balanceOf(ledger, 'held')).toBe(heldBefore + SUBTOTAL)
  const paid = await confirmation(budi, record?.transaction_code)
  expect(paid.data).toMatchObject([{link_type: '', va_number: '', bank_name: name}])
})

/**
 * The last member runs between checkout and payment, and changes one thing that the payment relies
 * on.
 */
type Refused = [why: string, message: RegExp, spoil: (budi: Shopper) => unknown]

test.each<Refused>([
  [
    'a balance that is a rupiah short',
    /Saldo kamu tidak cukup/,
    ({state}) => setBalance(state.ledger, balanceAccount(buyer.id), SUBTOTAL + SERVICE_FEE - 1),
  ],
  [
    'a PIN that has changed',
    /PIN/,
    ({state}) => (rowOf(state.account.sessions, buyer.token).pin = '0'),
  ],
  ['stock that ran low', /hanya tersisa 1/, budi => (budi.product(kilat).stock = 1)],
  ['a price that rose', /berubah/, budi => (budi.product(kilat).price += 100)],
  [
    'a store that has closed',
    /tutup/,
    ({state}) => (rowOf(state.catalogue.stores, kilat.storeId).isOpen = false),
  ],
  ['a newer checkout', /Token/, budi => budi.checkOut()],
  [
    'a promo that was granted on other goods',
    /promo/,
    ({api}) =>
      api.multipart('/marketplace/promo/vouchercheck', {promocode: 'RECEH', productid: kilat.id}),
  ],
])('a payment is refused, and takes nothing, after %s', async (_, message, spoil) => {
  const budi = shopper()
  const {send} = budi.payment((await budi.checkOut()).data, 'Do Zevi')
  await spoil(budi)
  // Taken after the change and not before it, because some of the changes themselves touch the
  // ledger or the stock.
  const before = holdings(budi)

  expect(await send(PIN)).toMatchObject({status: false, message: expect.stringMatching(message)})
  expect(holdings(budi)).toEqual(before)
  expect(budi.state.cart.of(buyer.id).lines).toHaveLength(5)
})

test.each([
  ['Do Zevi', {}],
  ['OVO', {phone: '123'}],
  ['QRIS', PIN],
  ['Bank Merapi', {}],
])('%s does not pay with %j', async (name, fields) => {
  expect((await shopper().payCart(name, fields)).status).toBe(false)
})

// This needs a method whose total differs from that of the first method. Signing with the total of
// QRIS is then refused, even though QRIS is the method that pays.
test("the cart is signed over the first method's total, with a key that the till knows", async () => {
  const budi = shopper()
  const {data: list} = await budi.checkOut()
  const {total} = budi.payment(list, 'QRIS')
  const withNewKey = budi.payment(list, 'QRIS', {key: 'new'})

  expect((await budi.payment(list, 'QRIS', {amount: total}).send()).httpStatus).toBe(400)
  expect((await withNewKey.send()).httpStatus).toBe(400)
  // The same payment that was refused above passes once its key is in this document, so the key is
  // looked up again for each payment.
  budi.sandbox.documents.set('token/production', {token: 'new'})
  expect((await withNewKey.send()).status).toBe(true)
})

// TERAKHIR has a quota of 1. One open order leaves 1 - 1 = 0 uses and hides it from the list. Once
// the bill is void the order no longer counts, and 1 - 0 = 1 use is left.
test.each<[string, (budi: Shopper) => unknown]>([
  ['is cancelled', budi => budi.submit(billAddress(budi), {action: 'cancel'})],
  ['lapses', ({state}) => state.bills.forEach(bill => (bill.expiresAt = '2020-01-01 00:00:00'))],
])('a payment that %s gives goods and promo back, and stays unpaid', async (_, end) => {
  const budi = shopper()
  const before = holdings(budi)
  // The codes are copied into a new array, so that later changes to the stock can't alter the
  // expected value.
  const codes = [...codesInStock(budi.state, budi.product(instant))]
  await applyPromo(budi, 'TERAKHIR')
  const [record] = (await budi.payCart('Bank Samudra')).data
  const coupons = async () =>
    JSON.stringify(await budi.api.get('/marketplace/promo/list?page=1&limit=20'))
  expect(await coupons()).not.toContain('TERAKHIR')

  await end(budi)
  // An attempt to pay a bill that has already ended. The checks below would find extra ledger
  // lines or missing stock if it had worked.
  await budi.submit(billAddress(budi), {action: 'pay'})

  expect(holdings(budi)).toEqual(before)
  expect(codesInStock(budi.state, budi.product(instant))).toEqual(codes)
  expect(await coupons()).toContain('TERAKHIR')
  const asked = await confirmation(budi, record?.transaction_code)
  expect(asked.status).toBe(false)
})

test("nobody sees another member's payment", async () => {
  expect((await confirmation(shopper('buyer'), 'INV1001')).status).toBe(true)
  expect((await confirmation(shopper('seller'), 'INV1001')).status).toBe(false)
})

// The quote is for three, but the saved line still has one, so the first payment is refused as
// changed. Saving three makes the contents match, and the missing note is refused next. The note
// may differ from the quoted one, as it isn't part of that comparison.
test('buy-now pays for the quantity that was both saved and quoted, and leaves the cart', async () => {
  const budi = shopper()
  const {id} = plain
  const before = budi.balance()
  const update = (notes: string) =>
    budi.api.multipart('/marketplace/buynow/update', {id, qty: '3', notes})
  await budi.api.multipart('/marketplace/buynow/add', {id, qty: '1'})
  const {data: list} = await budi.api.text<Parameters<Shopper['payment']>[0]>(
    '/marketplace/buynow/checkout',
    {data: [{id, qty: 3, note: '-', check: 1}]},
  )
  // Buy-now is signed over the plain subtotal, unlike the cart. The field "variationid" is what
  // makes the route choose the buy-now basket.
  const pay = () =>
    budi.payment(list, 'Do Zevi', {amount: 3 * plain.price}).send({...PIN, variationid: id})

  expect((await pay()).message).toMatch(/berubah/)
  await update('')
  expect((await pay()).message).toMatch(/Catatan/)
  await update('ID 12345')
  await budi.api.multipart('/marketplace/buynow/vouchercheck', {
    promocode: 'gajian10',
    productid: id,
  })
  expect((await pay()).status).toBe(true)

  // Ten percent of the subtotal, but 15,000 at most. The promo had to be applied after the
  // quantity was saved, since a grant holds only for the subtotal it was made on.
  const discount = Math.min(15_000, (3 * plain.price) / 10)
  expect(budi.balance()).toBe(before - 3 * plain.price + discount)
  expect(budi.state.cart.of(buyer.id).lines).toHaveLength(5)
})

test('the web checkout checks the digest and the PIN, and pays once', async () => {
  const budi = shopper()
  const before = budi.balance()
  await applyPromo(budi)
  await budi.checkOut()
  // Read before paying, because a purchase gives the basket a new hand-off.
  const {id, date, signature} = budi.state.cart.of(buyer.id).handOff
  const addressFor = (amount: number) =>
    `/market/checkoutmobile?product=${signature}&detail=${sha256(`${id}-${amount}-${HAND_OFF_KEY}-${date}`)}&type=cart`
  const pay = (pin: string, amount = SUBTOTAL) =>
    budi.submit(addressFor(amount), {id: methodNamed('Do Zevi').id, pin})

  expect((await budi.sandbox.app.request(addressFor(SUBTOTAL))).status).toBe(200)
  // The digest covers the subtotal before the promo, so an amount with the discount taken off
  // doesn't match.
  expect((await pay(buyer.pin, SUBTOTAL - 20_000)).status).toBe(403)
  // A wrong PIN shows the checkout page again with the reason, and the same address can still be
  // used to pay.
  expect(await (await pay('000000')).text()).toContain('PIN yang Anda masukkan salah')
  expect(budi.balance()).toBe(before)

  await Promise.all([pay(buyer.pin), pay(buyer.pin)])
  expect(budi.balance()).toBe(before - SUBTOTAL - SERVICE_FEE + 20_000)
})
