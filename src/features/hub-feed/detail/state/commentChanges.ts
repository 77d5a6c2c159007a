/*
 * Saves an edit, reads a comment again or deletes it, and keeps the list, the post's count and the
 * draft in step. An edit changes the list after the answer, while a deletion marks the comment
 * first and removes it afterwards. An answer can be lost although the server made the change, so
 * both can look the comment up again. Cells are updated even if the member has left; messages and
 * further loads are then skipped.
 */
import {agreed, failureMessage, SHORT_FAILURE, writeFailure} from '@/core/api/envelope'
import {sendOnce} from '@/core/api/sendOnce'
import {isSameText} from '@/core/format/text'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {readCell, type Setter} from '@/core/state/cells'
import {decAbs, updateObj} from '@/core/state/updaters'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import type {HubWords} from '../../mentions/markup'
import {reloadsAfterDeletion} from '../rules'
import {afCommentDraft, beginEdit} from './commentDraft'
import {
  afTimelineCommentList,
  countComment,
  isPostOpen,
  loadCommentPage,
  offerMissing,
  restartCommentLoad,
  totalOf,
} from './commentList'
import {watchPlaceOf} from './commentLookUps'
import {postDeleteTimelineComment, postUpdateTimelineComment} from './timelineCommentApi'
import type {TimelineComment} from './types'

const changeComment = (set: Setter, postId: string, id: string, change: Partial<TimelineComment>) =>
  set(afTimelineCommentList(postId), updateObj(change, {id}))

/** An edit that fails is put back into the comment field, so that its text is not lost. */
export const updateTimelineCommentTask: ExclusiveTask<
  [postId: string, commentId: string, HubWords]
> = cells => async (postId, commentId, words) => {
  const {set, hasMemberLeft} = cells
  const readAgain = watchPlaceOf(postId, commentId)
  const answer = await sendOnce({
    isUnanswered: false,
    send: () => postUpdateTimelineComment(commentId, words),
    // Tells whether the edit was stored after all, by comparing the server's text with the words
    // that were sent.
    async find() {
      const {description = ''} = (await readAgain()) ?? {}
      return {status: isSameText(description, words.description)}
    },
  })
  // The text returns to the field before `hasMemberLeft` is asked, so leaving costs the member
  // only the message.
  if (!agreed(answer)) {
    beginEdit(set, postId, {commentId, text: words.description, hasFailed: true})
    if (hasMemberLeft()) return
    return showSnackbar(failureMessage(answer, SHORT_FAILURE), SNACKBAR_LONG_MS)
  }

  // The server's text is preferred. `||` falls back to the sent words when it is missing or empty.
  const description = answer.data?.description || words.description
  changeComment(set, postId, commentId, {description, status_comment: true})
  if (hasMemberLeft()) return

  restartCommentLoad(cells, postId)
  showSnackbar(answer.message || 'Komentar berhasil diubah', SNACKBAR_LONG_MS)
  return true
}

/** Updates a comment in the list from the server, unless the member changes it meanwhile. */
export const reloadCommentTask: Task<[postId: string, commentId: string]> =
  ({set}) =>
  async (postId, commentId) => {
    const findListed = () =>
      readCell(afTimelineCommentList(postId)).find(({id}) => id === commentId)
    const listed = findListed()
    if (!listed) return
    const stored = await watchPlaceOf(postId, commentId)()
    // With undefined, the footer offers to load page 1 again. With null, which the deletion below
    // takes to mean that the comment is gone, the list stays as it is. Comparing the objects
    // detects a change made during the request, which must not be overwritten.
    if (stored === undefined) offerMissing(set, postId, 1)
    else if (stored && findListed() === listed) changeComment(set, postId, commentId, stored)
  }

export const deleteTimelineCommentTask: ExclusiveTask<[postId: string, commentId: string]> =
  cells => async (postId, commentId) => {
    const {set, hasMemberLeft} = cells
    changeComment(set, postId, commentId, {sending: 'deleting'})
    const readAgain = watchPlaceOf(postId, commentId)
    const answer = await postDeleteTimelineComment(commentId)
    // Even after a failure, the comment may be gone: `readAgain` then gives null.
    if (!agreed(answer) && (await readAgain()) !== null) {
      changeComment(set, postId, commentId, {sending: undefined})
      if (hasMemberLeft()) return
      return showSnackbar(writeFailure(answer, 'Komentar', 'dihapus'), SNACKBAR_LONG_MS)
    }

    // Both counts must be taken before the comment is removed, as `reloadsAfterDeletion` expects.
    // With 7 of 12 loaded it asks for a reload, but with the 6 of 11 left afterwards it would not.
    const {length} = readCell(afTimelineCommentList(postId))
    const total = totalOf(postId)
    set(afTimelineCommentList(postId), list => list.filter(({id}) => id !== commentId))
    countComment(set, postId, decAbs)
    // An edit of the deleted comment has nothing left to change, so it is closed. The text of a
    // new comment stays.
    set(afCommentDraft(postId), draft =>
      draft.edit?.commentId === commentId ? {...draft, edit: null} : draft,
    )
    if (hasMemberLeft()) return

    const message = agreed(answer) && answer.message
    showSnackbar(message || 'Berhasil menghapus komentar', SNACKBAR_LONG_MS)
    // Loading page 1 replaces the whole list, which is worthwhile only while a page shows the
    // post. Otherwise only a load that is already running is started again.
    if (isPostOpen(postId) && reloadsAfterDeletion(length, total)) {
      await loadCommentPage(cells, postId, 1)
    } else restartCommentLoad(cells, postId)
    return true
  }

/**
 * The key names the post, so edits of two comments on it share one key. Deletions are keyed by
 * comment and don't block each other.
 */
export const DoUpdateTimelineComment = (postId: string) =>
  useExclusiveTask(`updateComment/${postId}`, updateTimelineCommentTask)

export const DoDeleteTimelineComment = (commentId: string) =>
  useExclusiveTask(`deleteComment/${commentId}`, deleteTimelineCommentTask)
