/*
 * Runs the comment tasks against a sandbox server and checks what the cells and the server hold
 * afterwards. Most tests open a post with `visit`, plan a fault with `sandbox.fail`, run a task
 * and compare the loaded comments, the total, the unsent ones or the snackbar. A fault with `cut`
 * loses the answer; with `afterWork` the server has done the work before that. Faults apply from
 * the moment they are planned, so their place between the other steps matters.
 */
import {waitFor} from '@testing-library/react-native'

import {
  RAZUR_COMMENT,
  TIMELINE_COMMENT_ADD,
  TIMELINE_COMMENT_DELETE,
  TIMELINE_COMMENT_UPDATE,
  TIMELINE_LISTS,
} from '@/core/api/endpoints'
import {refuseSession} from '@/core/member/session'
import {aSnackbar} from '@/core/snackbar'
import {readCell, resetMemberCells, writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {delay} from '@/core/timing'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts, type DemoRole} from '../../../../../sandbox/account/demoAccounts.ts'
import {memberWithId} from '../../../../../sandbox/account/state.ts'
import {publicPost} from '../../../../../sandbox/hub-feed/model.ts'
import {addComment} from '../../../../../sandbox/hub-feed/responses.ts'
import {demoPosts} from '../../../../../sandbox/hub-feed/seed/demoPosts.ts'
import {wordsOf} from '../../mentions/markup'
import {afPostingTimelineData, changePost} from '../../state/posts'
import {timelineDetailTask} from '../../state/timelineState'
import {deleteTimelineCommentTask, updateTimelineCommentTask} from './commentChanges'
import {
  afTimelineCommentList,
  afTimelineCommentPage,
  catchUpCommentsTask,
  isPostOpen,
  refreshCommentsTask,
  timelineCommentList,
  visitComments,
} from './commentList'
import {afUnsentComments, deliverCommentTask, postTimelineCommentTask} from './commentSending'

/**
 * The tests write to its state directly when something has to happen behind the app's back.
 */
const sandbox = setUpSandbox()
/**
 * Starts with 12 comments, so its first page holds 7 and its second 5. Many expected counts below
 * rest on this.
 */
const discussed = demoPosts.buyersDiscussed
/**
 * Starts without comments, so its list is whole from the beginning and `fetchNewestCommentIds`
 * needs no request.
 */
const quiet = demoPosts.withoutResponse

const listOf = (postId: string) => readCell(afTimelineCommentList(postId))
const unsentOf = (postId: string) => readCell(afUnsentComments(postId))
/** Comments that are written on another phone. */
function commentsArrive(postId: string, count: number, role: DemoRole = 'seller') {
  // Goes straight into the server's state: the app's list and total know nothing of it until they
  // are loaded again.
  const {state} = sandbox
  const author = memberWithId(state, demoAccounts[role].id)
  for (let written = 0; written < count; written += 1) {
    addComment(state, author, publicPost(state, postId), {text: 'halo', plainText: 'halo'})
  }
}

/**
 * Counts on the server, not in the app's list, and so reveals a comment that was stored twice.
 */
const halosOf = (postId: string) =>
  publicPost(sandbox.state, postId).comments.filter(({text}) => text === 'halo').length

/**
 * An empty list gives an id that no comment has, so `deliverCommentTask` finds nothing to send and
 * returns.
 */
const firstId = (comments: {id: string}[]) => comments[0]?.id ?? ''
/**
 * The loaded comments first, then the total that the app holds for the post. `[7, 12]` means that
 * five are still to be loaded.
 */
const countsOf = (postId: string) => [
  listOf(postId).length,
  readCell(afPostingTimelineData(postId))?.comment_count,
]
const comment = (postId: string, text: string) =>
  runTask(postTimelineCommentTask, postId, wordsOf(text))
const pageArrives = (postId: string) =>
  waitFor(() => expect(readCell(afTimelineCommentPage(postId)).status).toBe('idle'))

/**
 * The post is loaded first, so that its total is known when the first page arrives. The returned
 * function ends the visit.
 */
