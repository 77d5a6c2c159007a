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
 * The ids of the newest comments. Call it before you send a comment: if the server's answer is
 * lost, a comment with one of these ids can't be the new one, whatever its text. Undefined if the
 * ids can't be loaded.
 */
export async function fetchNewestCommentIds(postId: string) {
  const loaded = readCell(afTimelineCommentList(postId))
  const isWhole =
    readCell(afTimelineCommentPage(postId)).status === 'idle' && loaded.length >= totalOf(postId)
  if (isWhole) return idsOf(loaded)

  // If others have just commented, there may be newer comments on a further page. They do no harm:
  // only the member's own comments could be taken for the new one.
  const newest = await readAround(postId, pageOfPlace(totalOf(postId) - 1), LOOK_LIMIT_MS)
  return newest?.hasCome ? idsOf(newest.rows) : undefined
}

const idsOf = (comments: TimelineComment[]) => comments.map(({id}) => id)

/**
 * After a lost answer, looks for the member's new comment on the server. Returns what the server
 * would have answered.
 */
export async function claimOwnComment(
  postId: string,
  {description}: HubWords,
  before: string[] | undefined,
): Promise<Answer<{commentid: string; description: string}>> {
  const memberId = readCell(sMemberId)
  // New comments are on the last page. To find that page, the number of comments is loaded again,
  // since other members may have commented in the meantime.
  const post = await getListsTimelineDetail({timelineid: postId})
  const total = post?.data?.comment_count || totalOf(postId)
  const newest = await readAround(postId, pageOfPlace(total - 1))
  if (!newest) return undefined

  // After a deletion, `newest` may begin with comments that are older than those in `before`. So
  // only comments after the last one of `before` count as new.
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
 * Call it before a comment is edited or deleted. After a lost answer, the returned function looks
 * for the comment on the server: null if the comment is gone, undefined if the app can't tell.
 */
export function watchPlaceOf(postId: string, commentId: string) {
  const list = readCell(afTimelineCommentList(postId))
  const index = list.findIndex(({id}) => id === commentId)
  // The member's own new comment is shown right below the loaded ones. On the server, it comes
  // after those that are not loaded yet.
  const missing = list[index]?.isLocalCopy ? totalOf(postId) - list.length : 0
  const page = pageOfPlace(index + missing)

  return async () => {
    const near = await readAround(postId, page)
    const comment = near?.rows.find(({id}) => id === commentId)
    // If the comment was not in the list, `page` was only a guess, so the comment may still exist
    // on another page.
    return comment ?? (near?.hasCome && index >= 0 ? null : undefined)
  }
}

const pageOfPlace = (index: number) => Math.max(Math.floor(index / COMMENT_PAGE_SIZE), 0) + 1

/**
 * Loads a page of comments and the pages before and after it, because new and deleted comments move
 * the others to another page. Undefined if a request failed. A refusal is no failure here: the
 * server refuses a page after the last one.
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
