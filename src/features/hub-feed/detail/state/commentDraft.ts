import {writeCell, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'

import {afCommentTimelineFocus} from '../../state/postPage'
import {mentionMarkup} from '../../mentions/markup'
import type {TimelineComment} from './types'

/** What stands in the comment field of a post, in mention markup. */
export const afCommentTimelineText = memberCellFamily<string, string>('aCommentTimelineText', '')

/** The comment of a post that its field is editing; "" while it holds a new one. */
export const afEditCommentTimelineId = memberCellFamily<string, string>(
  'aEditCommentTimelineId',
  '',
)

export function clearCommentDraft(set: Setter, postId: string) {
  set(afCommentTimelineText(postId), '')
  set(afEditCommentTimelineId(postId), '')
}

/** Words that are typed already stay as they are. */
export function beginReply(
  postId: string,
  {member_id: id, member_username: name}: TimelineComment,
) {
  if (id && name) {
    writeCell(afCommentTimelineText(postId), typed => typed || `${mentionMarkup({id, name})} `)
  }
  writeCell(afCommentTimelineFocus(postId), true)
}

export function beginEdit(set: Setter, postId: string, commentId: string, markup: string) {
  set(afCommentTimelineText(postId), `${markup} `)
  set(afEditCommentTimelineId(postId), commentId)
  set(afCommentTimelineFocus(postId), true)
}
