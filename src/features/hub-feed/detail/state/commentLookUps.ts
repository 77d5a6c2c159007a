import {agreed, isVerdict, type Answer} from '@/core/api/envelope'
import {claimAnswer} from '@/core/api/sendOnce'
import {isSameText} from '@/core/format/text'
import {sMemberId} from '@/core/member/cells'
import {readCell} from '@/core/state/cells'

import type {HubWords} from '../../mentions/markup'
import {getListsTimelineDetail} from '../../state/timelineApi'
import {afTimelineCommentList, afTimelineCommentPage, totalOf} from './commentList'
import {COMMENT_PAGE_SIZE, fetchTimelineComments} from './timelineCommentApi'
import type {TimelineComment} from './types'

// After a lost answer: what has become of a comment?

export const COMMENT = 'comment'

/** A comment waits no longer than this for the look at what was there before it. */
const LOOK_LIMIT_MS = 5000

/**
 * The comments that are known before one leaves, by their ids. The list on the page will do once it
 * reaches the newest. Nothing when nobody knows them. The held total leads to the last page well enough:
 * it counts the member's own comments, and only those matter here.
 */
export async function idsBefore(postId: string) {
  const loaded = readCell(afTimelineCommentList(postId))
  const isWhole =
    readCell(afTimelineCommentPage(postId)).status === 'idle' && loaded.length >= totalOf(postId)
  if (isWhole) return idsOf(loaded)

  const newest = await readAround(postId, pageOfPlace(totalOf(postId) - 1), LOOK_LIMIT_MS)
  return newest?.hasCome ? idsOf(newest.rows) : undefined
}

const idsOf = (comments: TimelineComment[]) => comments.map(({id}) => id)

/** The member's new comment with these words, in the form of its answer. */
export async function findOwnComment(
  postId: string,
  {description}: HubWords,
  before: string[] | undefined,
): Promise<Answer<{commentid: string; description: string}>> {
  const memberId = readCell(sMemberId)
  // The newest stand on the last page, which others may have moved meanwhile.
  const post = await getListsTimelineDetail({timelineid: postId})
  const total = post?.data?.comment_count || totalOf(postId)
  const newest = await readAround(postId, pageOfPlace(total - 1))
  if (!newest) return undefined

  // A deletion moves older comments onto these pages. What is new stands behind all that was known.
  const knownAt = newest.rows.findLastIndex(({id}) => before?.includes(id))
  const lookAlikes = newest.rows
    .slice(knownAt + 1)
    .filter(
      comment => comment.member_id === memberId && isSameText(comment.description, description),
    )
  const own = claimAnswer(COMMENT, lookAlikes, before)
  return own
    ? {status: true, data: {commentid: own.id, description: own.description}}
    : {status: false}
}

/**
 * Ask before a change. Its answer reads the comment again, where it stood: null when it is there no
 * more, and nothing when nobody knows.
 */
export function watchPlaceOf(postId: string, commentId: string) {
  const list = readCell(afTimelineCommentList(postId))
  const index = list.findIndex(({id}) => id === commentId)
  // One that was just written stands behind those that are not loaded.
  const missing = list[index]?.isLocalCopy ? totalOf(postId) - list.length : 0
  const page = pageOfPlace(index + missing)

  return async () => {
    const near = await readAround(postId, page)
    const comment = near?.rows.find(({id}) => id === commentId)
    // The list may have begun anew without it: then nobody knows where it stood.
    return comment ?? (near?.hasCome && index >= 0 ? null : undefined)
  }
}

const pageOfPlace = (index: number) => Math.max(Math.floor(index / COMMENT_PAGE_SIZE), 0) + 1

/**
 * A page and its neighbours, since new comments and deletions move what stands on it. Nothing when the
 * server has not looked for one of them. A no is an answer: there is no page behind the last.
 */
async function readAround(postId: string, page: number, timeoutMs?: number) {
  const answers = await Promise.all(
    [page - 1, page, page + 1]
      .filter(each => each > 0)
      .map(each => fetchTimelineComments({page: each, feedid: postId, timeoutMs})),
  )
  if (!answers.every(isVerdict)) return undefined
  const pages = answers.filter(agreed)
  return {hasCome: pages.length > 0, rows: pages.flatMap(({data}) => data ?? [])}
}
