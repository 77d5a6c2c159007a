import {memberCell} from '@/core/state/cells'

/** While true, the member's own feed shows the welcome card when it is empty. */
export const aWelcomeHubPlaceholder = memberCell('aWelcomeHubPlaceholder', false)
