import type {Member} from '../account/member.ts'
import type {Call} from '../frame/area.ts'
import {isRecord} from '../frame/body.ts'
import {refuse} from '../frame/envelope.ts'
import {bodyOfKind, checkNames} from '../frame/read.ts'
import {nextOrderCode, placeOrder, type Purchase} from '../orders/book.ts'
import {requireMethod, collect, type PaymentChoice} from '../payment/collect.ts'
import {contentsOf, newHandOff, purchasesOf, type Basket} from './basket.ts'
import {discountOf} from './promos.ts'
import {checkOrderable, costOf} from './rules.ts'
import {checkoutRecord} from './views.ts'

/**
 * Reads the entries of a checkout request. The app sends them as JSON with the content type of
 * text.
 */
export function readEntries(c: Call, ...idTypes: ('number' | 'string')[]) {
  const body = bodyOfKind(c, 'text')
  checkNames(body, ['data'])
  if (!Array.isArray(body.data)) refuse('Field "data" must be a list', 400)

  return body.data.map((entry: unknown) => {
    if (!isRecord(entry)) refuse('Each entry must be a record', 400)
    checkNames(entry, ['id', 'qty', 'check', 'note'])
    const {id, qty, check, note} = entry
    if (!idTypes.some(type => typeof id === type))
      refuse(`Field "id" must be a ${idTypes.join(' or ')}`, 400)
    if (typeof qty !== 'number' || !Number.isInteger(qty) || qty < 1) {
      refuse('Field "qty" must be a whole number from 1', 400)
    }
    if (check !== 0 && check !== 1) refuse('Field "check" must be the number 0 or 1', 400)
    if (typeof note !== 'string') refuse('Field "note" must be a text', 400)
    return {id: String(id), qty, note, isChecked: check === 1}
  })
}

/**
 * Returns the payment methods with their totals, under a new order code. The code of an earlier
 * checkout is no longer valid.
 */
export function quote(c: Call, basket: Basket, purchases: Purchase[]) {
  const code = nextOrderCode(c.var.state)
  basket.quote = {code, contents: contentsOf(purchases)}
  return checkoutRecord(c, code, purchases)
}

/** Makes an order of the ticked lines and returns its bill. A refusal changes nothing. */
export function buy(c: Call, member: Member, basket: Basket, choice: PaymentChoice) {
  const {state} = c.var
  const purchases = purchasesOf(state, basket.lines)
  const method = requireMethod(member, choice)
  checkOrderable(state, member.id, purchases)
  const {serviceFee, adminFee, cashback} = costOf(purchases, method)
  const discount = discountOf(state, basket, purchases)

  const {bill} = placeOrder(state, {
    code: basket.quote?.code ?? nextOrderCode(state),
    buyerId: member.id,
    purchases,
    method,
    phone: choice.phone,
    charges: {serviceFee, adminFee, cashback, discount, promoCode: basket.promo?.code},
  })
  basket.lines = basket.lines.filter(line => !line.isChecked)
  basket.promo = undefined
  basket.quote = undefined
  basket.handOff = newHandOff()
  collect(c, bill)
  return bill
}
