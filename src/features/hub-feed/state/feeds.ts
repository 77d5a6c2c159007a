import {sMemberId} from '@/core/member/cells'
import {reloadReads} from '@/core/query/queryClient'
import {refetchPages} from '@/core/query/useCatchUp'
import {memberCell, readCell} from '@/core/state/cells'

const EVERYBODY = ''

/** The identifier of one member's feed, or with "" of everybody's. */
export const feedIdOf = (memberId: string) => `fetchListTimeline-${memberId}`

/** What shows the member's own posts. */
const ownFeedIds = () => [EVERYBODY, readCell(sMemberId)].map(feedIdOf)

/** After a new post: from the top, where it stands. */
export function reloadOwnFeeds() {
  for (const feedId of ownFeedIds()) void reloadReads(feedId)
}

/** After a saved profile: as far as they were loaded, so that a feed's reader keeps the place. */
export function refetchOwnFeeds() {
  for (const feedId of ownFeedIds()) void refetchPages({key: [feedId]})
}

/** Set by a press on the hub's tab while the hub is showing. */
export const aTimelineScrollToTop = memberCell('aTimelineScrollToTop', false)
