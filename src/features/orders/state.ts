import {memberCell} from '@/core/state/cells'

/** Orders have changed: their lists and details reload when they see this. */
export const aRefetchTransaction = memberCell('refetchTransaction', false)

/** Counts the pushes about orders: the flag above stays true, and so can't tell of a second one. */
export const aOrderPushCount = memberCell('orderPushCount', 0)
