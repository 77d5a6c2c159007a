/*
 * Deletes one cart line, or all ticked or all unavailable ones, and shows the cart that remains.
 * Each deletion takes one turn of `cartWriter`, so no other queued change runs between the request
 * and the handling of its answer. The request to end the promo is made after that turn, because
 * work that awaits another turn from inside its own would wait for itself.
 */
import type {Answer} from '@/core/api/envelope'
import {changeScene} from '@/core/presses'
import {readCell} from '@/core/state/cells'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {refreshCounters} from '@/shared/notifications/counters'

import {endAppliedPromoInTurn, endPromoInTurn} from '../promo/state'
import {aCartListNoItem, aCartLists, aCartListStoreClosed} from '../state/cells'
import type {CartDesign} from '../state/designs'
import {allCartLines, receiveCart} from '../state/receiveCart'
import {linesOf, onlyOpenStores, tickedLines} from '../state/rules'
import type {CartReply} from '../state/types'
import {cartWriter} from './cartWriter'
import {isInCart, settleByReading} from './rereadCart'

const unavailableLines = () =>
  linesOf([...readCell(aCartListNoItem), ...readCell(aCartListStoreClosed)])

/**
 * `request` is a function, so that nothing is sent before all earlier work has ended. Resolves to
 * false if the session ends or `discard` is called meanwhile.
 */
function deleteInTurn(
  design: CartDesign,
  ids: string[],
  request: () => Promise<Answer<CartReply>>,
) {
  return cartWriter.inTurn(async turn => {
    const answer = await request()
    if (turn.isDropped()) return false

    // Must be worked out before `receiveCart` replaces the lines. With lines a and b in the cart,
    // the ids [a, b] give 'deleteAll', and [a] gives 'delete'.
    const areAll = allCartLines().every(line => ids.includes(line.id))
    // If the answer brings no cart, the reloaded one decides: the deletion counts as done when
    // none of the ids is left in it.
    const isDeleted =
      receiveCart(turn.set, design, areAll ? 'deleteAll' : 'delete', answer) ||
      (await settleByReading(turn, design, answer, {isDone: () => !isInCart(ids)}))
    if (isDeleted) {
      // The lines below move up, where the rest of a double tap would hit them.
      changeScene()
      refreshCounters(turn)
    }
    return isDeleted
  })
}

/** Tells the member if the deletion fails. */
export async function deleteLine(design: CartDesign, id: string) {
  const isDeleted = await deleteInTurn(design, [id], () => design.api.deleteItemCart(id))
  if (isDeleted) void endPromoInTurn()
  return isDeleted
}

const bulkDeleteCartTask =
  (design: CartDesign): ExclusiveTask<[{isUnavailable?: boolean}?]> =>
  () =>
  async ({isUnavailable} = {}) => {
    // `aCartLists` has only the saved ticks. If one could not be saved, the wrong lines would be
    // deleted.
    if (!(await cartWriter.flush())) return false

    const lines = isUnavailable
      ? unavailableLines()
      : tickedLines(onlyOpenStores(readCell(aCartLists)))
    const ids = lines.map(line => line.id)
    const isDeleted = await deleteInTurn(design, ids, () => design.api.bulkDeleteItemCart(ids))
    if (isDeleted && !isUnavailable) void endAppliedPromoInTurn()
    return isDeleted
  }

export const DoDeleteCart = (design: CartDesign, id: string) =>
  useExclusiveTask(`deleteCartLine/${id}`, () => () => deleteLine(design, id))

export const DoBulkDeleteCart = (design: CartDesign) =>
  useExclusiveTask('bulkDeleteCart', bulkDeleteCartTask(design))
