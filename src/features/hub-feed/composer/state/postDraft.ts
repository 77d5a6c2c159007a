import {defaultOf, readCell, resetCell, watchCell, watchMember, writeCell} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'

import {afPostingTimelineData} from '../../state/posts'
import {draftOf, EMPTY_DRAFT, hasWorkToLose, type PostDraft} from './rules'

/**
 * What stands in a composer, as one value for each post: under "" a new post, else the changes to
 * the post with that id. It waits for the next opening until it is sent or the member drops it.
 */
export const afPostDraft = memberCellFamily<string, PostDraft>('postDraft', EMPTY_DRAFT)

export const changeDraft = (postId: string, change: Partial<PostDraft>) =>
  writeCell(afPostDraft(postId), draft => ({...draft, ...change}))

/**
 * For as long as a composer is open: an edit begins with the stored post, also after it was saved.
 * One that has changed nothing leaves nothing behind.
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