async function visit(postId: string) {
  await runTask(timelineDetailTask, postId)
  const leave = visitComments(postId)
  await pageArrives(postId)
  return leave
}

beforeEach(() => void signInAs('buyer'))

// The request for A is cut before the server has stored anything. B goes through and is deleted
// again, so that A's later success is the one comment left.
test('a failed comment outlives the next one, and stays with its post', async () => {
  await visit(quiet)
  sandbox.fail({path: TIMELINE_COMMENT_ADD, cut: true, times: 1})
  await comment(quiet, 'A')
  await comment(quiet, 'B')
  await runTask(deleteTimelineCommentTask, quiet, firstId(listOf(quiet)))

  expect(unsentOf(quiet)).toMatchObject([{description: 'A', sending: 'failed'}])
  expect(unsentOf(discussed)).toEqual([])

  await runTask(deliverCommentTask, quiet, firstId(unsentOf(quiet)))
  // The requests are A, B and A again. The third must repeat the first word for word.
  const [first, , again] = sandbox.requestsTo(TIMELINE_COMMENT_ADD)
  expect(again?.body).toEqual(first?.body)
  expect([unsentOf(quiet), countsOf(quiet)]).toEqual([[], [1, 1]])
})

// The server stores the comment in both cases, so a second `halo` would mean that it was sent
// again.
test.each([
  ['at once', discussed, 0],
  ['with the next try, when nothing could be read before', quiet, 1],
])('a stored comment whose answer was lost is found %s', async (_, postId, failedLooks) => {
  await visit(postId)
  sandbox.fail({path: TIMELINE_COMMENT_ADD, cut: true, afterWork: true, times: 1})
  // With the quiet post, no page is read before sending, so this single fault hits the look after
  // the loss. `readAround` gives up when one of its pages has no answer.
  sandbox.fail({path: RAZUR_COMMENT, cut: true, times: failedLooks})
  await comment(postId, 'halo')
  expect(unsentOf(postId)).toHaveLength(failedLooks)

  // In the first case nothing is left to deliver, and the call returns without a request.
  await runTask(deliverCommentTask, postId, firstId(unsentOf(postId)))
  expect([unsentOf(postId), halosOf(postId)]).toEqual([[], 1])
})

// With 15 comments before it, the new one is the 16th and stands on page 3. A reported count of 0
// must give way to the held total: 15 leads to page 3 and its neighbours, whereas 0 would lead to
// pages 1 and 2.
test('a lost comment is found on the last page, though its post tells of no comments', async () => {
  commentsArrive(discussed, 3)
  await visit(discussed)
  const body = {status: true, data: {id: discussed, comment_count: 0}}
  sandbox.fail({path: TIMELINE_LISTS, body})
  sandbox.fail({path: TIMELINE_COMMENT_ADD, cut: true, afterWork: true, times: 1})
  await comment(discussed, 'hai')
  expect(unsentOf(discussed)).toEqual([])
})

// In the first case the older comment is in the loaded list. In the second it is the 13th, on page
// 2, and is found by reading the pages before sending. In the third, the three faults use up
// exactly those reads of pages 1 to 3, so no ids are known.
test.each<[string, string, Partial<Parameters<typeof sandbox.fail>[0]>]>([
  ['stood there before', quiet, {times: 0}],
  ['stood on a page that was not loaded', discussed, {times: 0}],
  ['may have stood there, as nobody could look', discussed, {cut: true, times: 3}],
])('a lost comment is not taken for an equal one that %s', async (_, postId, fault) => {
  // Same author and same text as the comment sent below, so the ids alone can tell the two apart.
  commentsArrive(postId, 1, 'buyer')
  await visit(postId)
  sandbox.fail({path: RAZUR_COMMENT, ...fault})
  sandbox.fail({path: TIMELINE_COMMENT_ADD, cut: true, times: 1})
  await comment(postId, 'halo')
  expect(unsentOf(postId)).toMatchObject([{description: 'halo', sending: 'failed'}])
  expect(readCell(aSnackbar)?.text).toMatch(/^Komentarmu mungkin sudah tersimpan/)

  await runTask(deliverCommentTask, postId, firstId(unsentOf(postId)))
  // The older comment and the one that the second try sent.
  expect(halosOf(postId)).toBe(2)
})

