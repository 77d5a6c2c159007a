import {readCell, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {nextMoment, withAnswer, withChange} from '@/core/state/newest'

import {postShape, type SentPost, type TimelinePost} from './types'

/** All screens read a post from here, so they show the same counts and the same reaction. */
export const afPostingTimelineData = memberCellFamily<string, TimelinePost | null>(
  'postingTimelineData',
  null,
)

/** When the app learned that the post is gone, or 0. Older answers must not restore the post. */
export const afPostGoneAt = memberCellFamily<string, number>('postGoneAt', 0)

/** Whether a post is under review, removed or hidden. */
export const isReadOnly = ({status_code = ''}: Partial<Pick<TimelinePost, 'status_code'>>) =>
  ['2', '4', '5'].includes(status_code)

/**
 * Updates the app's copy of a post from the server's. What the member has changed since the request
 * (`askedAt`) stays.
 */
export function holdPost(set: Setter, sent: SentPost, askedAt: number) {
  if (readCell(afPostGoneAt(sent.id)) > askedAt) return

  set(afPostGoneAt(sent.id), 0)
  set(afPostingTimelineData(sent.id), held => {
    const post: TimelinePost | undefined = held ?? postShape.read(sent)
    if (!post) return held
    // A count of 0 may only mean "unknown".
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
