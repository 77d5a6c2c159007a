import {agreed, isVerdict, type Answer} from '@/core/api/envelope'
import {claimRecord} from '@/core/api/sendOnce'
import {isSameText} from '@/core/format/text'
import {sMemberId} from '@/core/member/cells'
import {readCell} from '@/core/state/cells'

import {wordsOf} from '../../mentions/markup'
import {getListsTimeline, getListsTimelineDetail} from '../../state/timelineApi'
import type {TimelineMedia} from '../../state/types'
import {hasMediaOf, isStored, type PostDraft} from './rules'

// After a lost answer, these functions tell whether the server has saved the post or the edit.

export const POST = 'post'

/**
 * A new post waits no longer than this for `fetchNewestPostIds`, which helps to find the post after
 * a lost answer.
 */
const LOOK_LIMIT_MS = 5000

const getNewestPosts = (timeoutMs?: number) =>
  getListsTimeline({page: 1, memberid: readCell(sMemberId), timeoutMs})

/**
 * Call it before sending a post. If the answer is then lost, a post with one of these ids can't be
 * the new one.
 */
export async function fetchNewestPostIds() {
  const newest = await getNewestPosts(LOOK_LIMIT_MS)
  if (!isVerdict(newest)) return undefined
  // When a member has no posts, a successful answer may come without a list.
  const posts = newest.data ?? (agreed(newest) ? [] : undefined)
  return posts?.map(({id}) => id)
}

export async function claimNewPost(
  draft: PostDraft,
  before: string[] | undefined,
): Promise<Answer<{id: string}>> {
  const newest = await getNewestPosts()
  if (!isVerdict(newest)) return undefined

  const {description} = wordsOf(draft.text)
  const posts = newest.data ?? []
  // The newest post comes first. So the sent one can only be above those that existed before it.
  const knownAt = posts.findIndex(({id}) => before?.includes(id))
  const lookAlikes = posts
    .slice(0, knownAt < 0 ? undefined : knownAt)
    .filter(post => isSameText(post.description, description) && hasMediaOf(draft, post.media_list))
  const data = claimRecord(POST, lookAlikes, before)
  return data ? {status: true, message: 'Postingan berhasil dibuat', data} : {status: false}
}

/**
 * Finds out whether the server has saved an edit: true or false in `status`, or undefined without
 * an answer. `onSeen` gets the post's current photos or video.
 */
export async function fetchSentEdit(
  draft: PostDraft,
  postId: string,
  onSeen: (media: TimelineMedia[]) => void,
): Promise<Answer<undefined>> {
  const answer = await getListsTimelineDetail({timelineid: postId})
  if (!isVerdict(answer)) return undefined

  const post = answer.data
  if (post?.media_list) onSeen(post.media_list)
  const hasArrived = post && isStored(draft, post)
  return hasArrived ? {status: true, message: 'Postingan berhasil diubah'} : {status: false}
}
