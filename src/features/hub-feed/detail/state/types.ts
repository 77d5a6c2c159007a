import {each, id, record, text, yesNo, type Shaped} from '@/core/api/shape'

import type {HubWords} from '../../mentions/markup'

export const commentShape = record({
  id,
  /** In mention markup. */
  description: text,
  ...each(text, 'member', 'member_photo', 'member_category', 'member_username'),
  ...each(text, 'member_id', 'member_code', 'comment_created'),
  /** It has been edited. */
  status_comment: yesNo,
})

export type TimelineComment = Shaped<typeof commentShape> & {
  sending?: 'sending' | 'failed' | 'deleting'
  /** Written during this visit, and not yet brought by a page. */
  isLocalCopy?: boolean
}

/** Not stored yet, as far as is known. It keeps its `words`, so that a second try sends the same. */
export type UnsentComment = TimelineComment & {
  words: HubWords
  /** It got no answer, and may have arrived since: the comments that were known before, by their ids. */
  unansweredAfter?: string[]
}
