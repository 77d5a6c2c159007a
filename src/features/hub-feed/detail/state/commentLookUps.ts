import {agreed, outcomeOf, type Answer} from '@/core/api/envelope'
import {findAnswer} from '@/core/api/sendOnce'
import {sMemberId} from '@/core/member/cells'
import {readCell} from '@/core/state/cells'

import {isWhatWasSent} from '../../state/isWhatWasSent'
import {getListsTimelineDetail} from '../../state/timelineApi'
import {afTimelineCommentList, totalOf} from './commentList'
import {COMMENT_PAGE_SIZE, fetchTimelineComments} from './timelineCommentApi'
import type {FirstTry, UnsentComment} from './types'

// After a lost answer: what has become of a comment?

export const COMMENT = 'comment'

export const beginTry = (postId: string): FirstTry => ({
  sentAt: Date.now(),
  before: readCell(afTimelineCommentList(postId)).map(({id}) => id),
})

/** The newest comments stand on the last page. */
export async function findOwnComment(
  postId: string,
  {words}: UnsentComment,
  {sentAt, before}: FirstTry,
): Promise<Answer<{commentid: string; description: string}>> {
  const memberId = readCell(sMemberId)
  const post = await getListsTimelineDetail({timelineid: postId})
  const total = post?.data?.comment_count ?? totalOf(postId)
  const newest = await readAround(postId, pageOfPlace(total - 1))
  if (!newest) return undefined

  const lookAlikes = newest.rows.filter(
    ({member_id, description, comment_created: created}) =>
      member_id === memberId && isWhatWasSent({description, created}, words.description, sentAt),
  )
  const own = findAnswer(COMMENT, lookAlikes, before)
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
 * A page and its neighbours, since new comments and deletions move what stands on it. Nothing when one
 * of them got no answer. A refusal is one: there is no page behind the last.
 */
async function readAround(postId: string, page: number) {
  const answers = await Promise.all(
    [page - 1, page, page + 1]
      .filter(each => each > 0)
      .map(each => fetchTimelineComments({page: each, feedid: postId})),
  )
  if (answers.some(answer => outcomeOf(answer) === 'unknown')) return undefined
  const pages = answers.filter(agreed)
  return {hasCome: pages.length > 0, rows: pages.flatMap(({data}) => data ?? [])}
}
