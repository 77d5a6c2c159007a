import {agreed, type Answer} from '@/core/api/envelope'
import {sMemberId} from '@/core/member/cells'
import {readCell} from '@/core/state/cells'

import type {HubWords} from '../../mentions/markup'
import {isWhatWasSent} from '../../state/isWhatWasSent'
import {getListsTimelineDetail} from '../../state/timelineApi'
import {COMMENT_PAGE_SIZE, fetchTimelineComments} from './timelineCommentApi'

/**
 * Looks for a comment whose answer was lost. The newest stand on the last page, and others who write
 * meanwhile may have pushed it off that one: the page before counts too.
 */
export async function findOwnComment(
  postId: string,
  words: HubWords,
  sentAt: number,
): Promise<Answer<{commentid: string; description: string}>> {
  const memberId = readCell(sMemberId)
  const post = await getListsTimelineDetail({timelineid: postId})
  const total = post?.data?.comment_count
  if (total === undefined) return undefined

  const lastPage = Math.max(1, Math.ceil(total / COMMENT_PAGE_SIZE))
  const pages = await Promise.all(
    [lastPage, lastPage - 1]
      .filter(page => page > 0)
      .map(page => fetchTimelineComments({page, feedid: postId})),
  )
  if (!pages.every(agreed)) return undefined

  const own = pages
    .flatMap(({data}) => data ?? [])
    .find(
      ({member_id, description, comment_created: created}) =>
        member_id === memberId && isWhatWasSent({description, created}, words.description, sentAt),
    )
  return own
    ? {status: true, data: {commentid: own.id, description: own.description}}
    : {status: false}
}
