/*
 * The two dialogs a long press can open: one edits or deletes a comment, the other resends or
 * drops one that could not be sent. The handlers start their tasks without awaiting them, so no
 * dialog stays open for the server's answer. What follows shows in the list and in the comment
 * field, through the cells they share.
 */
import {useState} from 'react'

import {writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

import {OptionsSheet} from '../../actions/OptionsSheet'
import {SENDING_TEXTS} from '../rules'
import {DoDeleteTimelineComment} from '../state/commentChanges'
import {beginEdit} from '../state/commentDraft'
import {catchUpCommentsTask} from '../state/commentList'
import {DoResendComment, dropUnsentComment} from '../state/commentSending'
import type {TimelineComment} from '../state/types'

type Props = {comment: TimelineComment; feedId: string; onClose: () => void}

/** The author of a comment may edit and delete it, the author of the post only delete it. */
export function CommentOptionsSheet({
  comment,
  feedId,
  canEdit,
  onClose,
}: Props & {canEdit: boolean}) {
  const deletion = DoDeleteTimelineComment(comment.id)
  // Switches between the options and the question, so that one of them is visible at a time.
  // Dismissing the question leads back to the options, while "Batalkan" closes both.
  const [isAsking, setIsAsking] = useState(false)

  function edit() {
    onClose()
    beginEdit(writeCell, feedId, {commentId: comment.id, text: comment.description})
  }

  // The task marks the comment as 'deleting' before its request, so the line under the bubble
  // shows the progress once this dialog is gone.
  function remove() {
    onClose()
    void deletion.execute(feedId, comment.id)
  }

  return (
    <>
      <OptionsSheet
        visible={!isAsking}
        label="Opsi komentar"
        onClose={onClose}
        options={[
          {label: 'Hapus Komentar', icon: 'iconTrashGrey', onPress: () => setIsAsking(true)},
          ...(canEdit
            ? [{label: 'Ubah Komentar', icon: 'iconEditNoLine' as const, onPress: edit}]
            : []),
        ]}
      />
      <ModalConfirmation
        isReverse
        visible={isAsking}
        image={images.iconWarn}
        headerText="Kamu yakin ingin menghapus komentar ini?"
        negativeText="Ya, hapus"
        negativePress={remove}
        positiveText="Batalkan"
        positivePress={onClose}
        onRequestClose={() => setIsAsking(false)}
      />
    </>
  )
}

/**
 * Here the positive button is the one that discards the comment. Dismissing the dialog leaves the
 * comment failed, to be resent or dropped later.
 */
export function FailedCommentDialog({comment, feedId, onClose}: Props) {
  const resend = DoResendComment(comment.id)

  function sendAgain() {
    onClose()
    void resend.execute(feedId, comment.id)
  }

  function drop() {
    dropUnsentComment(writeCell, feedId, comment.id)
    // If only the answer was lost, others can read the comment, so its author must see it too.
    void runTask(catchUpCommentsTask, feedId)
  }

  return (
    <ModalConfirmation
      visible
      headerText={SENDING_TEXTS.failed}
      negativeText="Kirim Ulang"
      negativePress={sendAgain}
      positiveText="Batal Kirim"
      positivePress={drop}
      onRequestClose={onClose}
    />
  )
}
