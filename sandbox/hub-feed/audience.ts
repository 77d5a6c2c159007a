/*
 * Plans a like and a comment on a new post, 8 and 15 seconds later. Both wait in
 * `state.otherSide`, and the post is looked up again when their time comes.
 */
import {cycle} from '../catalogue/random.ts'
import {hubMembers} from '../hub-people/seed.ts'
import type {State} from '../state.ts'
import {findPost, type Post} from './model.ts'
import {addComment, toggleReaction} from './responses.ts'
import {REMARKS} from './seed/texts.ts'
import {wordsOf} from './words.ts'

const REACTS_AFTER_MS = 8_000
const COMMENTS_AFTER_MS = 15_000

/** Two members whom the sandbox plays respond to a new post: one likes it, the other comments. */
export function letMembersRespond(state: State, post: Post) {
  // The post's number picks the members and the remark. The comment uses `turn + 1`, to fall to
  // the member after the one who likes.
  const turn = Number(post.id)
  const unplayed = hubMembers(state)
    .slice(2)
    .filter(member => member.id !== post.authorId && member.pushToken === undefined)
  // Tested when the action runs, since the post may have been deleted or hidden while it waited.
  const whileThere = (act: () => void) => () => {
    if (unplayed.length > 0 && findPost(state, post.id)?.standing === 'public') act()
  }

  state.otherSide.later(
    whileThere(() => toggleReaction(state, cycle(unplayed, turn), post, '1')),
    REACTS_AFTER_MS,
  )
  state.otherSide.later(
    whileThere(() =>
      addComment(state, cycle(unplayed, turn + 1), post, wordsOf(cycle(REMARKS, turn))),
    ),
    COMMENTS_AFTER_MS,
  )
}
