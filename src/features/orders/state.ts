import {memberCell} from '@/core/state/cells'

/**
 * Orders have changed since the history was opened. A flag, and no reload by name: the history is
 * mostly covered by an order then, and asks again for all of its pages only when it is seen.
 */
export const aRefetchTransaction = memberCell('refetchTransaction', false)

/** Counts the pushes about orders, for whatever loads again with each of them. */
export const aOrderPushCount = memberCell('orderPushCount', 0)
