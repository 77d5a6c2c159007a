import {act, renderHook, waitFor} from '@testing-library/react-native'

import {TIMELINE_GET_MEMBER_PROFILE} from '@/core/api/endpoints'
import {needsHubOnboarding} from '@/core/member/rules'
import {aSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../sandbox/account/demoAccounts.ts'
import {
  afMemberDashboardProfileTimeline,
  DoPostFollowTimeline,
  getMemberProfileTask,
  postFollowTimelineTask,
} from './memberProfileState'
import {afRelation} from './relations'

const sandbox = setUpSandbox()
const {buyer, seller, newcomer} = demoAccounts
const FOLLOW = '/follow/add'

const profileOf = (id: string) => readCell(afMemberDashboardProfileTimeline(id))
const follow = (id: string) => runTask(postFollowTimelineTask, id)

test('two follows at once both count', async () => {
  signInAs('newcomer')
  await runTask(getMemberProfileTask, newcomer.id)

  await Promise.all([follow(buyer.id), follow(seller.id)])

  expect(profileOf(newcomer.id)?.member_following).toBe('2')
  expect(readCell(afRelation(seller.id)).isFollowed).toBe(true)
})

test('a counter that was never loaded does not fall below 0', async () => {
  signInAs('buyer')
  await follow(seller.id)

  expect(profileOf(seller.id)).toEqual({member_followed: '0'})
})

test('a refused follow says why and changes nothing', async () => {
  signInAs('newcomer')
  sandbox.fail({path: FOLLOW, body: {status: false, message: 'Akun dibatasi'}})
  await follow(seller.id)

  expect(readCell(aSnackbar)?.text).toBe('Akun dibatasi')
  expect([profileOf(seller.id), readCell(afRelation(seller.id))]).toEqual([null, {}])
})

test.each([
  ['was carried out', {afterWork: true}, 1],
  ['never arrived', {afterWork: false}, 2],
])('after a lost answer to a follow that %s, the next press does not unfollow', async (...run) => {
  const [, loss, sentCount] = run
  signInAs('newcomer')
  await runTask(getMemberProfileTask, seller.id)
  const followers = Number(profileOf(seller.id)?.member_followed)
  sandbox.fail({path: FOLLOW, cut: true, times: 1, ...loss})
  const outage = sandbox.fail({path: TIMELINE_GET_MEMBER_PROFILE, cut: true})
  await follow(seller.id)
  // The server still can't be asked for the state, so this press sends no second follow.
  await follow(seller.id)
  expect(sandbox.requestsTo(FOLLOW)).toHaveLength(1)

  outage.release()
  await follow(seller.id)

  expect(sandbox.requestsTo(FOLLOW)).toHaveLength(sentCount)
  expect(readCell(afRelation(seller.id)).isFollowed).toBe(true)
  expect(profileOf(seller.id)?.member_followed).toBe(String(followers + 1))
})

test('a follow whose answer was lost is read from the server', async () => {
  signInAs('newcomer')
  sandbox.fail({path: FOLLOW, cut: true, afterWork: true})
  await follow(seller.id)
  expect(readCell(afRelation(seller.id)).isFollowed).toBe(true)
  expect(readCell(aSnackbar)).toBeNull()
})

test('a record that was on its way during a follow does not undo it', async () => {
  signInAs('newcomer')
  await runTask(getMemberProfileTask, seller.id)
  const followers = Number(profileOf(seller.id)?.member_followed)
  const slow = sandbox.fail({path: TIMELINE_GET_MEMBER_PROFILE, hold: true, afterWork: true})
  const reload = runTask(getMemberProfileTask, seller.id)
  await waitFor(() => expect(sandbox.requestsTo(TIMELINE_GET_MEMBER_PROFILE)).toHaveLength(2))

  await follow(seller.id)
  slow.release()
  await reload

  expect(readCell(afRelation(seller.id)).isFollowed).toBe(true)
  expect(profileOf(seller.id)?.member_followed).toBe(String(followers + 1))
})

test("a row that is handed another member is not busy with the first one's follow", async () => {
  signInAs('newcomer')
  const slow = sandbox.fail({path: FOLLOW, hold: true})
  const row = await renderHook((id: string) => DoPostFollowTimeline(id), {initialProps: seller.id})
  await act(async () => void row.result.current.execute(seller.id))

  await row.rerender(buyer.id)
  expect(row.result.current.loading).toBe(false)
  await row.rerender(seller.id)
  expect(row.result.current.loading).toBe(true)

  slow.release()
  await waitFor(() => expect(row.result.current.loading).toBe(false))
})

test.each([
  ['0', true],
  ['', true],
  [null, true],
  [1, false],
  [undefined, false],
])('had_onboarding %p asks for the onboarding: %p', (had_onboarding, isNeeded) => {
  expect(needsHubOnboarding({had_onboarding})).toBe(isNeeded)
})
