import {memberCell, writeCell, type Setter} from '@/core/state/cells'
import {inc} from '@/core/state/updaters'

/**
 * True once an order has changed since the list of orders was opened. The list then loads again at
 * each return to it.
 */
export const aRefetchTransaction = memberCell('refetchTransaction', false)

/** `noteOrderChange` raises this counter, so that the open screens about orders load again. */
export const aOrderPushCount = memberCell('orderPushCount', 0)

/** Reloads the open screens about orders. Call it after a change that they can't know of. */
export function noteOrderChange(set: Setter = writeCell) {
  set(aRefetchTransaction, true)
  set(aOrderPushCount, inc)
}
