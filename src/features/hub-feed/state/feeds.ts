import {sMemberId} from '@/core/member/cells'
import {reloadReads} from '@/core/query/queryClient'
import {memberCell, readCell} from '@/core/state/cells'

const EVERYBODY = ''

/** The identifier of one member's feed, or with "" of everybody's. */
export const feedIdOf = (memberId: string) => `fetchListTimeline-${memberId}`

/** Loads again what shows the member's own posts. */
export function reloadOwnFeeds() {
  for (const memberId of [EVERYBODY, readCell(sMemberId)]) void reloadReads(feedIdOf(memberId))
}

/** Set by a press on the hub's tab while the hub is showing. */
export const aTimelineScrollToTop = memberCell('aTimelineScrollToTop', false)