// While look-ups are answered with 429, a further try must neither send nor give up the comment.
// Once the server answers again, the comment is found.
test('a server that is too busy to look does not make a stored comment go out again', async () => {
  await visit(quiet)
  sandbox.fail({path: TIMELINE_COMMENT_ADD, cut: true, afterWork: true, times: 1})
  const busy = sandbox.fail({path: RAZUR_COMMENT, status: 429})
  await comment(quiet, 'halo')
  const sendAgain = () => runTask(deliverCommentTask, quiet, firstId(unsentOf(quiet)))
  await sendAgain()
  busy.release()
  await sendAgain()
  expect([unsentOf(quiet), halosOf(quiet)]).toEqual([[], 1])
})

// The buyer's older `halo` is the 9th of 22. Before sending, pages 3 and 4 are read, which don't
// contain it. After the deletion 21 remain, the last page is 3, and the look also reads page 2,
// where the older comment now comes first. Its id is unknown, but it stands before known ones, and
// `claimOwnComment` considers just what follows the last known id.
test('a lost comment is not taken for an older one that a deletion has moved onto the pages', async () => {
  commentsArrive(quiet, 8)
  commentsArrive(quiet, 1, 'buyer')
  commentsArrive(quiet, 13)
  await visit(quiet)
  const sending = sandbox.fail({path: TIMELINE_COMMENT_ADD, hold: true, cut: true})
  const commenting = comment(quiet, 'halo')
  // The deletion has to wait for this request, since the ids are read before it goes out.
  await waitFor(() => expect(sandbox.requestsTo(TIMELINE_COMMENT_ADD)).toHaveLength(1))
  publicPost(sandbox.state, quiet).comments.shift()
  sending.release()
  await commenting
  expect(unsentOf(quiet)).toMatchObject([{sending: 'failed'}])
})

// If both were stored, one look-up must not claim the record that belongs to the other. If neither
// was, both have to go out again. The server ends up with two either way.
test.each([
  ['were stored', true],
  ['were not', false],
])('two equal comments that are lost together are two, whether they %s', async (_, afterWork) => {
  await visit(discussed)
  sandbox.fail({path: TIMELINE_COMMENT_ADD, cut: true, afterWork, times: 2})
  await Promise.all([comment(discussed, 'halo'), comment(discussed, 'halo')])
  for (const {id} of unsentOf(discussed)) await runTask(deliverCommentTask, discussed, id)
  expect([unsentOf(discussed), halosOf(discussed)]).toEqual([[], 2])
})

// Without a usable count, the look falls back to the held total of 0. Place -1 still gives page 1,
// so the look can take place and the comment is free to go out again.
test.each([
  ['has no count', {status: true, data: {id: quiet}}],
  ['is refused', {status: false, message: 'X'}],
])('a lost comment can be sent again when its post %s', async (_, body) => {
  await visit(quiet)
  sandbox.fail({path: TIMELINE_LISTS, body})
  sandbox.fail({path: TIMELINE_COMMENT_ADD, cut: true, times: 1})
  await comment(quiet, 'halo')
  await runTask(deliverCommentTask, quiet, firstId(unsentOf(quiet)))
  expect([unsentOf(quiet), countsOf(quiet)]).toEqual([[], [1, 1]])
})

// The new comment is the 13th while 7 are loaded. Adding it at once would put it right behind the
// 7th, so the total rises and a snackbar reports the success instead.
test('a comment waits for its page while others are not loaded', async () => {
  await visit(discussed)
  await comment(discussed, 'halo')
  expect(countsOf(discussed)).toEqual([7, 13])
  expect(readCell(aSnackbar)?.text).toBe('Berhasil menambahkan komentar')

  await runTask(timelineCommentList, discussed)
  expect(listOf(discussed).at(-1)?.description).toBe('halo')
})

