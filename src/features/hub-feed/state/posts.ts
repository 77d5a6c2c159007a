import {readCell, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {nextMoment, withAnswer, withChange} from '@/core/state/newest'

import {postShape, type SentPost, type TimelinePost} from './types'

/**
 * Each post is kept here once, with its counts and the viewer's reaction. A feed's cards know only
 * the post's id and read the rest here, so all screens show the same, and a change redraws one
 * card.
 */
export const afPostingTimelineData = memberCellFamily<string, TimelinePost | null>(
  'postingTimelineData',
  null,
)

/**
 * When the app learned that the post no longer exists; 0 for a post that exists. `holdPost` ignores
 * the answers to requests that were sent before that, so that they can't bring the post back. The
 * times are numbers from `nextMoment`.
 */
export const afPostGoneAt = memberCellFamily<string, number>('postGoneAt', 0)

/**
 * True for a post that is under review, removed or hidden. Feeds leave it out, and its own page
 * takes no reaction and no comment.
 */
export const isReadOnly = ({status_code = ''}: Partial<Pick<TimelinePost, 'status_code'>>) =>
  ['2', '4', '5'].includes(status_code)

/**
 * Updates a post with what the server has sent. `askedAt` is when the request was sent: what the
 * member has changed since then stays, such as a reaction or a deletion. A comment or share count
 * of 0 is ignored, since it may only mean "unknown".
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

/**
 * Applies what the member does to a post, such as a reaction. It has no effect on a post that is
 * not loaded.
 */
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
