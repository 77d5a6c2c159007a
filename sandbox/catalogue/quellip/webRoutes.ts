/*
 * Serves a purchase in three steps inside a web view. The brand page checks the session token and
 * e-mail from the address once and then issues a random ticket, which stands in for the token in
 * later requests. The checkout page and the pay request both turn that ticket back into a member
 * and check the product again. Paying places the order, settles its bill and records the pair of
 * ticket and product in the shared state, and every successful path ends with a redirect to one
 * fixed success address.
 */
import {balanceAccount, balanceOf} from '../../balance/ledger.ts'
import {filterProducts, sortProducts} from '../listing.ts'
import {rowOf, type Product} from '../model.ts'
import {brands, groups, variants} from '../seed/taxonomy.ts'
import type {Call} from '../../frame/area.ts'
import {refuse} from '../../frame/envelope.ts'
import {randomCode} from '../../frame/random.ts'
import {readQuery, readUrlEncoded} from '../../frame/read.ts'
import {SESSION_ENDED} from '../../frame/session.ts'
import {nextOrderCode, placeOrder} from '../../orders/book.ts'
import {payBill} from '../../payment/bills.ts'
import {methodNamed} from '../../payment/methods.ts'
import {createPageArea, showPrivately as show} from '../../web/notice.ts'
import {
  brandPage,
  checkoutPage,
  handOverPage,
  refusalPage,
  successPage,
  type OfferGroup,
} from './pages.ts'

const SUCCESS = '/web/payment/quellip/payment-success'

/**
 * The key covers both parts, so one ticket can pay for several different products, but for each of
 * them only once.
 */
const checkoutKey = (ticket: string, productId: string) => `${ticket}/${productId}`

/** The web app's quick-buy pages, which the app shows in a web view. */
export const quellipWebRoutes = createPageArea((message, c) =>
  refusalPage(message, c.req.path.includes('/quellip/checkout')),
)

quellipWebRoutes.get('/quellip/:slug/:brandId', c => {
  const {_token: token, email} = readQuery(c, ['_token', 'email'])
  const member = memberWithToken(c, token)
  // An empty e-mail is accepted, since the app sends one while the profile is still loading.
  if (email !== '' && email !== member.email) refuse(SESSION_ENDED, 401)

  const brand = brands.get(c.req.param('brandId'))
  // The name must match with its capitals kept and spaces turned into hyphens: "Mobara Arena"
  // needs the slug "Mobara-Arena". An unknown id leaves the left side undefined, which no slug
  // equals, so it gets the same 404.
  if (brand?.name.replaceAll(' ', '-') !== c.req.param('slug'))
    refuse('Brand tidak ditemukan.', 404)

  const ticket = randomCode()
  c.var.state.quellip.tickets.set(ticket, token)
  return show(c, brandPage(brand, bestOffers(c, brand.id), ticket))
})

quellipWebRoutes.get('/quellip/checkout', c => {
  const {ticket, product: productId} = readQuery(c, ['ticket', 'product'])
  const member = memberWithTicket(c, ticket)
  const {catalogue, quellip, ledger} = c.var.state
  // This comes before the stock check, so going back to the checkout after paying leads to the
  // success page even if the product has sold out since.
  if (quellip.paidCheckouts.has(checkoutKey(ticket, productId))) return c.redirect(SUCCESS, 303)

  const product = productInStock(c, productId)
  const store = rowOf(catalogue.stores, product.storeId)
  const balance = balanceOf(ledger, balanceAccount(member.id))
  return show(c, checkoutPage({member, balance, product, store, ticket}))
})

quellipWebRoutes.post('/quellip/checkout/pay', c => {
  const {state} = c.var
  const {paidCheckouts} = state.quellip
  const {ticket, product: productId} = readUrlEncoded(c, ['ticket', 'product'])
  const member = memberWithTicket(c, ticket)
  const key = checkoutKey(ticket, productId)

  // A repeated submit, such as a double tap, skips the order and the payment but gets the same
  // redirect. Nothing is awaited between this check and the add below, so two requests can't both
  // pass it.
  if (!paidCheckouts.has(key)) {
    const product = productInStock(c, productId)
    const {bill} = placeOrder(state, {
      code: nextOrderCode(state),
      buyerId: member.id,
      purchases: [{product, qty: 1, note: ''}],
      method: methodNamed('Do Zevi'),
    })
    payBill(state, bill)
    // The key is recorded last. If placing or paying throws, the checkout doesn't count as paid
    // and can be submitted again.
    paidCheckouts.add(key)
  }
  // Status 303 makes the browser fetch the success page with GET, so reloading that page doesn't
  // send the payment form again.
  return c.redirect(SUCCESS, 303)
})

// The app recognises these three pages by their exact address. So the address can't carry the
// member's ticket, and the pages show nothing about the member.
quellipWebRoutes.get('/payment/quellip/payment-success', c => show(c, successPage()))
quellipWebRoutes.get('/marketplace', c => show(c, handOverPage('Marketplace')))
quellipWebRoutes.get('/profile/member/store/transaction', c => show(c, handOverPage('Transaksi')))

const memberWithToken = (c: Call, token: string) =>
  c.var.state.account.sessions.get(token) ?? refuse(SESSION_ENDED, 401)

/**
 * The ticket leads to the token, not to the member, so the session is looked up on every request
 * and a ticket stops working once its session is gone.
 */
const memberWithTicket = (c: Call, ticket: string) =>
  memberWithToken(c, c.var.state.quellip.tickets.get(ticket) ?? '')

/** Quellip always sells a single piece, so it leaves out products with a higher minimum. */
const sellsOne = (c: Call, {stock, minOrder, storeId}: Product) =>
  stock > 0 && minOrder === 1 && rowOf(c.var.state.catalogue.stores, storeId).isOpen

/**
 * An unknown id, an empty stock, a higher minimum order and a closed store all get the same 409.
 * The pay route calls this again because any of these can change while the checkout page is open.
 */
function productInStock(c: Call, id: string) {
  const product = c.var.state.catalogue.products.get(id)
  return product && sellsOne(c, product) ? product : refuse('Stok produk ini sudah habis.', 409)
}

/** The cheapest offer in stock of each of the brand's variants, group by group. */
function bestOffers(c: Call, brandId: string): OfferGroup[] {
  const ofBrand = filterProducts(c.var.state.catalogue.products.values(), {brandId})
  const inStock = ofBrand.filter(product => sellsOne(c, product))
  const cheapestFirst = sortProducts(inStock, {by: 'price', direction: 'asc'})
  // The list is sorted by price, so the first match is the variant's cheapest offer. A variant
  // without offers gives an empty array, which flatMap drops. The result follows the order of the
  // variants table, not the price.
  const best = Array.from(variants.keys()).flatMap(
    variantId => cheapestFirst.find(product => product.variantId === variantId) ?? [],
  )
  // This goes through the groups of all brands. Those of other brands find no offers here and fall
  // out in the last filter.
  return Array.from(groups.values(), group => ({
    group,
    offers: best.filter(product => product.groupId === group.id),
  })).filter(({offers}) => offers.length > 0)
}
