import {failureMessage, outcomeOf, type Answer} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'

import {cartPromo} from '../promo/state'
import {aCartLists, aIsCartStale} from '../state/cells'
import type {CartDesign} from '../state/designs'
import {allCartLines, receiveCart} from '../state/receiveCart'
import {isSamePurchase, onlyOpenStores, tickedLines} from '../state/rules'
import type {CartReply} from '../state/types'
import {cartWriter} from './cartWriter'
import type {Turn} from './rowWriter'

const CHANGE_UNKNOWN = 'Koneksi terputus. Silakan periksa kembali keranjangmu.'

/** Whether one of these lines is there, also where it can't be bought now. */
export const isInCart = (ids: string[]) => allCartLines().some(({id}) => ids.includes(id))

/**
 * What is bought keeps its promo and its checkout for as long as it is the same, whatever becomes of the
 * other lines. After a change the caller ends the promo. Needs the writer's turn.
 */
async function rereadCart(turn: Turn, design: CartDesign) {
  const answer = await design.api.getCartlist()
  const earlier = readCell(aCartLists)
  if (turn.isDropped() || !receiveCart(turn.set, design, 'load', answer)) return 'failed'
  return isSamePurchase(earlier, readCell(aCartLists)) ? 'same' : 'changed'
}

/**
 * A failure holds nobody up: the cart is as it was. `follow` has the same turn. False when the session
 * ended meanwhile.
 */
export const rereadInTurn = (design: CartDesign, follow?: (turn: Turn) => Promise<void>) =>
  cartWriter.inTurn(async turn => {
    const ids = tickedLines(onlyOpenStores(readCell(aCartLists))).map(line => line.id)
    if ((await rereadCart(turn, design)) === 'changed') {
      // What has left the cart was paid for on the web, and has used up the promo.
      await (isInCart(ids) ? cartPromo.end(turn) : cartPromo.drop(turn))
    }
    await follow?.(turn)
    return !turn.isDropped()
  })

type Change = {
  /** Whether the cart has the change. */
  isDone: () => boolean
  failureText?: string
}

/**
 * For an answer to a change that did not bring a line. A refusal may mean that a line is gone, a lost
 * answer that all went well, and a yes the opposite: so the cart is read again, and what it says counts.
 * True when it has the change; else the member is told. Needs the writer's turn.
 */
export async function settleByReading(
  turn: Turn,
  design: CartDesign,
  answer: Answer<CartReply>,
  {isDone, failureText}: Change,
) {
  const reading = await rereadCart(turn, design)
  if (turn.isDropped()) return false

  const isRead = reading !== 'failed'
  const isKnown = isRead || outcomeOf(answer) === 'refused'
  if (!isKnown) turn.set(aIsCartStale, true)
  const isMade = isRead && isDone()
  if (!isMade) showSnackbar(isKnown ? failureMessage(answer, failureText) : CHANGE_UNKNOWN)
  if (reading === 'changed') await cartPromo.end(turn)
  return isMade
}
