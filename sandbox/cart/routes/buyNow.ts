import {createArea, type Call} from '../../frame/area.ts'
import {ok, refuse} from '../../frame/envelope.ts'
import {readCount} from '../../frame/paging.ts'
import {oneOf, readMultipart} from '../../frame/read.ts'
import {requireMember} from '../../frame/session.ts'
import {productOf, purchasesOf, type Basket} from '../basket.ts'
import {quote, readEntries} from '../checkout.ts'
import {grantPromo} from '../promos.ts'
import {checkOnSale, productWithId} from '../rules.ts'
import {appliedPromoRecord, serviceFeeFields, storeGroups} from '../views.ts'

export const buyNowRoutes = createArea().basePath('/marketplace/buynow')

const ownBasket = (c: Call) => c.var.state.cart.of(requireMember(c).id, 'buyNow')

/**
 * The line of the basket that has this product. There is none if the member has already paid for
 * it, or has chosen another product since. The request is then refused.
 */
export const buyNowLine = (basket: Basket, productId: string) =>
  basket.lines.find(line => line.productId === productId) ??
  refuse('Pesanan tidak ditemukan. Silakan ulangi dari halaman produk.')

// The quantity starts at 1, even if the product has a minimum order. The minimum is checked when
// the member pays.
buyNowRoutes.post('/add', c => {
  const {state} = c.var
  const member = requireMember(c)
  const form = readMultipart(c, ['id', 'qty'])
  oneOf(form, 'qty', ['1'])
  checkOnSale(state, member.id, productWithId(state, form.id), 1)
  return ok(c, storeGroups(c, state.cart.fill(member.id, [{productId: form.id}], 'buyNow')))
})

buyNowRoutes.post('/update', c => {
  const {state} = c.var
  const basket = ownBasket(c)
  const form = readMultipart(c, ['id', 'qty', 'notes'])
  const qty = readCount(form, 'qty')
  const line = buyNowLine(basket, form.id)
  checkOnSale(state, basket.memberId, productOf(state, line), qty)
  Object.assign(line, {qty, note: form.notes})
  return ok(c, storeGroups(c, basket))
})

// Calculates the total for the quantity in the request, but doesn't save that quantity. The app
// saves it with "/update", which may arrive later.
buyNowRoutes.post('/checkout', c => {
  const {state} = c.var
  const basket = ownBasket(c)
  const [entry, ...others] = readEntries(c, 'string', 'number')
  if (!entry?.isChecked || others.length > 0) refuse('Expected one ticked entry', 400)
  const product = productOf(state, buyNowLine(basket, entry.id))
  checkOnSale(state, basket.memberId, product, entry.qty)
  return ok(c, quote(c, basket, [{product, qty: entry.qty, note: entry.note}]))
})

buyNowRoutes.post('/vouchercheck', c => {
  const basket = ownBasket(c)
  const {promocode, productid} = readMultipart(c, ['promocode', 'productid'])
  const purchases = purchasesOf(c.var.state, [buyNowLine(basket, productid)])
  basket.promo = grantPromo(c.var.state, promocode, purchases)
  return ok(c, [appliedPromoRecord(basket.promo, purchases)])
})

buyNowRoutes.post('/vouchercancel', c => {
  const basket = ownBasket(c)
  const line = buyNowLine(basket, readMultipart(c, ['variationid']).variationid)
  basket.promo = undefined
  return ok(c, serviceFeeFields(purchasesOf(c.var.state, [line])))
})
