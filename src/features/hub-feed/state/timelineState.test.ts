/*
 * Runs the feed's tasks against a sandbox server and checks what the post cells hold afterwards.
 * Most tests are about order and loss: an answer is held back, cut off or replaced while the
 * member reacts, shares or deletes. What the member did must outlast an answer to an older
 * request, and a lost answer must be cleared up by reading the post again. Posts are compared
 * through `held`, the same cell that the screens draw from.
 */
import {waitFor} from '@testing-library/react-native'

import {ADD_REACTION, TIMELINE_LISTS, TIMELINE_POST_DELETE} from '@/core/api/endpoints'
import {aSnackbar} from '@/core/snackbar'
import {readCell, writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoPosts} from '../../../../sandbox/hub-feed/seed/demoPosts.ts'
import {afPostGoneAt, afPostingTimelineData, changePost} from './posts'
import {
  addReactionTask,
  deletePostFeedTask,
  fetchListTimeline,
  postShareCountTimelineTask,
  timelineDetailTask,
} from './timelineState'

const sandbox = setUpSandbox()
const own = demoPosts.buyersDiscussed

const held = (id: string) => readCell(afPostingTimelineData(id))
const loadFeed = () => fetchListTimeline({memberid: ''}).fetchPage(1)

/**
 * Changes the text on the sandbox's side and loads the post at once. Called while an earlier
 * request is held back, it gives the app an answer that is newer than the one still to come.
 */
async function reloadWithNewText() {
  const post = sandbox.state.hubFeed.posts.find(({id}) => id === own)
  if (post) post.text = 'Baru'
  await runTask(timelineDetailTask, own)
}

beforeEach(() => void signInAs('buyer'))

test('a reaction is given, changed and taken back', async () => {
  const id = demoPosts.withoutResponse
  await loadFeed()
  const steps = []
  // The third press repeats kind "2", which the member already has. The answer then names the same
  // type as the cell did before, so `addReactionTask` empties the reaction, and the count goes
  // from 1 to 0.
  for (const kindId of ['1', '2', '2']) {
    await runTask(addReactionTask, kindId, id)
    steps.push([held(id)?.reaction_name_by_member, held(id)?.reaction_count])
  }

  expect(steps).toEqual([
    ['Suka', 1],
    ['Cinta', 1],
    ['', 0],
  ])
  expect(sandbox.requestsTo(ADD_REACTION)).toHaveLength(3)
})

test('a page that was asked for before a reaction and a deletion undoes neither', async () => {
  await loadFeed()
  // `afterWork` lets the server prepare its answer before `hold` stops it, so the page still shows
  // the posts as they were before the reaction and the deletion.
  const slow = sandbox.fail({path: TIMELINE_LISTS, hold: true, afterWork: true, times: 1})
  const reload = loadFeed()
  // The first request is the load above, the second is the reload. Without this wait, the server
  // might answer the reload after the reaction, and the test would prove nothing.
  await waitFor(() => expect(sandbox.requestsTo(TIMELINE_LISTS)).toHaveLength(2))
  await runTask(addReactionTask, '1', demoPosts.longText)
  await runTask(deletePostFeedTask, own)
  slow.release()
  await reload

  expect(held(demoPosts.longText)?.reaction_type_by_member).toBe('1')
  expect(held(own)).toBeNull()
})

// Both ways of loading end in `holdPost`. They differ in their data: a page is a list of posts,
// the other answer is the post itself.
test.each([
  ['page', loadFeed, (row: object) => [row]],
  ['answer of the post', () => runTask(timelineDetailTask, own), (row: object) => row],
])('a later %s brings what others have done, and takes nothing away', async (_, load, dataOf) => {
  // The share comes before the load, so `before` already has a share count of 1. The 0 that is
  // sent below counts as unknown and must leave that 1 alone, while the reaction count of 99 is
  // taken over.
  await runTask(postShareCountTimelineTask, {id: own, type: 'feed'})
  await runTask(timelineDetailTask, own)
  const before = held(own)
  const counts = {reaction_count: 99, comment_count: 0, share_count: 0}
  const data = dataOf({id: own, description: 'Baru', ...counts})
  sandbox.fail({path: TIMELINE_LISTS, body: {status: true, data}})
  await load()

  expect(held(own)).toMatchObject({...before, description: 'Baru', reaction_count: 99})
})

