import {defaultOf, readCell, resetCell, watchCell, watchMember, writeCell} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {runTask} from '@/core/tasks/runTask'

import {restartOwnFeeds} from '../../state/feeds'
import {afPostingTimelineData} from '../../state/posts'
import {timelineDetailTask} from '../../state/timelineState'
import {draftOf, EMPTY_DRAFT, hasWorkToLose, type PostDraft} from './rules'

/**
 * The drafts of the composer: under "" for a new post, otherwise under the id of the edited post.
 */
export const afPostDraft = memberCellFamily<string, PostDraft>('postDraft', EMPTY_DRAFT)

export const changeDraft = (postId: string, change: Partial<PostDraft>) =>
  writeCell(afPostDraft(postId), draft => ({...draft, ...change}))

/**
 * Fills an empty draft with the post to be edited. When the composer closes, call the returned
 * function. It drops an unchanged draft. After a lost answer, it loads what the server has saved.
 */
export function holdDraft(postId: string) {
  const aDraft = afPostDraft(postId)
  const hasMemberLeft = watchMember()

  function begin() {
    const stored = postId ? readCell(afPostingTimelineData(postId)) : null
    const isEmpty = readCell(aDraft) === defaultOf(aDraft)
    if (stored && isEmpty && !hasMemberLeft()) writeCell(aDraft, draftOf(stored))
  }

  begin()
  const stop = watchCell(aDraft, begin)
  return () => {
    stop()
    if (readCell(aDraft).unanswered) reloadSent(postId)
    if (!hasWorkToLose(readCell(aDraft))) resetCell(aDraft)
  }
}

function reloadSent(postId: string) {
  if (postId) void runTask(timelineDetailTask, postId)
  else restartOwnFeeds()
}
