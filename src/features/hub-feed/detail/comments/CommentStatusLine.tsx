/*
 * Picks the one line shown under a comment: a failed sending comes first, then another sending
 * state, then an open edit, then the age. The hooks run before the early returns, since React
 * needs them in the same order on each render.
 */
import {useNow} from '@/core/hooks/useNow'
import {useCellValue} from '@/core/state/useCell'
import {Text} from '@/ui/Text'
import {Spinner} from '@/ui/feedback/Spinner'

import {postAge} from '../../post/rules'
import {SENDING_TEXTS} from '../rules'
import {afCommentDraft} from '../state/commentDraft'
import {DoResendComment} from '../state/commentSending'
import type {TimelineComment} from '../state/types'

/** Says that the comment is being sent or edited, or could not be sent. Otherwise shows its age. */
export function CommentStatusLine({comment, feedId}: {comment: TimelineComment; feedId: string}) {
  const {id, sending, comment_created: created} = comment
  const isEdited = useCellValue(afCommentDraft(feedId)).edit?.commentId === id
  const age = useNow(() => postAge(created))

  // 'failed' is also truthy, so it must be tested before the next line, which shows no spinner.
  if (sending === 'failed') return <FailedLine localId={id} />
  if (sending) return <Text type="fs12fw600DarkGrey">{SENDING_TEXTS[sending]}</Text>
  if (isEdited) return <Text type="fs12fw600DarkGrey">Mengubah Komentar...</Text>
  return <Text type="fs14fw400DarkGrey">{age}</Text>
}

/**
 * `FailedCommentDialog` closes as it starts to resend, so the progress is shown here, under the
 * same comment id.
 */
function FailedLine({localId}: {localId: string}) {
  const resend = DoResendComment(localId)

  return (
    <>
      <Text type="fs12fw600DarkGrey">{SENDING_TEXTS.failed}</Text>
      {resend.loading && <Spinner inline aria-label="Mengirim ulang" />}
    </>
  )
}
