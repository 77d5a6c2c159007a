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

/** What a comment has to be newer than, to be the one that was sent. */
export type FirstTry = {
  sentAt: number
  /** The ids of the comments that were loaded by then. */
  before: string[]
}

/** Not stored yet, as far as is known. It keeps its `words`, so that a second try sends the same. */
export type UnsentComment = TimelineComment & {
  words: HubWords
  /** The first try whose answer was lost. */
  lostTry?: FirstTry
}
