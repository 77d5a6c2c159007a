import {readCell, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {nextMoment, withAnswer, withChange} from '@/core/state/newest'

import {postShape, type SentPost, type TimelinePost} from './types'

/**
 * Each post is kept here once, with its counts and the viewer's reaction. A feed's rows only name
 * it, so it is the same wherever it shows, and a change redraws that one card.
 */
export const afPostingTimelineData = memberCellFamily<string, TimelinePost | null>(
  'postingTimelineData',
  null,
)

/** The moment from which a post was deleted, or unknown to the server; 0 for any other. */
export const afPostGoneAt = memberCellFamily<string, number>('postGoneAt', 0)

/** Such a post is left out of every feed, and its own page takes no reaction and no comment. */
export const isReadOnly = ({status_code = ''}: Partial<Pick<TimelinePost, 'status_code'>>) =>
  ['2', '4', '5'].includes(status_code)

/**
 * The one way in for what the server says of a post. Whatever is newer than the question stays: a
 * reaction, a comment, an edit, a deletion, the answer to a later question. So does what it lacks, and
 * so do comments and shares that it tells as 0, where there may be some.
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

/** Changes a post that is held, and leaves any other alone. */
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