test.each([
  ['a reaction', () => runTask(addReactionTask, '1', own), {reaction_type_by_member: '1'}],
  ['a share', () => runTask(postShareCountTimelineTask, {id: own, type: 'feed'}), {share_count: 1}],
  ['an edit', async () => changePost(writeCell, own, {description: 'Baru'}), {description: 'Baru'}],
  ['a deletion', () => runTask(deletePostFeedTask, own), null],
  ['a later reload', reloadWithNewText, {description: 'Baru'}],
])('%s stays when an older answer of its post comes after it', async (_, act, expected) => {
  await runTask(timelineDetailTask, own)
  // Only one request is held. `reloadWithNewText` asks the same path, and if it were held too,
  // `act` would wait for a release that comes only after it.
  const slow = sandbox.fail({path: TIMELINE_LISTS, hold: true, afterWork: true, times: 1})
  const reload = runTask(timelineDetailTask, own)
  await waitFor(() => expect(sandbox.requestsTo(TIMELINE_LISTS)).toHaveLength(2))
  await act()
  slow.release()
  await reload

  // A deletion leaves null in the cell, which `toMatchObject` can't compare with.
  if (expected) expect(held(own)).toMatchObject(expected)
  else expect(held(own)).toBeNull()
})

test('an answer with some fields only leaves the others', async () => {
  // No post is held yet, so this changes only the server. The load that follows brings the
  // reaction into `before`, and the short answer must not empty it.
  await runTask(addReactionTask, '1', own)
  await runTask(timelineDetailTask, own)
  const before = held(own)
  sandbox.fail({path: TIMELINE_LISTS, body: {status: true, data: {id: own, comment_count: 99}}})
  await runTask(timelineDetailTask, own)

  expect(held(own)).toMatchObject({...before, comment_count: 99})
})

// `afterWork` decides whether the server stored the reaction before the connection was cut. The
// task reads the post again and compares: from "" to "1" counts as done and shows no message,
// while "" both times is a failure.
test.each([
  ['was lost is read again, and counts', true, 'Suka', undefined],
  ['was lost and not taken fails', false, '', 'Maaf, terjadi kesalahan.'],
])('a reaction whose answer %s', async (_, afterWork, reaction, message) => {
  const id = demoPosts.withoutResponse
  await loadFeed()
  sandbox.fail({path: ADD_REACTION, cut: true, afterWork, times: 1})
  await runTask(addReactionTask, '1', id)
  expect(held(id)?.reaction_name_by_member).toBe(reaction)
  expect(readCell(aSnackbar)?.text).toBe(message)
})

// After either fault the task looks for the post and still finds it, so the post stays. A clear
// refusal says that it was not deleted; a lost answer only says that it may not have been.
test.each([
  [{body: {status: false, message: 'Server sibuk'}}, 'Postingan belum dihapus. Server sibuk'],
  [{cut: true}, 'Postingan mungkin belum dihapus. Silakan periksa kembali.'],
])('a post stays when its deletion fails with %j', async (fault, message) => {
  await loadFeed()
  sandbox.fail({path: TIMELINE_POST_DELETE, ...fault})
  await runTask(deletePostFeedTask, own)

  expect(readCell(aSnackbar)?.text).toBe(message)
  expect(held(own)).not.toBeNull()
})

test('a deletion that nobody could look into is found out with the next try', async () => {
  await loadFeed()
  sandbox.fail({path: TIMELINE_POST_DELETE, cut: true, afterWork: true, times: 1})
  // The server has deleted the post, but this second fault also cuts off the look that would show
  // it. The task then can't tell, and keeps the post. Both faults are used up by the next press.
  sandbox.fail({path: TIMELINE_LISTS, cut: true, times: 1})
  await runTask(deletePostFeedTask, own)
  expect(held(own)).not.toBeNull()

  await runTask(deletePostFeedTask, own)
  expect(readCell(aSnackbar)?.text).toBe('Feed berhasil dihapus')
  expect(held(own)).toBeNull()
})

test.each([
  ['a lost connection', {cut: true}, false],
  ['an answer without a post', {body: {status: true, data: []}}, true],
])('after %s, the post counts as gone: %p', async (_, fault, isGone) => {
  await loadFeed()
  sandbox.fail({path: TIMELINE_LISTS, ...fault})
  await runTask(timelineDetailTask, own)

  // `dropPost` sets both cells, so they must agree. Null without the time would let an older
  // answer bring the post back.
  expect([readCell(afPostGoneAt(own)) > 0, held(own) === null]).toEqual([isGone, isGone])
})
