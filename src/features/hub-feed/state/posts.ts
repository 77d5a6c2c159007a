import {readCell, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {nextMoment, withAnswer, withChange} from '@/core/state/newest'

import {postShape, type SentPost, type TimelinePost} from './types'

/** All screens read a post from here, so they show the same counts and the same reaction. */
export const afPostingTimelineData = memberCellFamily<string, TimelinePost | null>(
  'postingTimelineData',
  null,
)

/**
 * When the app learned that the post is gone (a number from `nextMoment`), or 0. `holdPost` ignores
 * answers to older requests, which would bring the post back.
 */
export const afPostGoneAt = memberCellFamily<string, number>('postGoneAt', 0)

/**
 * True for a post that is under review, removed or hidden. Feeds leave it out, and its own page
 * takes no reaction and no comment.
 */
export const isReadOnly = ({status_code = ''}: Partial<Pick<TimelinePost, 'status_code'>>) =>
  ['2', '4', '5'].includes(status_code)

/**
 * Updates a post with an answer from the server. What the member has changed since the request
 * (`askedAt`) stays. A comment or share count of 0 is ignored, since it may only mean "unknown".
 */
export function holdPost(set: Setter, sent: SentPost, askedAt: number) {
  if (readCell(afPostGoneAt(sent.id)) > askedAt) return

  set(afPostGoneAt(sent.id), 0)
  set(afPostingTimelineData(sent.id), held => {
    const post: TimelinePost | undefined = held ?? postShape.read(sent)
    if (!post) return held
    const comment_count = sent.comment_count || post.comment_count
    const share_count = sent.share_count || post.share_count
    return withAnswer(held, {...post, ...sent, comment_count, share_count}, askedAt)
  })
}

type Change = Partial<TimelinePost> | ((post: TimelinePost) => Partial<TimelinePost>)

/** Applies what the member does to a post, such as a reaction. */
export function changePost(set: Setter, postId: string, change: Change) {
  set(
    afPostingTimelineData(postId),
    post => post && withChange(post, typeof change === 'function' ? change(post) : change),
  )
}

export function dropPost(set: Setter, postId: string) {
  set(afPostGoneAt(postId), nextMoment())
  set(afPostingTimelineData(postId), null)
}
