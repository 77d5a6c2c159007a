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
  /** The page that is loading, or else the one to load next. */
  current: number
  status: 'idle' | 'loading' | 'failed'
}

/** The loaded comments of a post. How many there are in total is the post's `comment_count`. */
export const afTimelineCommentList = memberCellFamily<string, TimelineComment[]>(
  'atomFamilytimelineCommentList',
  [],
)

export const afTimelineCommentPage = memberCellFamily<string, Cursor>('timelineCommentPage', {
  current: 1,
  status: 'idle',
})

/**
 * How many comments the post had when they were last loaded. If the post has more now, somebody has
 * commented.
 */
const afKnownTotal = memberCellFamily<string, number>('knownCommentTotal', 0)

/** How many open pages show this post. The author's profile can open the same post again. */
const afOpenPages = memberCellFamily<string, number>('openPostPages', 0)

export const isPostOpen = (postId: string) => readCell(afOpenPages(postId)) > 0

/** Loads the comments when a post's page opens. Call the returned function when the page closes. */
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

  // This page may have been loaded before. If it has brought nothing new, the missing comments are
  // on the next one.
  const hasStoodStill = readCell(afTimelineCommentList(postId)).length === count
  if (hasCome && hasStoodStill && count < totalOf(postId))
    await loadCommentPage(cells, postId, current + 1)
}

export const totalOf = (postId: string) =>
  readCell(afPostingTimelineData(postId))?.comment_count ?? 0

/** Call it after the member has added or deleted a comment. */
export function countComment(set: Setter, postId: string, step: typeof inc | typeof decAbs) {
  changePost(set, postId, ({comment_count}) => ({comment_count: step(comment_count)}))
  // Without this, the app would think that somebody else has commented.
  set(afKnownTotal(postId), step)
}

export const refreshCommentsTask: Task<[postId: string]> = cells => async postId => {
  cells.reset(afTimelineCommentList(postId))
  const isStillWanted = claimCursor(cells, postId, 1)
  await delay(REFRESH_DELAY_MS)
  if (isStillWanted()) await loadCommentPage(cells, postId, 1)
}

/** Makes the list's footer offer to load what may be missing. A load that is running goes on. */
export const offerMissing = (set: Setter, postId: string, page?: number) =>
  set(afTimelineCommentPage(postId), cursor =>
    cursor.status === 'loading' ? cursor : {current: page ?? cursor.current, status: 'failed'},
  )

/** `catchUpCommentsTask` loads at most this many pages to reach the newest comment. */
const MOST_PAGES_TO_NEWEST = 20

/** Loads the comments that others have added. Returns true if the newest of them has loaded. */
export const catchUpCommentsTask: Task<[postId: string], boolean> = cells => async postId => {
  const lacksNewest = () => readCell(afTimelineCommentList(postId)).length < totalOf(postId)
  if ((await timelineDetailTask(cells)(postId)) === 'failed') offerMissing(cells.set, postId)
  // Nobody has commented since the comments were last loaded.
  if (totalOf(postId) <= readCell(afKnownTotal(postId))) return false

  for (let page = 0; page < MOST_PAGES_TO_NEWEST && lacksNewest(); page += 1) {
    await loadNext(cells, postId)
    if (!isPostOpen(postId) || readCell(afTimelineCommentPage(postId)).status !== 'idle') break
  }
  return !lacksNewest()
}

export const DoGetTimelineCommentList = () => useTask(timelineCommentList)
export const DoRefreshComments = () => useTask(refreshCommentsTask)

/** Adds a page of comments to the list. Page 1 replaces what the list contained. */
export async function loadCommentPage(cells: TaskStore, postId: string, page: number) {
  const {set} = cells
  const isStillWanted = claimCursor(cells, postId, page)
  const answer = await fetchTimelineComments({page, feedid: postId})
  // A refused page 1 may mean that there are no comments. The post's newest `comment_count` tells.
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
  // A page that is not full is loaded again next time, since new comments appear on it.
  const hasRoom = rows.length < COMMENT_PAGE_SIZE
  const isEnd = rows.length === 0
  const current = isEnd ? Math.max(page - 1, 1) : hasRoom ? page : page + 1
  set(afTimelineCommentPage(postId), {current, status: 'idle'})

  // Sets an outdated `comment_count` to the length of the list.
  changePost(set, postId, ({comment_count: total}) =>
    isEnd || total < list.length ? {comment_count: list.length} : {},
  )
  // Without this, the button for more comments could be missing.
  if (!hasRoom && totalOf(postId) === list.length) await timelineDetailTask(cells)(postId)
  set(afKnownTotal(postId), totalOf(postId))
  return true
}

/** Call it after an edit or a deletion: a page that is still loading may lack the change. */
export function restartCommentLoad(cells: TaskStore, postId: string) {
  const {current, status} = readCell(afTimelineCommentPage(postId))
  if (status === 'loading') void loadCommentPage(cells, postId, current)
}

/**
 * Marks a page as loading. The returned function tells whether the page's answer is still wanted.
 */
function claimCursor({set, hasMemberLeft}: TaskStore, postId: string, page: number) {
  const aCursor = afTimelineCommentPage(postId)
  const claim: Cursor = {current: page, status: 'loading'}
  set(aCursor, claim)

  return () => {
    if (hasMemberLeft()) {
      // The page counts as failed, so that `CommentListFooter` loads it again once the member has
      // signed in.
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
