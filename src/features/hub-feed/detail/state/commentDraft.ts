import {resetCell, writeCell, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'

import {mentionMarkup} from '../../mentions/markup'
import {afCommentTimelineFocus} from '../../state/postPage'
import type {TimelineComment} from './types'

type CommentEdit = {
  commentId: string
  text: string
  /** A try to save it has failed. If only the answer was lost, the server has saved it. */
  hasFailed?: boolean
}

/** What is in the comment field of a post, with mentions as markup (`mentions/markup.ts`). */
type CommentDraft = {
  /** A new comment. It is kept while an old one is edited. */
  text: string
  /** The mention that "Balas" has put into the field. */
  reply: string
  edit: CommentEdit | null
}

export const afCommentDraft = memberCellFamily<string, CommentDraft>('commentDraft', {
  text: '',
  reply: '',
  edit: null,
})

export const fieldText = ({text, edit}: CommentDraft) => edit?.text ?? text

export const withFieldText = (draft: CommentDraft, text: string): CommentDraft =>
  draft.edit ? {...draft, edit: {...draft.edit, text}} : {...draft, text}

export const clearCommentDraft = (postId: string) => resetCell(afCommentDraft(postId))

/** Mentions the comment's author in the field, unless the member has typed something there. */
export function beginReply(
  postId: string,
  {member_id: id, member_username: name}: TimelineComment,
) {
  if (id && name) {
    const reply = mentionMarkup({id, name})
    writeCell(afCommentDraft(postId), draft =>
      ['', draft.reply].includes(fieldText(draft).trim())
        ? {...withFieldText(draft, `${reply} `), reply}
        : draft,
    )
  }
  writeCell(afCommentTimelineFocus(postId), true)
}

export function beginEdit(set: Setter, postId: string, edit: CommentEdit) {
  set(afCommentDraft(postId), draft => ({...draft, edit: {...edit, text: `${edit.text} `}}))
  set(afCommentTimelineFocus(postId), true)
}

export const endEdit = (set: Setter, postId: string) =>
  set(afCommentDraft(postId), draft => ({...draft, edit: null}))
