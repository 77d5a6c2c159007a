import {ADD_REACTION, TIMELINE_LISTS, TIMELINE_POST_DELETE} from '@/core/api/endpoints'
import {aSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoPosts} from '../../../../sandbox/hub-feed/seed/demoPosts.ts'
import {afIsPostGone, afPostingTimelineData} from './posts'
import {
  addReactionTask,
  deletePostFeedTask,
  fetchListTimeline,
  timelineDetailTask,
} from './timelineState'

const sandbox = setUpSandbox()
const own = demoPosts.buyersDiscussed

const held = (id: string) => readCell(afPostingTimelineData(id))
const loadFeed = () => fetchListTimeline({memberid: ''}).fetchPage(1)

beforeEach(() => void signInAs('buyer'))

test('a reaction is given, changed and taken back', async () => {
  const id = demoPosts.withoutResponse
  await loadFeed()
  const steps = []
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

test('a page from before a reaction and a deletion undoes neither', async () => {
  const oldPage = await loadFeed()
  await runTask(addReactionTask, '1', demoPosts.longText)
  await runTask(deletePostFeedTask, own)

  sandbox.fail({path: TIMELINE_LISTS, body: oldPage})
  await loadFeed()

  expect(held(demoPosts.longText)?.reaction_type_by_member).toBe('1')
  expect(held(own)).toBeNull()
})

test('a refused deletion says why, and the post stays', async () => {
  await loadFeed()
  sandbox.fail({path: TIMELINE_POST_DELETE, body: {status: false, message: 'X'}})
  await runTask(deletePostFeedTask, own)

  expect(readCell(aSnackbar)?.text).toBe('X')
  expect(held(own)).not.toBeNull()
})

test("a post's own answer replaces its counts, also by 0", async () => {
  await loadFeed()
  sandbox.state.hubFeed.posts.forEach(post => (post.comments = []))
  await runTask(timelineDetailTask, own)

  expect(held(own)?.comment_count).toBe(0)
})

test.each([
  ['a lost connection', {cut: true}, false],
  ['an answer without a post', {body: {status: true, data: []}}, true],
])('after %s, the post counts as gone: %p', async (_, fault, isGone) => {
  await loadFeed()
  sandbox.fail({path: TIMELINE_LISTS, ...fault})
  await runTask(timelineDetailTask, own)

  expect([readCell(afIsPostGone(own)), held(own) === null]).toEqual([isGone, isGone])
})
