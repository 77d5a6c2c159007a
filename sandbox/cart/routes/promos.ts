/*
 * Lists the promos that can still be used, and applies one to the cart or takes it off. Applying
 * stores the code with its discount and the subtotal it was granted on. The purchase compares that
 * subtotal with all the ticked lines, so a promo granted on only some of them is refused then.
 */
import {createArea} from '../../frame/area.ts'
import {ok, refuse} from '../../frame/envelope.ts'
import {withThousands} from '../../frame/formats.ts'
import {pageOf} from '../../frame/paging.ts'
import {readMultipart, readQuery} from '../../frame/read.ts'
import {memberOrGuest, requireMember} from '../../frame/session.ts'
import type {State} from '../../state.ts'
import {purchasesOf} from '../basket.ts'
import {endDateOf, grantPromo, openPromos, usesLeft, type Promo} from '../promos.ts'
import {appliedPromoRecord, serviceFeeFields} from '../views.ts'

export const promoRoutes = createArea().basePath('/marketplace/promo')

promoRoutes.get('/list', c => {
  memberOrGuest(c)
  const {state} = c.var
  const promos = pageOf(openPromos(state), readQuery(c, ['page', 'limit']))
  return ok(
    c,
    promos.map(promo => couponRecord(state, promo)),
  )
})

promoRoutes.post('/vouchercheck', c => {
  const {state} = c.var
  const cart = state.cart.of(requireMember(c).id)
  const {promocode, productid} = readMultipart(c, ['promocode', 'productid'])
  const ticked = purchasesOf(state, cart.lines)
  const ids = new Set(productid.split('-').filter(Boolean))
  const purchases = ticked.filter(({product}) => ids.has(product.id))
  // Two different ids with only one of them ticked give 1 < 2. A repeated id counts once.
  if (purchases.length < ids.size) refuse('Produk yang dipilih tidak sesuai dengan keranjang')

  // A refused code leaves the earlier promo in place, because the assignment is never reached.
  cart.promo = grantPromo(state, promocode, purchases)
  return ok(c, [appliedPromoRecord(cart.promo, purchases)])
})

promoRoutes.get('/vouchercancel', c => {
  const cart = c.var.state.cart.of(requireMember(c).id)
  readQuery(c, [])
  cart.promo = undefined
  return ok(c, serviceFeeFields(purchasesOf(c.var.state, cart.lines)))
})

function couponRecord(state: State, promo: Promo) {
  const {code, name, value, quota} = promo
  const isFixed = 'amount' in value
  // A promo without a quota has stock 0. This can't be mistaken for a used-up one, which isn't
  // listed.
  return {
    voucher_code: code,
    voucher_name: name,
    voucher_stock: quota === undefined ? 0 : usesLeft(state, promo),
    voucher_value_type: isFixed ? 'Nominal' : 'Percentage',
    voucher_value_text: withThousands(isFixed ? value.amount : value.percent),
    voucher_value_max_text: withThousands(isFixed ? value.amount : value.atMost),
    voucher_end_date: endDateOf(promo),
  }
}
