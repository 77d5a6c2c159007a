import {each, id, record, text, yesNo, type Shaped} from '@/core/api/shape'

import type {HubWords} from '../../mentions/markup'

export const commentShape = record({
  id,
  /** The text of the comment, in which mentions are markup (`mentions/markup.ts`). */
  description: text,
  ...each(text, 'member', 'member_photo', 'member_category', 'member_username'),
  ...each(text, 'member_id', 'member_code', 'comment_created'),
  /** Whether the comment was edited. */
  status_comment: yesNo,
})

export type TimelineComment = Shaped<typeof commentShape> & {
  sending?: 'sending' | 'failed' | 'deleting'
  /** True for the member's own new comment until a loaded page contains it. */
  isLocalCopy?: boolean
}

/** A comment that is being sent or has failed. */
export type UnsentComment = TimelineComment & {
  words: HubWords
  /**
   * Set if the answer was lost: the ids of the comments that were there before. The next try first
   * checks whether a newer one is this comment.
   */
  unansweredAfter?: string[]
}
