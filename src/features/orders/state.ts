import {memberCell, writeCell, type Setter} from '@/core/state/cells'
import {inc} from '@/core/state/updaters'

/**
 * Whether orders have changed since the history was opened. The history is mostly covered by an
 * order's page at that time, so it loads again only when it is in front.
 */
export const aRefetchTransaction = memberCell('refetchTransaction', false)

/**
 * Goes up with each change of an order that the app hears of. Screens use it to load again
 * (`useOnOrderPush`).
 */
export const aOrderPushCount = memberCell('orderPushCount', 0)

/**
 * Call it when an order has changed and its open page can't know: after a push message, or when a
 * late answer comes after the member has moved on. All open screens about orders then load again.
 */
export function noteOrderChange(set: Setter = writeCell) {
  set(aRefetchTransaction, true)
  set(aOrderPushCount, inc)
}
