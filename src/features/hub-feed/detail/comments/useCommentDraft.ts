import {useEffect, useState} from 'react'
import {Keyboard} from 'react-native'

import {useDebounce} from '@/core/hooks/useDebounce'
import {readCell, writeCell} from '@/core/state/cells'
import {useCell, useCellValue} from '@/core/state/useCell'

import {wordsOf} from '../../mentions/markup'
import {DoUpdateTimelineComment} from '../state/commentChanges'
import {
  afCommentTimelineText,
  afEditCommentTimelineId,
  clearCommentDraft,
} from '../state/commentDraft'
import {DoPostTimelineComment} from '../state/commentSending'

const TYPING_PAUSE_MS = 250

/** What is typed under a post, whether it may be sent, and the sending. */
export function useCommentDraft(postId: string, onSent: () => void) {
  const [text, setText] = useCell(afCommentTimelineText(postId))
  const editedId = useCellValue(afEditCommentTimelineId(postId))
  const posting = DoPostTimelineComment()
  const update = DoUpdateTimelineComment(postId)

  const [textAtPause, setTextAtPause] = useState('')
  const pause = useDebounce()
  useEffect(() => pause.schedule(() => setTextAtPause(text), TYPING_PAUSE_MS), [pause, text])

  function submitComment() {
    if (update.loading) return
    // Read anew: the keyboard can submit before its last letter, or the last submit, is drawn.
    const words = wordsOf(readCell(afCommentTimelineText(postId)))
    setText('')
    Keyboard.dismiss()
    if (!words.description) return

    clearCommentDraft(writeCell, postId)
    if (editedId) return void update.execute(postId, editedId, words)
    onSent()
    void posting.execute(postId, words)
  }

  // The server takes no emoji, so the button does not send a text that would lose some.
  const {description} = wordsOf(text)
  const isSendable =
    description !== '' && description === text.trim() && !posting.loading && !update.loading

  return {
    text,
    setText,
    isEditing: editedId !== '',
    isSaving: update.loading,
    isSendable,
    isTyping: text !== textAtPause,
    submitComment,
    cancelEdit: () => clearCommentDraft(writeCell, postId),
  }
}