// The first page fails, so the comment is added to an empty list. Page 1 then makes 7 and the
// local copy, 8 in all. Page 2 brings five others and the same comment, which must replace the
// copy: 13, not 14.
test('a page that repeats a comment just added shows it once, in its place', async () => {
  sandbox.fail({path: RAZUR_COMMENT, status: 500, times: 1})
  await runTask(timelineDetailTask, discussed)
  visitComments(discussed)
  await comment(discussed, 'halo')

  for (const counts of [
    [8, 13],
    [13, 13],
  ]) {
    await runTask(timelineCommentList, discussed)
    expect(countsOf(discussed)).toEqual(counts)
    expect(listOf(discussed).at(-1)?.description).toBe('halo')
  }
})

// The held answer belongs to a list that no longer exists. Taken in after all, it would add the
// second page to a refreshed list of 7 or to an emptied one.
test.each(['a refresh', 'leaving'])('a page that comes after %s is dropped', async event => {
  const leave = await visit(discussed)
  const slow = sandbox.fail({path: RAZUR_COMMENT, hold: true, times: 1})
  const secondPage = runTask(timelineCommentList, discussed)
  // Gives the request for the second page time to reach the sandbox. Otherwise the refresh might
  // be the one that is held.
  await delay(20)

  if (event === 'leaving') leave()
  else await runTask(refreshCommentsTask, discussed)
  slow.release()
  await secondPage

  expect(listOf(discussed)).toHaveLength(event === 'leaving' ? 0 : 7)
})

// Three comments leave room on page 1, so the fourth arrives there and not on page 2. That page
// has to be read once more.
test("another member's comment is found on the page that had room for it", async () => {
  const post = sandbox.state.hubFeed.posts.find(({id}) => id === discussed)
  const later = post?.comments.splice(3) ?? []
  await visit(discussed)
  expect(countsOf(discussed)).toEqual([3, 3])

  post?.comments.push(...later.slice(0, 1))
  await runTask(timelineDetailTask, discussed)
  await runTask(timelineCommentList, discussed)
  expect(countsOf(discussed)).toEqual([4, 4])
})

// The held total says 7 and the first page brings 7, which looks complete. The total must still
// rise to 12, or the other five could not be reached.
test('more comments than the feed told of leave a way to the rest', async () => {
  commentsArrive(quiet, 7)
  await runTask(timelineDetailTask, quiet)
  commentsArrive(quiet, 5)
  visitComments(quiet)
  await waitFor(() => expect(countsOf(quiet)).toEqual([7, 12]))
})

// Covers an empty post, a page with room and a page that is exactly full. After 7 comments, the
// next one opens page 2.
test.each([0, 2, 7])('after %i comments, a notice about the next one shows it', async count => {
  commentsArrive(quiet, count)
  await visit(quiet)

  commentsArrive(quiet, 1)
  await visit(quiet)
  await waitFor(() => expect(countsOf(quiet)).toEqual([count + 1, count + 1]))

  commentsArrive(quiet, 1)
  await runTask(catchUpCommentsTask, quiet)
  expect(countsOf(quiet)).toEqual([count + 2, count + 2])
})

// The look for news and the loading of a page overlap here. The failure of the first must leave
// the second its right to add the last five comments.
test('a failed look for news does not stop the page that is loading', async () => {
  await visit(discussed)
  const slow = sandbox.fail({path: RAZUR_COMMENT, hold: true, times: 1})
  const nextPage = runTask(timelineCommentList, discussed)
  sandbox.fail({path: TIMELINE_LISTS, status: 500, times: 1})
  await runTask(catchUpCommentsTask, discussed)
  slow.release()

  await nextPage
  expect(countsOf(discussed)).toEqual([12, 12])
})

