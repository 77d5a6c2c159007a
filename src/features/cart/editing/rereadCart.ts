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

/** Whether any of these lines is in the cart, even if it can't be bought now. */
export const isInCart = (ids: string[]) => allCartLines().some(({id}) => ids.includes(id))

/**
 * Loads the cart like `loadCart`, but without cancelling the promo. Resolves to "changed" when the
 * ticked lines are no longer the same; the caller must then end the promo.
 */
async function rereadCart(turn: Turn, design: CartDesign) {
  const answer = await design.api.getCartlist()
  const earlier = readCell(aCartLists)
  if (turn.isDropped() || !receiveCart(turn.set, design, 'load', answer)) return 'failed'
  return isSamePurchase(earlier, readCell(aCartLists)) ? 'same' : 'changed'
}

/**
 * Loads the cart again while no other work may change it (see `Turn`). If the ticked lines are no
 * longer the same, the promo is removed. When the load fails, the cart stays as it is. `follow`
 * runs after the load, before other work may go on. Resolves to false when the session ended
 * meanwhile.
 */
export const rereadInTurn = (design: CartDesign, follow?: (turn: Turn) => Promise<void>) =>
  cartWriter.inTurn(async turn => {
    const ids = tickedLines(onlyOpenStores(readCell(aCartLists))).map(line => line.id)
    if ((await rereadCart(turn, design)) === 'changed') {
      // If none of the ticked lines is left in the cart, the member has paid for them on the web,
      // and has used the promo there. So the promo is removed without a message.
      await (isInCart(ids) ? cartPromo.end(turn) : cartPromo.drop(turn))
    }
    await follow?.(turn)
    return !turn.isDropped()
  })

type Change = {
  /** Whether the cart contains the change, once it is loaded again. */
  isDone: () => boolean
  failureText?: string
}

/**
 * For a change whose answer contained no usable cart. Loads the cart again, because a refusal may
 * mean that a line is gone, and after a lost answer the change may have been made. Resolves to true
 * if the loaded cart contains the change. Otherwise, a message tells the member.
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
