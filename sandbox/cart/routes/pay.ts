import {createArea} from '../../frame/area.ts'
import {ok, refuse} from '../../frame/envelope.ts'
import {oneOf, readMultipart} from '../../frame/read.ts'
import {requireMember} from '../../frame/session.ts'
import {priceOf} from '../../orders/book.ts'
import {isSigned} from '../../payment/keys.ts'
import {FIRST_METHOD} from '../../payment/methods.ts'
import {confirmationRecord} from '../../payment/views.ts'
import type {State} from '../../state.ts'
import {contentsOf, purchasesOf, type Basket} from '../basket.ts'
import {buy} from '../checkout.ts'
import {costOf} from '../rules.ts'
import {buyNowLine} from './buyNow.ts'

export const payRoutes = createArea()

const CHANGED = 'Pesanan kamu telah berubah. Silakan ulangi checkout.'

payRoutes.post('/marketplace/payment/payprocessnew', async c => {
  const {state, services} = c.var
  const member = requireMember(c)
  const form = readMultipart(c, ['id', 'type', 'token'], ['variationid', 'pin', 'phone'])
  oneOf(form, 'type', ['mobile'])
  const basketNow = () =>
    state.cart.of(member.id, form.variationid === undefined ? 'cart' : 'buyNow')
  if (form.variationid !== undefined) buyNowLine(basketNow(), form.variationid)

  const {code, amount} = termsOf(state, basketNow())
  if (!(await isSigned(services, form.token, [form.id, code, amount]))) {
    refuse('Token pembayaran tidak valid', 400)
  }
  // While the digest was computed, another request may have paid for the basket or changed it.
  if (termsOf(state, basketNow()).code !== code) refuse(CHANGED)

  return ok(c, [confirmationRecord(c, buy(c, member, basketNow(), form))])
})

/**
 * The code and the amount that the app signs. For buy-now the amount is the subtotal, for the cart
 * the total with the first payment method.
 */
function termsOf(state: State, {quote, lines, kind}: Basket) {
  if (!quote) refuse('Transaksi tidak ditemukan atau sudah diproses')
  const purchases = purchasesOf(state, lines)
  if (quote.contents !== contentsOf(purchases)) refuse(CHANGED)
  const amount = kind === 'buyNow' ? priceOf(purchases) : costOf(purchases, FIRST_METHOD).total
  return {code: quote.code, amount}
}
