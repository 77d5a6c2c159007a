import {agreed, asList, isVerdict} from '@/core/api/envelope'
import {readCell, resetCell, writeCell, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {decAbs, inc} from '@/core/state/updaters'
import {runTask, type Task, type TaskStore} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'
import {delay} from '@/core/timing'

import {afPostingTimelineData, changePost} from '../../state/posts'
import {getListsTimelineDetail} from '../../state/timelineApi'
import {timelineDetailTask} from '../../state/timelineState'
import {clearCommentDraft} from './commentDraft'
import {COMMENT_PAGE_SIZE, fetchTimelineComments} from './timelineCommentApi'
import type {TimelineComment} from './types'

const REFRESH_DELAY_MS = 500

type Cursor = {
  /** The next page to ask for. */
  current: number
  status: 'idle' | 'loading' | 'failed'
}

/** The loaded comments of a post, each once. Their total is the post's `comment_count`. */
export const afTimelineCommentList = memberCellFamily<string, TimelineComment[]>(
  'atomFamilytimelineCommentList',
  [],
)

export const afTimelineCommentPage = memberCellFamily<string, Cursor>('timelineCommentPage', {
  current: 1,
  status: 'idle',
})

/** The post's total when comments were last loaded. What has come since is news. */
const afKnownTotal = memberCellFamily<string, number>('knownCommentTotal', 0)

/** One post can lie in the stack twice: post, its author, the same post. */
const afOpenPages = memberCellFamily<string, number>('openPostPages', 0)

export const isPostOpen = (postId: string) => readCell(afOpenPages(postId)) > 0

/**
 * Loads the first page, or what is new when comments are there from a page below. Gives the way to
 * leave: the last to do so drops the list and the draft.
 */
export function visitComments(postId: string) {
  const hasComments = readCell(afTimelineCommentList(postId)).length > 0
  if (hasComments) void runTask(catchUpCommentsTask, postId)
  else void runTask(timelineCommentList, postId)
  writeCell(afOpenPages(postId), inc)

  return () => {
    writeCell(afOpenPages(postId), decAbs)
    if (isPostOpen(postId)) return
    resetCell(afTimelineCommentList(postId))
    resetCell(afTimelineCommentPage(postId))
    resetCell(afKnownTotal(postId))
    clearCommentDraft(postId)
  }
}

export const timelineCommentList: Task<[postId: string]> = cells => async postId => {
  if (readCell(afTimelineCommentPage(postId)).status !== 'loading') await loadNext(cells, postId)
}

async function loadNext(cells: TaskStore, postId: string) {
  const {current} = readCell(afTimelineCommentPage(postId))
  const count = readCell(afTimelineCommentList(postId)).length
  const hasCome = await loadCommentPage(cells, postId, current)

  // When the last page had room but nothing new on it, the one after it is due.
  const hasStoodStill = readCell(afTimelineCommentList(postId)).length === count
  if (hasCome && hasStoodStill && count < totalOf(postId))
    await loadCommentPage(cells, postId, current + 1)
}

export const totalOf = (postId: string) =>
  readCell(afPostingTimelineData(postId))?.comment_count ?? 0

/** The member has added a comment or deleted one, which is no news. */
export function countComment(set: Setter, postId: string, step: typeof inc | typeof decAbs) {
  changePost(set, postId, ({comment_count}) => ({comment_count: step(comment_count)}))
  set(afKnownTotal(postId), step)
}

export const refreshCommentsTask: Task<[postId: string]> = cells => async postId => {
  cells.reset(afTimelineCommentList(postId))
  const isStillWanted = claimCursor(cells, postId, 1)
  await delay(REFRESH_DELAY_MS)
  if (isStillWanted()) await loadCommentPage(cells, postId, 1)
}

/** So many pages lead to the newest comment at most. The others wait for the member. */
const MOST_PAGES_TO_NEWEST = 20

/**
 * After a notification: loads the post again, and if somebody has commented, the comments up to the
 * newest. Ends with whether that is there now.
 */
export const catchUpCommentsTask: Task<[postId: string], boolean> = cells => async postId => {
  const lacksNewest = () => readCell(afTimelineCommentList(postId)).length < totalOf(postId)
  await timelineDetailTask(cells)(postId)
  // Not the total of a moment ago: the page of a notice has loaded the post already.
  if (totalOf(postId) <= readCell(afKnownTotal(postId))) return false

  for (let page = 0; page < MOST_PAGES_TO_NEWEST && lacksNewest(); page += 1) {
    await loadNext(cells, postId)
    if (!isPostOpen(postId) || readCell(afTimelineCommentPage(postId)).status !== 'idle') break
  }
  return !lacksNewest()
}

export const DoGetTimelineCommentList = () => useTask(timelineCommentList)
export const DoRefreshComments = () => useTask(refreshCommentsTask)

/**
 * The first page takes the place of the pages before it; a later one is added to them. Ends with true
 * when the page has come.
 */
export async function loadCommentPage(cells: TaskStore, postId: string, page: number) {
  const {set} = cells
  const isStillWanted = claimCursor(cells, postId, page)
  const answer = await fetchTimelineComments({page, feedid: postId})
  // A no without a list says that there are no more. But a post that had comments has to say so too.
  const isDoubtful = page === 1 && totalOf(postId) > 0 && !agreed(answer) && isVerdict(answer)
  const post = isDoubtful ? await getListsTimelineDetail({timelineid: postId}) : undefined
  if (!isStillWanted()) return false

  const found = isDoubtful && post?.data?.comment_count !== 0 ? answer : asList(answer)
  const rows = agreed(found) && found.data
  if (!rows) {
    set(afTimelineCommentPage(postId), {current: page, status: 'failed'})
    return false
  }

  const list = withPage(readCell(afTimelineCommentList(postId)), rows, page)
  set(afTimelineCommentList(postId), list)
  // Later comments come on the last page that had room left, which is asked for again.
  const hasRoom = rows.length < COMMENT_PAGE_SIZE
  const isEnd = rows.length === 0
  const current = isEnd ? Math.max(page - 1, 1) : hasRoom ? page : page + 1
  set(afTimelineCommentPage(postId), {current, status: 'idle'})

  // The total may be as old as the feed. It is never below what has come, nor above it at the end.
  changePost(set, postId, ({comment_count: total}) =>
    isEnd || total < list.length ? {comment_count: list.length} : {},
  )
  // Behind a full page there may be more than an old total tells.
  if (!hasRoom && totalOf(postId) === list.length) await timelineDetailTask(cells)(postId)
  set(afKnownTotal(postId), totalOf(postId))
  return true
}

/** After an edit or a deletion, a page that was asked for before it is asked for again. */
export function restartCommentLoad(cells: TaskStore, postId: string) {
  const {current, status} = readCell(afTimelineCommentPage(postId))
  if (status === 'loading') void loadCommentPage(cells, postId, current)
}

/**
 * A refresh, a change or leaving writes the cursor anew, and so drops the page on its way. A member
 * whose session was refused meanwhile comes back to a page that can be asked for again.
 */
function claimCursor({set, hasMemberLeft}: TaskStore, postId: string, page: number) {
  const aCursor = afTimelineCommentPage(postId)
  const claim: Cursor = {current: page, status: 'loading'}
  set(aCursor, claim)

  return () => {
    if (hasMemberLeft()) {
      set(aCursor, cursor => (cursor === claim ? {...claim, status: 'failed'} : cursor))
    }
    return readCell(aCursor) === claim
  }
}

function withPage(held: TimelineComment[], rows: TimelineComment[], page: number) {
  const others = held.filter(comment => !rows.some(row => row.id === comment.id))
  const earlier = page === 1 ? [] : others.filter(comment => !comment.isLocalCopy)
  return [...earlier, ...rows, ...others.filter(comment => comment.isLocalCopy)]
}
