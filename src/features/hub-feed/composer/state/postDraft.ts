import {defaultOf, readCell, resetCell, watchCell, watchMember, writeCell} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'

import {afPostingTimelineData} from '../../state/posts'
import {draftOf, EMPTY_DRAFT, hasWorkToLose, type PostDraft} from './rules'

/**
 * What a member has put into a composer. The key "" holds a new post, any other key the changes to
 * the post with that id. A draft is kept until it is sent or the member drops it.
 */
export const afPostDraft = memberCellFamily<string, PostDraft>('postDraft', EMPTY_DRAFT)

export const changeDraft = (postId: string, change: Partial<PostDraft>) =>
  writeCell(afPostDraft(postId), draft => ({...draft, ...change}))

/**
 * Call it when a composer opens, and the returned function when it closes. While the composer is
 * open, an empty draft is filled with the post that the member edits.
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
    if (!hasWorkToLose(readCell(aDraft))) resetCell(aDraft)
  }
}
