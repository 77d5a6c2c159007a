import {agreed, failureMessage, SHORT_FAILURE} from '@/core/api/envelope'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {readCell, type Setter} from '@/core/state/cells'
import {decAbs, updateObj} from '@/core/state/updaters'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import type {HubWords} from '../../mentions/markup'
import {afPostingTimelineData, changePost} from '../../state/posts'
import {reloadsAfterDeletion} from '../rules'
import {afCommentDraft, beginEdit, endEdit} from './commentDraft'
import {afTimelineCommentList, isPostOpen, loadCommentPage, renewCommentPage} from './commentList'
import {postDeleteTimelineComment, postUpdateTimelineComment} from './timelineCommentApi'
import type {TimelineComment} from './types'

const changeComment = (set: Setter, postId: string, id: string, change: Partial<TimelineComment>) =>
  set(afTimelineCommentList(postId), updateObj(change, {id}))

/** An edit that fails returns to the field, so that its words are not lost. */
export const updateTimelineCommentTask: ExclusiveTask<
  [postId: string, commentId: string, HubWords]
> =
  ({set}) =>
  async (postId, commentId, words) => {
    const answer = await postUpdateTimelineComment(commentId, words)
    if (!agreed(answer)) {
      beginEdit(set, postId, commentId, words.description)
      return showSnackbar(failureMessage(answer, SHORT_FAILURE), SNACKBAR_LONG_MS)
    }

    const description = answer.data?.description || words.description
    changeComment(set, postId, commentId, {description, status_comment: true})
    renewCommentPage(set, postId)
    showSnackbar(answer.message || 'Komentar berhasil diubah', SNACKBAR_LONG_MS)
    return true
  }

export const deleteTimelineCommentTask: ExclusiveTask<[postId: string, commentId: string]> =
  ({set}) =>
  async (postId, commentId) => {
    changeComment(set, postId, commentId, {sending: 'deleting'})
    const answer = await postDeleteTimelineComment(commentId)
    if (!agreed(answer)) {
      changeComment(set, postId, commentId, {sending: undefined})
      return showSnackbar(failureMessage(answer, SHORT_FAILURE), SNACKBAR_LONG_MS)
    }

    const list = readCell(afTimelineCommentList(postId))
    const total = readCell(afPostingTimelineData(postId))?.comment_count ?? 0
    const rest = list.filter(({id}) => id !== commentId)
    set(afTimelineCommentList(postId), rest)
    changePost(set, postId, {comment_count: decAbs(total)})
    if (readCell(afCommentDraft(postId)).edit?.commentId === commentId) endEdit(set, postId)
    showSnackbar(answer.message || 'Berhasil menghapus komentar', SNACKBAR_LONG_MS)

    if (isPostOpen(postId) && reloadsAfterDeletion(list.length, total)) {
      await loadCommentPage(set, postId, 1)
    } else renewCommentPage(set, postId)
    return true
  }

export const DoUpdateTimelineComment = (postId: string) =>
  useExclusiveTask(`updateComment-${postId}`, updateTimelineCommentTask)

export const DoDeleteTimelineComment = (commentId: string) =>
  useExclusiveTask(`deleteComment-${commentId}`, deleteTimelineCommentTask)
