import {sMemberId} from '@/core/member/cells'
import {queryClient, reloadReads} from '@/core/query/queryClient'
import {refetchPages} from '@/core/query/useCatchUp'
import {memberCell, readCell} from '@/core/state/cells'

const EVERYBODY = ''

/** The query identifier of a member's feed. An empty `memberId` stands for all members. */
export const feedIdOf = (memberId: string) => `fetchListTimeline-${memberId}`

/** The feeds in which the signed-in member's own posts appear. */
const ownFeedIds = () => [EVERYBODY, readCell(sMemberId)].map(feedIdOf)

/** After a new post: loads the feeds again from page 1, where that post is. */
export function reloadOwnFeeds() {
  for (const feedId of ownFeedIds()) void reloadReads(feedId)
}

/**
 * After a lost answer, when the member looks whether the new post is there. Unlike
 * `reloadOwnFeeds`, it removes the old posts at once. So a feed that fails to load says so.
 */
export function restartOwnFeeds() {
  for (const feedId of ownFeedIds()) void queryClient.resetQueries({queryKey: [feedId]})
}

/** After a change of the profile: updates the name and the photo on the member's posts. */
export function refetchOwnFeeds() {
  for (const feedId of ownFeedIds()) void refetchPages({key: [feedId]})
}

/** Setting it to true scrolls the hub's feed up and reloads it. */
export const aTimelineScrollToTop = memberCell('aTimelineScrollToTop', false)
