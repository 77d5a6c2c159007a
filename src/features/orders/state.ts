import {memberCell, writeCell, type Setter} from '@/core/state/cells'
import {inc} from '@/core/state/updaters'

/**
 * Orders have changed since the history was opened. A flag, and no reload by name: the history is
 * mostly covered by an order then, and asks again for all of its pages only when it is seen.
 */
export const aRefetchTransaction = memberCell('refetchTransaction', false)

/** Counts the news about orders, for whatever loads again with each of them. */
export const aOrderPushCount = memberCell('orderPushCount', 0)

/**
 * An order has changed behind the page that shows it: a push says so, or the late answer to what was
 * done on another page. Whatever is open about orders loads again.
 */
export function noteOrderChange(set: Setter = writeCell) {
  set(aRefetchTransaction, true)
  set(aOrderPushCount, inc)
}
