/*
 * Walks through the web shop as a browser would, by requesting pages and following what they
 * contain, then checks the ledger, stock and orders behind them. Every test makes its own sandbox,
 * so a payment in one can't change the balance in another.
 */
import {demoAccounts, type DemoAccount} from '../../account/demoAccounts.ts'
import {balanceAccount, balanceOf} from '../../balance/ledger.ts'
import {rowOf} from '../model.ts'
import {createSandbox, type Sandbox} from '../../createSandbox.ts'

const {buyer, seller, newcomer} = demoAccounts

/**
 * The path holds a brand's name and id, which must belong together: the same id under another name
 * is expected to give 404.
 */
const brandAddress = (token: string, email: string, brand = 'Mobara-Arena/101') =>
  `/web/quellip/${brand}?${new URLSearchParams({_token: token, email})}`

async function checkOutFirstOffer({app, state}: Sandbox, account: DemoAccount) {
  const brandPage = await (await app.request(brandAddress(account.token, account.email))).text()
  // `[^"]+=` runs to the last equals sign in the link, so `id` is the product's and `address`
  // still includes the ticket.
  const [address = '', id = ''] = /\/web\/quellip\/checkout[^"]+=(\d+)/.exec(brandPage) ?? []
  const checkoutPage = await (await app.request(address)).text()
  // Collects the form's hidden fields from the page itself, so a field missing there is missing
  // from the payment too. Only values made of word characters are found.
  const fields = checkoutPage.matchAll(/name="(\w+)" value="(\w+)"/g)
  const body = new URLSearchParams(Array.from(fields, ([, name = '', value = '']) => [name, value]))
  const headers = {'Content-Type': 'application/x-www-form-urlencoded'}

  return {
    pages: brandPage + checkoutPage,
    product: rowOf(state.catalogue.products, id),
    // A function, like `orders`, so that each call reads the state at that moment.
    balance: () => balanceOf(state.ledger, balanceAccount(account.id)),
    orders: () => state.orders.book.filter(order => order.items[0]?.productId === id),
    reopen: () => app.request(address),
    pay: () =>
      app.request('/web/quellip/checkout/pay', {method: 'POST', headers, body: body.toString()}),
  }
}

test.each([
  ['an unknown token', brandAddress('guess', buyer.email), 401],
  ["another member's e-mail", brandAddress(buyer.token, seller.email), 401],
  ["another brand's name", brandAddress(buyer.token, buyer.email, 'Naga-Langit/101'), 404],
  ['no e-mail', brandAddress(buyer.token, ''), 200],
])('the brand page asked with %s', async (_, address, status) => {
  const answer = await createSandbox().app.request(address)

  expect(answer.status).toBe(status)
  expect(answer.headers.get('content-type')).toContain('text/html')
})

test('a checkout is paid once, also when its form is sent twice or Back opens it again', async () => {
  const {product, balance, orders, pay, reopen} = await checkOutFirstOffer(createSandbox(), buyer)
  // Worked out before paying, since `product` is the sandbox's own row and its stock goes down
  // with the sale.
  const expected = [balance() - product.price, product.stock - 1]

  await pay()

  // The second payment and the reopened checkout must both lead to the success page, without
  // another charge.
  for (const answer of [await pay(), await reopen()]) {
    expect(answer.headers.get('location')).toBe('/web/payment/quellip/payment-success')
  }
  expect([balance(), product.stock]).toEqual(expected)
  // The array has one entry, so a second order for the product would fail the test.
  expect(orders()).toMatchObject([{buyerId: buyer.id, bill: {status: 'paid'}}])
})

test('a member without money is refused', async () => {
  const {balance, orders, pay} = await checkOutFirstOffer(createSandbox(), newcomer)

  expect(await (await pay()).text()).toContain('Saldo kamu tidak cukup')
  expect(balance()).toBe(0)
  expect(orders()).toEqual([])
})

test("the pages escape a store's name and never write out or log the token", async () => {
  const sandbox = createSandbox()
  // Renamed before any page is requested, because the checkout page shows the seller's name.
  for (const store of sandbox.state.catalogue.stores.values()) store.name = '<i>Toko</i>'

  const {pages} = await checkOutFirstOffer(sandbox, buyer)

  expect(pages).toContain('&lt;i&gt;Toko')
  expect(pages + JSON.stringify(sandbox.requests)).not.toContain(buyer.token)
})
