import {failureMessage, outcomeOf, type Answer} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'

import {endPromo} from '../promo/state'
import {aCartListNoItem, aCartLists, aCartListStoreClosed, aIsCartStale} from '../state/cells'
import type {CartDesign} from '../state/designs'
import {receiveCart, split} from '../state/receiveCart'
import {isSameCart} from '../state/rules'
import type {CartReply} from '../state/types'
import {cartWriter} from './cartWriter'
import type {Turn} from './rowWriter'

const CHANGE_UNKNOWN = 'Koneksi terputus. Silakan periksa kembali keranjangmu.'

/**
 * Tells whether it could be read. A cart that is still the same keeps its promo and its checkout.
 * Needs the writer's turn.
 */
export async function rereadCart(turn: Turn, design: CartDesign) {
  const answer = await design.api.getCartlist()
  if (turn.isDropped()) return false

  const {ready_stock, out_of_stock, store_closed} = split(answer?.data ?? [])
  const isSame =
    Boolean(answer?.data) &&
    isSameCart(ready_stock, readCell(aCartLists)) &&
    isSameCart(out_of_stock, readCell(aCartListNoItem)) &&
    isSameCart(store_closed, readCell(aCartListStoreClosed))
  if (isSame) return true

  if (!receiveCart(turn.set, design, 'load', answer)) return false
  await endPromo(turn)
  return true
}

/** A failure holds nobody up: the cart is as it was. */
export const rereadInTurn = (design: CartDesign) =>
  cartWriter.inTurn(async turn => {
    await rereadCart(turn, design)
    return true
  })

type Change = {
  /** Whether the cart has the change. */
  isDone: () => boolean
  failureText?: string
}

/**
 * For an answer to a change that did not bring the cart. A refusal may mean that a line is gone, and
 * a lost answer that all went well, so the cart is read again. True when the server has the change;
 * else the member is told. Needs the writer's turn.
 */
export async function settleByReading(
  turn: Turn,
  design: CartDesign,
  answer: Answer<CartReply>,
  {isDone, failureText}: Change,
) {
  const outcome = outcomeOf(answer)
  const isRead = await rereadCart(turn, design)
  if (turn.isDropped()) return false

  const isKnown = isRead || outcome === 'refused'
  if (!isKnown) turn.set(aIsCartStale, true)
  if (outcome === 'agreed' || (outcome === 'unknown' && isRead && isDone())) return true
  showSnackbar(isKnown ? failureMessage(answer, failureText) : CHANGE_UNKNOWN)
  return false
}
