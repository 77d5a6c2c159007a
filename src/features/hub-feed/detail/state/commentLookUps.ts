import {agreed, isVerdict, type Answer} from '@/core/api/envelope'
import {claimRecord} from '@/core/api/sendOnce'
import {isSameText} from '@/core/format/text'
import {sMemberId} from '@/core/member/cells'
import {readCell} from '@/core/state/cells'

import type {HubWords} from '../../mentions/markup'
import {getListsTimelineDetail} from '../../state/timelineApi'
import {afTimelineCommentList, afTimelineCommentPage, totalOf} from './commentList'
import {COMMENT_PAGE_SIZE, fetchTimelineComments} from './timelineCommentApi'
import type {TimelineComment} from './types'

// Finds out what has become of a comment whose sending, edit or deletion got no answer.

export const COMMENT = 'comment'

/** After this time, a new comment is sent even if `fetchNewestCommentIds` has no answer yet. */
const LOOK_LIMIT_MS = 5000

/**
 * Call it before sending a comment. If the answer is then lost, a comment with one of these ids
 * can't be the new one.
 */
export async function fetchNewestCommentIds(postId: string) {
  const loaded = readCell(afTimelineCommentList(postId))
  const isWhole =
    readCell(afTimelineCommentPage(postId)).status === 'idle' && loaded.length >= totalOf(postId)
  if (isWhole) return idsOf(loaded)

  const newest = await readAround(postId, pageOfPlace(totalOf(postId) - 1), LOOK_LIMIT_MS)
  return newest?.hasCome ? idsOf(newest.rows) : undefined
}

const idsOf = (comments: TimelineComment[]) => comments.map(({id}) => id)

/**
 * Looks on the server for a new comment whose sending got no answer. Returns what the server would
 * have answered.
 */
export async function claimOwnComment(
  postId: string,
  {description}: HubWords,
  before: string[] | undefined,
): Promise<Answer<{commentid: string; description: string}>> {
  const memberId = readCell(sMemberId)
  // The new comment is on the last page. Others may have commented, so the total is loaded again.
  const post = await getListsTimelineDetail({timelineid: postId})
  const total = post?.data?.comment_count || totalOf(postId)
  const newest = await readAround(postId, pageOfPlace(total - 1))
  if (!newest) return undefined

  // The newest comment comes last.
  const knownAt = newest.rows.findLastIndex(({id}) => before?.includes(id))
  const lookAlikes = newest.rows
    .slice(knownAt + 1)
    .filter(
      comment => comment.member_id === memberId && isSameText(comment.description, description),
    )
  const own = claimRecord(COMMENT, lookAlikes, before)
  return own
    ? {status: true, data: {commentid: own.id, description: own.description}}
    : {status: false}
}

/**
 * Call it before an edit or a deletion. If the answer is lost, the returned function looks for the
 * comment on the server.
 */
export function watchPlaceOf(postId: string, commentId: string) {
  const list = readCell(afTimelineCommentList(postId))
  const index = list.findIndex(({id}) => id === commentId)
  // On the server, the member's new comment comes after those that are not loaded yet.
  const missing = list[index]?.isLocalCopy ? totalOf(postId) - list.length : 0
  const page = pageOfPlace(index + missing)

  return async () => {
    const near = await readAround(postId, page)
    const comment = near?.rows.find(({id}) => id === commentId)
    // Null if the comment is gone. Undefined if it may still be there, on a page that wasn't
    // loaded.
    return comment ?? (near?.hasCome && index >= 0 ? null : undefined)
  }
}

const pageOfPlace = (index: number) => Math.max(Math.floor(index / COMMENT_PAGE_SIZE), 0) + 1

/** Loads the pages before and after, too: new and deleted comments move the others. */
async function readAround(postId: string, page: number, timeoutMs?: number) {
  const answers = await Promise.all(
    [page - 1, page, page + 1]
      .filter(each => each > 0)
      .map(each => fetchTimelineComments({page: each, feedid: postId, timeoutMs})),
  )
  if (!answers.every(isVerdict)) return undefined
  // The server refuses a page after the last one. Such a page has no comments, so it is left out.
  const pages = answers.filter(agreed)
  return {hasCome: pages.length > 0, rows: pages.flatMap(({data}) => data ?? [])}
}
