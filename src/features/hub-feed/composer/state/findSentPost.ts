import {isVerdict, outcomeOf, type Answer} from '@/core/api/envelope'
import {findAnswer} from '@/core/api/sendOnce'
import {sMemberId} from '@/core/member/cells'
import {readCell} from '@/core/state/cells'

import {wordsOf} from '../../mentions/markup'
import {isSameText, isWhatWasSent} from '../../state/isWhatWasSent'
import {getListsTimeline, getListsTimelineDetail} from '../../state/timelineApi'
import type {TimelineMedia} from '../../state/types'
import {hasMediaOf, isStored, newMediaOf, type FirstTry, type PostDraft} from './rules'

// After a lost answer: has the server stored what was sent?

export const POST = 'post'

/** A post waits no longer than this for the look at what was there before it. */
const LOOK_LIMIT_MS = 5000

const getNewestPosts = (timeoutMs?: number) =>
  getListsTimeline({page: 1, memberid: readCell(sMemberId), timeoutMs})

/** Ends before the post leaves, or that could be among the earlier ones. */
export async function beginTry(draft: PostDraft): Promise<FirstTry> {
  const newest = await getNewestPosts(LOOK_LIMIT_MS)
  const before = isVerdict(newest) ? idsOf(newest.data) : undefined
  return {sentAt: Date.now(), media: newMediaOf(draft), before}
}

const idsOf = (posts?: {id: string}[] | null) => (posts ?? []).map(({id}) => id)

/** When nobody knows what was there before, only the time tells an earlier post with the same words. */
export async function findNewPost(
  draft: PostDraft,
  {sentAt, before}: FirstTry,
): Promise<Answer<{id: string}>> {
  const newest = await getNewestPosts()
  if (outcomeOf(newest) === 'unknown') return undefined

  const {description} = wordsOf(draft.text)
  const lookAlikes = (newest?.data ?? []).filter(post => {
    const stored = {description: post.description ?? '', created: post.feed_created ?? ''}
    const hasItsWords = before
      ? isSameText(stored.description, description)
      : isWhatWasSent(stored, description, sentAt)
    return hasItsWords && hasMediaOf(draft, post.media_list)
  })
  const data = findAnswer(POST, lookAlikes, before ?? [])
  return data ? {status: true, message: 'Postingan berhasil dibuat', data} : {status: false}
}

/** Also hands over the media that the post has by now. */
export async function findEdit(
  draft: PostDraft,
  postId: string,
  onSeen: (media: TimelineMedia[]) => void,
): Promise<Answer<undefined>> {
  const answer = await getListsTimelineDetail({timelineid: postId})
  if (outcomeOf(answer) === 'unknown') return undefined

  const post = answer?.data
  if (post?.media_list) onSeen(post.media_list)
  const hasArrived = post && isStored(draft, post)
  return hasArrived ? {status: true, message: 'Postingan berhasil diubah'} : {status: false}
}
