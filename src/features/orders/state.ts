import {memberCell, writeCell, type Setter} from '@/core/state/cells'
import {inc} from '@/core/state/updaters'

/**
 * True when an order has changed since the list of orders was opened. The list then loads again
 * each time that the member comes back to it.
 */
export const aRefetchTransaction = memberCell('refetchTransaction', false)

/** `noteOrderChange` raises this counter, so that the open screens about orders load again. */
export const aOrderPushCount = memberCell('orderPushCount', 0)

/**
 * Makes the open screens about orders load again. Call it after a change that they can't know of,
 * such as one that a push message reports.
 */
export function noteOrderChange(set: Setter = writeCell) {
  set(aRefetchTransaction, true)
  set(aOrderPushCount, inc)
}
