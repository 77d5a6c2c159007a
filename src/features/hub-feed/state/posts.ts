import type {Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'

import type {TimelinePost} from './types'

/**
 * Each post is kept here once, with its counts and the viewer's reaction. A feed's rows only name
 * it, so it is the same wherever it shows, and a change redraws that one card.
 */
export const afPostingTimelineData = memberCellFamily<string, TimelinePost | null>(
  'postingTimelineData',
  null,
)

/** Deleted by the member, or no longer known to the server. No kept page brings it back. */
export const afIsPostGone = memberCellFamily<string, boolean>('isPostGone', false)

/** Such a post is left out of every feed, and its own page takes no reaction and no comment. */
export const isReadOnly = (post: Pick<TimelinePost, 'status_code'>) =>
  ['2', '4', '5'].includes(post.status_code)

type Change = Partial<TimelinePost> | ((post: TimelinePost) => Partial<TimelinePost>)

/** Changes a post that is held, and leaves any other alone. */
export function changePost(set: Setter, postId: string, change: Change) {
  set(
    afPostingTimelineData(postId),
    post => post && {...post, ...(typeof change === 'function' ? change(post) : change)},
  )
}

/** A page never replaces a post that is held: it may be older than a reaction or an edit. */
export function holdListedPost(set: Setter, listed: TimelinePost) {
  set(afPostingTimelineData(listed.id), held => {
    if (!held) return listed
    const comment_count = held.comment_count || listed.comment_count
    const share_count = held.share_count || listed.share_count
    const isSame = comment_count === held.comment_count && share_count === held.share_count
    return isSame && !held.reported ? held : {...held, comment_count, share_count, reported: false}
  })
}

export function dropPost(set: Setter, postId: string) {
  set(afIsPostGone(postId), true)
  set(afPostingTimelineData(postId), null)
}
