import {failureMessage, type Answer} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {refreshCounters} from '@/shared/notifications/counters'

import {endPromoInTurn} from '../promo/state'
import {aCartListNoItem, aCartLists, aCartListStoreClosed} from '../state/cells'
import type {CartDesign} from '../state/designs'
import {receiveCart} from '../state/receiveCart'
import {linesOf, tickedLines} from '../state/rules'
import type {CartReply} from '../state/types'
import {cartWriter} from './cartWriter'

function deleteInTurn(design: CartDesign, request: () => Promise<Answer<CartReply>>) {
  return cartWriter.inTurn(async turn => {
    const answer = await request()
    if (turn.isDropped()) return false

    const isDeleted = receiveCart(turn.set, design, 'delete', answer)
    if (isDeleted) refreshCounters(turn)
    else showSnackbar(failureMessage(answer))
    return isDeleted
  })
}

/** Deletes one line, and the promo with it. Says so itself when that fails. */
export async function deleteLine(design: CartDesign, id: string) {
  const isDeleted = await deleteInTurn(design, () => design.api.deleteItemCart(id))
  if (isDeleted) void endPromoInTurn()
  return isDeleted
}

/** The ticked lines; with `isUnavailable`, all that are out of stock or of a closed store. */
const bulkDeleteCartTask =
  (design: CartDesign): ExclusiveTask<[{isUnavailable?: boolean}?]> =>
  () =>
  async ({isUnavailable} = {}) => {
    // The ticks on screen must be the server's too, or other lines would go.
    if (!(await cartWriter.flush())) return false

    const lines = isUnavailable
      ? linesOf([...readCell(aCartListNoItem), ...readCell(aCartListStoreClosed)])
      : tickedLines(readCell(aCartLists))
    return deleteInTurn(design, () => design.api.bulkDeleteItemCart(lines.map(line => line.id)))
  }

export const DoDeleteCart = (design: CartDesign, id: string) =>
  useExclusiveTask(`deleteCartLine/${id}`, () => () => deleteLine(design, id))

export const DoBulkDeleteCart = (design: CartDesign) =>
  useExclusiveTask('bulkDeleteCart', bulkDeleteCartTask(design))