// The deletion leaves 6, so the next comment is the 7th and belongs on page 1. Asking for page 2,
// because a full page had been loaded, would miss it.
test('after one of exactly seven comments was deleted, the next one can be reached', async () => {
  commentsArrive(quiet, 7, 'buyer')
  await visit(quiet)
  await runTask(deleteTimelineCommentTask, quiet, firstId(listOf(quiet)))
  expect(countsOf(quiet)).toEqual([6, 6])

  commentsArrive(quiet, 1)
  await runTask(catchUpCommentsTask, quiet)
  expect(countsOf(quiet)).toEqual([7, 7])
})

// Both visits share one list, which may be emptied only when the last of them has ended.
test('leaving the upper of two pages of one post leaves the lower its comments', async () => {
  await visit(discussed)
  const leaveUpper = await visit(discussed)
  leaveUpper()
  expect(countsOf(discussed)).toEqual([7, 12])
})

// The app holds a total of 3 while the server has no comments. A fault with `times: 0` never
// strikes, so in the first case the sandbox gives its own empty page.
test.each([
  ['an empty page', {times: 0}],
  ['a refusal with an empty page', {body: {status: false, data: []}}],
  ['a refusal, when the post tells of no comments either', {body: {status: false, message: 'X'}}],
])('%s brings a held total down to 0', async (_source, fault) => {
  await runTask(timelineDetailTask, quiet)
  changePost(writeCell, quiet, {comment_count: 3})
  sandbox.fail({path: RAZUR_COMMENT, ...fault})
  await runTask(timelineCommentList, quiet)
  expect(countsOf(quiet)).toEqual([0, 0])
})

// A refusal is ambiguous, and the post's own count settles it. With no comments it counts as an
// empty page. The discussed post has 12, so there the same kind of answer is a failure. The total
// stays as loaded.
test.each([
  [{status: false, data: []}, quiet, 'idle'],
  [{status: false, data: null}, quiet, 'idle'],
  [{status: true}, quiet, 'idle'],
  [{status: false, message: 'X'}, discussed, 'failed'],
])('%j, as the comments of post %s, leaves its page %s', async (body, postId, status) => {
  await runTask(timelineDetailTask, postId)
  const total = countsOf(postId)[1]
  sandbox.fail({path: RAZUR_COMMENT, body})
  await runTask(timelineCommentList, postId)
  expect(readCell(afTimelineCommentPage(postId)).status).toBe(status)
  expect(countsOf(postId)).toEqual([0, total])
})

// Page 2 is asked for because of the total of 8. Its refusal must correct the total to 7 and not
// count as a failure.
test('a no behind the last comment says that there are no more', async () => {
  commentsArrive(quiet, 7)
  await visit(quiet)
  // The total is outdated: an eighth comment has been deleted since.
  changePost(writeCell, quiet, {comment_count: 8})
  sandbox.fail({path: RAZUR_COMMENT, query: {page: '2'}, body: {status: false}})
  await runTask(timelineCommentList, quiet)
  expect(readCell(afTimelineCommentPage(quiet)).status).toBe('idle')
  expect(countsOf(quiet)).toEqual([7, 7])
})

// After the deletion 11 comments remain, and the former 8th has moved to page 1. Adding just the
// four of page 2 to the six that are left would give 10 and skip it.
test('a refused deletion leaves the comment, and one at the end of a page skips none', async () => {
  await visit(discussed)
  const id = firstId(listOf(discussed))
  sandbox.fail({path: TIMELINE_COMMENT_DELETE, body: {status: false, message: 'X'}, times: 1})
  await runTask(deleteTimelineCommentTask, discussed, id)
  expect(readCell(aSnackbar)?.text).toBe('Komentar belum dihapus. X')
  expect(listOf(discussed)[0]).toMatchObject({id, sending: undefined})

  await runTask(deleteTimelineCommentTask, discussed, id)
  await runTask(timelineCommentList, discussed)
  expect(countsOf(discussed)).toEqual([11, 11])
})

