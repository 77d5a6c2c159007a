import {memberCell} from '@/core/state/cells'

/** Orders have changed: their lists and details reload when they see this. */
export const aRefetchTransaction = memberCell('refetchTransaction', false)
