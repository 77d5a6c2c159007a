import {memberCell} from '@/core/state/cells'

/** Asks the feeds to load again, after a new post or a saved profile. */
export const aValidateReload = memberCell('validateReloadForTimeline', false)

/** Set by a press on the hub's tab while the hub is showing. */
export const aTimelineScrollToTop = memberCell('aTimelineScrollToTop', false)