// The comment is already gone when the second try begins. That try must end in success as well.
// The counts show a first page that is full again, with 11 in all.
test.each([
  ['at once', 0],
  ['with the next try, when nothing could be read before', 1],
])('a deletion whose answer was lost is found out %s', async (_, failedLooks) => {
  await visit(discussed)
  const id = firstId(listOf(discussed))
  sandbox.fail({path: TIMELINE_COMMENT_DELETE, cut: true, afterWork: true, times: 1})
  sandbox.fail({path: RAZUR_COMMENT, cut: true, times: failedLooks})
  for (let tries = 0; tries <= failedLooks; tries += 1) {
    await runTask(deleteTimelineCommentTask, discussed, id)
  }
  expect(readCell(aSnackbar)?.text).toBe('Berhasil menghapus komentar')
  expect(countsOf(discussed)).toEqual([7, 11])
})

// The comment is the 16th, and the loaded list doesn't contain it. For such an id `watchPlaceOf`
// reads pages 1 and 2, and not finding it there proves nothing: it returns undefined, not null.
// The refusal therefore stands.
test('a refused deletion of a comment that the list has lost does not count as done', async () => {
  await visit(discussed)
  commentsArrive(discussed, 4)
  const id = publicPost(sandbox.state, discussed).comments.at(-1)?.id ?? ''
  sandbox.fail({path: TIMELINE_COMMENT_DELETE, body: {status: false, message: 'X'}})
  await runTask(deleteTimelineCommentTask, discussed, id)
  expect(readCell(aSnackbar)?.text).toBe('Komentar belum dihapus. X')
})

// The new text and the mark for an edited comment must show up although the answer to the edit
// never came.
test('a changed comment whose answer was lost is told as changed', async () => {
  await visit(quiet)
  await comment(quiet, 'Lama')
  sandbox.fail({path: TIMELINE_COMMENT_UPDATE, cut: true, afterWork: true, times: 1})
  await runTask(updateTimelineCommentTask, quiet, firstId(listOf(quiet)), wordsOf('Baru'))

  expect(listOf(quiet)).toMatchObject([{description: 'Baru', status_comment: true}])
  expect(readCell(aSnackbar)?.text).toBe('Komentar berhasil diubah')
})

// The answers are held until the member is signed out, so the work ends without a member.
// Afterwards nothing may still be marked as being sent: a page has failed, and a comment waits as
// failed for another try.
test.each<[string, () => Promise<unknown>, string, string[]]>([
  ['a page', () => runTask(timelineCommentList, discussed), 'failed', []],
  ['a refresh', () => runTask(refreshCommentsTask, discussed), 'failed', []],
  ['a comment', () => comment(discussed, 'halo'), 'idle', ['failed']],
])('when the session is refused during %s, the member comes back to its end', async (...given) => {
  const [, begin, pageStatus, marks] = given
  await visit(discussed)
  const slow = sandbox.fail({path: RAZUR_COMMENT, hold: true})
  const work = begin()
  refuseSession()
  await waitFor(() => expect(isPostOpen(discussed)).toBe(false))
  slow.release()
  await work

  signInAs('buyer')
  expect(readCell(afTimelineCommentPage(discussed)).status).toBe(pageStatus)
  const comments = [...listOf(discussed), ...unsentOf(discussed)]
  expect(comments.flatMap(({sending}) => sending ?? [])).toEqual(marks)
})

// Neither try has sent its comment when the member changes: the new one is still in its delay, and
// the repeated one first looks for the lost comment. The single request is the buyer's first, lost
// one.
test('no try to send a comment goes out in the name of the next member', async () => {
  await visit(quiet)
  sandbox.fail({path: TIMELINE_COMMENT_ADD, cut: true, times: 1})
  await comment(quiet, 'halo')
  const tries = [
    comment(quiet, 'hai'),
    runTask(deliverCommentTask, quiet, firstId(unsentOf(quiet))),
  ]
  resetMemberCells()
  signInAs('seller')
  await Promise.all(tries)
  expect(sandbox.requestsTo(TIMELINE_COMMENT_ADD)).toHaveLength(1)
})
