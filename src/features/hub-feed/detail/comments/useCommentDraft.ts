/*
 * Ties the comment field to the post's draft cell and to the tasks that post or update a comment.
 * The field shows the edit if there is one, or else the new comment, and submitting follows the
 * same choice. The text leaves the field before the request starts, and no second submit is
 * accepted while either task runs.
 */
import {Keyboard} from 'react-native'

import {readCell, writeCell} from '@/core/state/cells'
import {useCell, useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'
import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'

import {wordsOf} from '../../mentions/markup'
import {isSendable} from '../rules'
import {DoUpdateTimelineComment, reloadCommentTask} from '../state/commentChanges'
import {
  afCommentDraft,
  clearCommentDraft,
  endEdit,
  fieldText,
  withFieldText,
} from '../state/commentDraft'
import {afUnsentComments, DoPostTimelineComment} from '../state/commentSending'

/**
 * The text in a post's comment field, for a new comment or an edit, and the function that sends it.
 */
export function useCommentDraft(postId: string, onSent: () => void) {
  const [draft, setDraft] = useCell(afCommentDraft(postId))
  const text = fieldText(draft)
  const setText = (typed: string) => setDraft(current => withFieldText(current, typed))
  const posting = DoPostTimelineComment()
  const update = DoUpdateTimelineComment(postId)
  const isFree = !posting.loading && !update.loading
  const hasUnsent = useCellValue(afUnsentComments(postId)).length > 0
  // `draft.text` is tested besides `draft.edit`, because an edit hides a new comment that was
  // begun earlier but keeps it.
  useUnloadWarning(draft.text.trim() !== '' || draft.edit !== null || update.loading || hasUnsent)

  function submitComment() {
    // The keyboard can submit before the last letter is drawn, so `draft` may be outdated.
    const typed = readCell(afCommentDraft(postId))
    if (!isFree || !isSendable(fieldText(typed))) return
    const words = wordsOf(fieldText(typed))
    Keyboard.dismiss()

    // Ends only the edit, so a new comment begun earlier comes back into the field.
    if (typed.edit) {
      endEdit(writeCell, postId)
      return void update.execute(postId, typed.edit.commentId, words)
    }
    clearCommentDraft(postId)
    onSent()
    void posting.execute(postId, words)
  }

  function cancelEdit() {
    endEdit(writeCell, postId)
    // `draft` is the rendered value, so it still holds the edit that was ended just above. After a
    // failed save the server may have the new text, so the comment is read again.
    if (draft.edit?.hasFailed) void runTask(reloadCommentTask, postId, draft.edit.commentId)
  }

  return {
    text,
    setText,
    isEditing: draft.edit !== null,
    isSaving: update.loading,
    isSendable: isFree && isSendable(text),
    submitComment,
    cancelEdit,
  }
}
