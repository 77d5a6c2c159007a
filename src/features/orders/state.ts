import {memberCell, writeCell, type Setter} from '@/core/state/cells'
import {inc} from '@/core/state/updaters'

/**
 * True when an order has changed since the list of orders was opened. An order's page usually
 * covers the list at that moment, so the list loads again when the member comes back to it.
 */
export const aRefetchTransaction = memberCell('refetchTransaction', false)

/**
 * A counter that `noteOrderChange` raises. Screens that use `useOnOrderPush` then load their orders
 * again.
 */
export const aOrderPushCount = memberCell('orderPushCount', 0)

/**
 * Call it when an order has changed and the open screens can't know: after a push message, or when
 * an answer comes after the member has left the screen that sent the request. All open screens
 * about orders then load again.
 */
export function noteOrderChange(set: Setter = writeCell) {
  set(aRefetchTransaction, true)
  set(aOrderPushCount, inc)
}
