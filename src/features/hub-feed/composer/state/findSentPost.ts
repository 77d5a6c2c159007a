import {agreed, isVerdict, type Answer} from '@/core/api/envelope'
import {claimAnswer} from '@/core/api/sendOnce'
import {isSameText} from '@/core/format/text'
import {sMemberId} from '@/core/member/cells'
import {readCell} from '@/core/state/cells'

import {wordsOf} from '../../mentions/markup'
import {getListsTimeline, getListsTimelineDetail} from '../../state/timelineApi'
import type {TimelineMedia} from '../../state/types'
import {hasMediaOf, isStored, type PostDraft} from './rules'

// After a lost answer: has the server stored what was sent?

export const POST = 'post'

/** A post waits no longer than this for the look at what was there before it. */
const LOOK_LIMIT_MS = 5000

const getNewestPosts = (timeoutMs?: number) =>
  getListsTimeline({page: 1, memberid: readCell(sMemberId), timeoutMs})

/**
 * The member's newest posts, by their ids. Ask before a new one leaves, or it could be among them. The
 * feed on screen would not do: it may lack a post that was lost a moment ago, and is now written again.
 */
export async function idsBefore() {
  const newest = await getNewestPosts(LOOK_LIMIT_MS)
  if (!isVerdict(newest)) return undefined
  // A member's first post has none before it, and the yes that says so may come without a list.
  const posts = newest.data ?? (agreed(newest) ? [] : undefined)
  return posts?.map(({id}) => id)
}

export async function findNewPost(
  draft: PostDraft,
  before: string[] | undefined,
): Promise<Answer<{id: string}>> {
  const newest = await getNewestPosts()
  if (!isVerdict(newest)) return undefined

  const {description} = wordsOf(draft.text)
  const posts = newest.data ?? []
  // A deletion moves older posts onto the page. What is new stands in front of all that was known.
  const knownAt = posts.findIndex(({id}) => before?.includes(id))
  const lookAlikes = posts
    .slice(0, knownAt < 0 ? undefined : knownAt)
    .filter(post => isSameText(post.description, description) && hasMediaOf(draft, post.media_list))
  const data = claimAnswer(POST, lookAlikes, before)
  return data ? {status: true, message: 'Postingan berhasil dibuat', data} : {status: false}
}

/** Also hands over the media that the post has by now. */
export async function findEdit(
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
