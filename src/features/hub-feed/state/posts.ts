import {readCell, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'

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
export const isReadOnly = (post: Pick<TimelinePost, 'status_code'>) =>
  ['2', '4', '5'].includes(post.status_code)

let moments = 0

/** Puts questions and changes in order. Taken before a request, and handed in with its answer. */
export const nextMoment = () => ++moments

/** For an answer that may be older than anything that is held. */
const OF_ANY_AGE = 0

/**
 * The one way in for what the server says of a post. Whatever is newer than the question stays: a
 * reaction, a comment, an edit, a deletion, the answer to a later question. So does what it lacks.
 */
export function holdPost(set: Setter, sent: SentPost, askedAt: number) {
  if (readCell(afPostGoneAt(sent.id)) > askedAt) return

  set(afPostGoneAt(sent.id), 0)
  set(afPostingTimelineData(sent.id), held => {
    const post: TimelinePost | undefined = held ?? postShape.read(sent)
    if (!post || askedAt < (post.askedAt ?? OF_ANY_AGE)) return held

    const news = Object.entries(sent).filter(([name]) => !(changeOf(post, name) > askedAt))
    return {...post, ...Object.fromEntries(news), askedAt}
  })
}

/** A page never replaces a post that is held. It only adds posts, and counts where none is known. */
export function holdListedPost(set: Setter, listed: TimelinePost) {
  if (!readCell(afPostingTimelineData(listed.id))) return holdPost(set, listed, OF_ANY_AGE)

  const countIn = (held: TimelinePost, name: 'comment_count' | 'share_count') =>
    held[name] || (changeOf(held, name) ? 0 : listed[name])
  changePost(set, listed.id, held => ({
    comment_count: countIn(held, 'comment_count'),
    share_count: countIn(held, 'share_count'),
    reported: held.reported && false,
  }))
}

/** When the field was last changed on this phone; 0 when it was not. */
const changeOf = ({changedAt}: TimelinePost, field: string) => changedAt?.[field] ?? 0

type Change = Partial<TimelinePost> | ((post: TimelinePost) => Partial<TimelinePost>)

/** Changes a post that is held, and leaves any other alone. */
export function changePost(set: Setter, postId: string, change: Change) {
  const now = nextMoment()
  set(afPostingTimelineData(postId), post => {
    if (!post) return post
    const values = typeof change === 'function' ? change(post) : change
    const held = new Map<string, unknown>(Object.entries(post))
    const changes = Object.entries(values).filter(([name, value]) => held.get(name) !== value)
    if (changes.length === 0) return post

    const changedAt = Object.fromEntries(changes.map(([name]) => [name, now]))
    return {...post, ...values, changedAt: {...post.changedAt, ...changedAt}}
  })
}

export function dropPost(set: Setter, postId: string) {
  set(afPostGoneAt(postId), nextMoment())
  set(afPostingTimelineData(postId), null)
}
