import {filterProducts, sortProducts} from '../listing.ts'
import {rowOf} from '../model.ts'
import {brands, groups, variants} from '../seed/taxonomy.ts'
import {createArea, type Call} from '../../frame/area.ts'
import {answerError, Refusal, refuse} from '../../frame/envelope.ts'
import {randomCode} from '../../frame/random.ts'
import {readQuery, readUrlEncoded} from '../../frame/read.ts'
import type {Markup} from '../../web/page.ts'
import {
  brandPage,
  checkoutPage,
  handOverPage,
  refusalPage,
  successPage,
  type OfferGroup,
} from './pages.ts'

/** The web app's quick-buy pages, which the app shows in a web view. */
export const quellipWebRoutes = createArea()

const SESSION_ENDED = 'Sesi kamu telah berakhir. Silakan masuk kembali.'

/** The first page's address holds the token: no cache and no other site may learn it. */
const PRIVATE = {'Cache-Control': 'no-store', 'Referrer-Policy': 'no-referrer'}

const show = (c: Call, page: Markup) => c.html(page, 200, PRIVATE)

quellipWebRoutes.onError((error, c) => {
  if (!(error instanceof Refusal)) return answerError(error, c)
  const isInCheckout = c.req.path.includes('/quellip/checkout')
  return c.html(refusalPage(error.message, isInCheckout), error.httpStatus, PRIVATE)
})

quellipWebRoutes.get('/quellip/:slug/:brandId', c => {
  const {_token: token, email} = readQuery(c, ['_token', 'email'])
  const member = memberWithToken(c, token)
  // The app sends no e-mail while the profile is still loading.
  if (email !== '' && email !== member.email) refuse(SESSION_ENDED, 401)

  const brand = brands.get(c.req.param('brandId'))
  if (brand?.name.replaceAll(' ', '-') !== c.req.param('slug'))
    refuse('Brand tidak ditemukan.', 404)

  const ticket = randomCode()
  c.var.state.quellip.tickets.set(ticket, token)
  return show(c, brandPage(brand, bestOffers(c, brand.id), ticket))
})

quellipWebRoutes.get('/quellip/checkout', c => {
  const {ticket, product: productId} = readQuery(c, ['ticket', 'product'])
  const member = memberWithTicket(c, ticket)
  const product = productInStock(c, productId)
  const {catalogue, quellip} = c.var.state

  const code = randomCode()
  quellip.checkouts.set(code, {ticket, productId, isPaid: false})
  return show(c, checkoutPage(member, product, rowOf(catalogue.stores, product.storeId), code))
})

quellipWebRoutes.post('/quellip/checkout/pay', c => {
  const {code} = readUrlEncoded(c, ['code'])
  const checkout = c.var.state.quellip.checkouts.get(code) ?? refuse(SESSION_ENDED, 401)
  const {wallet} = memberWithTicket(c, checkout.ticket)

  if (!checkout.isPaid) {
    const product = productInStock(c, checkout.productId)
    if (wallet.balance < product.price) refuse('Saldo kamu tidak cukup untuk pesanan ini.', 402)
    wallet.balance -= product.price
    wallet.totalSpent += product.price
    product.stock -= 1
    product.sold += 1
    checkout.isPaid = true
  }
  return c.redirect('/web/payment/quellip/payment-success', 303)
})

// The app knows these three by their exact address, so they can carry no ticket and show no data.
quellipWebRoutes.get('/payment/quellip/payment-success', c => show(c, successPage()))
quellipWebRoutes.get('/marketplace', c => show(c, handOverPage('Marketplace')))
quellipWebRoutes.get('/profile/member/store/transaction', c => show(c, handOverPage('Transaksi')))

const memberWithToken = (c: Call, token: string) =>
  c.var.state.account.sessions.get(token) ?? refuse(SESSION_ENDED, 401)

const memberWithTicket = (c: Call, ticket: string) =>
  memberWithToken(c, c.var.state.quellip.tickets.get(ticket) ?? '')

function productInStock(c: Call, id: string) {
  const product = c.var.state.catalogue.products.get(id)
  return product && product.stock > 0 ? product : refuse('Stok produk ini sudah habis.', 409)
}

/** The cheapest offer in stock of each of the brand's variants, group by group. */
function bestOffers(c: Call, brandId: string): OfferGroup[] {
  const ofBrand = filterProducts(c.var.state.catalogue.products.values(), {brandId})
  const inStock = ofBrand.filter(product => product.stock > 0)
  const cheapestFirst = sortProducts(inStock, {by: 'price', direction: 'asc'})
  const best = Array.from(variants.keys()).flatMap(
    variantId => cheapestFirst.find(product => product.variantId === variantId) ?? [],
  )
  return Array.from(groups.values(), group => ({
    group,
    offers: best.filter(product => product.groupId === group.id),
  })).filter(({offers}) => offers.length > 0)
}
