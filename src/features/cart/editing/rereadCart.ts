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

/** If it returns "changed", the caller must end the promo. */
async function rereadCart(turn: Turn, design: CartDesign) {
  const answer = await design.api.getCartlist()
  const earlier = readCell(aCartLists)
  if (turn.isDropped() || !receiveCart(turn.set, design, 'load', answer)) return 'failed'
  return isSamePurchase(earlier, readCell(aCartLists)) ? 'same' : 'changed'
}

/** Loads the cart again, and ends its promo if the ticked lines have changed. */
export const rereadInTurn = (design: CartDesign, follow?: (turn: Turn) => Promise<void>) =>
  cartWriter.inTurn(async turn => {
    const ids = tickedLines(onlyOpenStores(readCell(aCartLists))).map(line => line.id)
    if ((await rereadCart(turn, design)) === 'changed') {
      // If all ticked lines are gone, they were paid for on the web, and the promo ends without a
      // message.
      await (isInCart(ids) ? cartPromo.end(turn) : cartPromo.drop(turn))
    }
    await follow?.(turn)
    return !turn.isDropped()
  })

type Change = {
  /** Whether the reloaded cart contains the change. */
  isDone: () => boolean
  failureText?: string
}

/** For an answer without a cart: loads the cart, to see whether the change was made. */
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
