import {each, id, record, text, yesNo, type Shaped} from '@/core/api/shape'

import type {HubWords} from '../../mentions/markup'

export const commentShape = record({
  id,
  /** With mentions as markup (`mentions/markup.ts`). */
  description: text,
  ...each(text, 'member', 'member_photo', 'member_category', 'member_username'),
  ...each(text, 'member_id', 'member_code', 'comment_created'),
  /** It has been edited. */
  status_comment: yesNo,
})

export type TimelineComment = Shaped<typeof commentShape> & {
  sending?: 'sending' | 'failed' | 'deleting'
  /** The member has just written it, and no loaded page has brought it yet. */
  isLocalCopy?: boolean
}

/**
 * Not stored yet, as far as is known. It keeps its `words`, so that another try sends the same
 * text.
 */
export type UnsentComment = TimelineComment & {
  words: HubWords
  /**
   * Set after a try without an answer, which may have stored the comment: the ids of the comments
   * before it (`fetchNewestCommentIds`).
   */
  unansweredAfter?: string[]
}
