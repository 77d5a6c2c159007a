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
  for (const feedId of ownFeedIds()) void reloadFeed(feedId)
}

async function reloadFeed(feedId: string) {
  await reloadReads(feedId)
  // If the old posts stayed, the new one would look as if it had not been sent.
  if (queryClient.getQueryState([feedId])?.status === 'error') restartFeed(feedId)
}

/**
 * After a lost answer, when the member looks whether the new post is there. Unlike
 * `reloadOwnFeeds`, it removes the old posts at once, and not only after a failure.
 */
export function restartOwnFeeds() {
  for (const feedId of ownFeedIds()) restartFeed(feedId)
}

/** Removes the feed's posts and loads it again, so that a feed that fails to load says so. */
const restartFeed = (feedId: string) => void queryClient.resetQueries({queryKey: [feedId]})

/** After a change of the profile: updates the name and the photo on the member's posts. */
export function refetchOwnFeeds() {
  for (const feedId of ownFeedIds()) void refetchPages({key: [feedId]})
}

/** Setting it to true scrolls the hub's feed up and reloads it. */
export const aTimelineScrollToTop = memberCell('aTimelineScrollToTop', false)
