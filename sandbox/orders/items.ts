import {balanceAccount, pointsAccount, storeAccount, transfer} from '../balance/ledger.ts'
import {serverTime} from '../frame/formats.ts'
import type {State} from '../state.ts'
import {codesInStock} from './codeStock.ts'
import {
  orderedProduct,
  STATUS,
  subtotalOf,
  timeOf,
  type OrderItem,
  type Sale,
  type Status,
} from './model.ts'

export function moveItem(item: OrderItem, status: Status, at = serverTime()) {
  item.status = status
  item.history.push({status, at})
}

/**
 * Puts an item's goods back. When a product becomes Instant, or no longer is, its stock is counted
 * anew, so goods that were ordered before are no part of it.
 */
export function returnToStock(state: State, item: OrderItem) {
  const product = orderedProduct(state, item)
  codesInStock(state, product).unshift(...item.reservedCodes)
  item.reservedCodes = []
  if (product.isInstant === item.isInstant) product.stock += item.qty
}

/** Completes an item: its store gets the money for it. */
export function completeItem(state: State, {order, item}: Sale, at = serverTime()) {
  const to = storeAccount(item.storeId)
  const amount = subtotalOf([item])
  transfer(state.ledger, {from: 'held', to, amount, kind: 'sale', reference: order.code}, at)
  moveItem(item, STATUS.done, at)
}

/**
 * Cancels a paid item. The buyer gets back its price, less its share of the promo discount. That
 * share goes back to the marketplace, which had paid it. The fees are not refunded. Goods that the
 * buyer has not received return to the stock.
 */
export function cancelItem(state: State, {order, item}: Sale, reason: string, at = serverTime()) {
  const price = subtotalOf([item])
  const promoShare = Math.round(price * Math.min(1, order.discount / subtotalOf(order.items)))
  const accountOf = order.bill.method.kind === 'points' ? pointsAccount : balanceAccount
  const line = {from: 'held', reference: order.code} as const
  const to = accountOf(order.buyerId)
  transfer(state.ledger, {...line, to, amount: price - promoShare, kind: 'refund'}, at)
  transfer(state.ledger, {...line, to: 'house', amount: promoShare, kind: 'promo'}, at)

  orderedProduct(state, item).sold -= item.qty
  const wasReceived = timeOf(item, STATUS.sent) !== undefined || item.codes.length > 0
  if (!wasReceived) returnToStock(state, item)
  item.cancelReason = reason
  moveItem(item, STATUS.cancelled, at)
}
