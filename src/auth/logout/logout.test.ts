/*
 * Runs the real log-out and sign-in tasks against the sandbox and checks what is left on the
 * phone, on the server and with the outside services. Several tests hold a request back to fix the
 * order of events: a log-out must neither wait for a slow server nor break a request that is still
 * under way. Others check that nothing of one member reaches the next.
 */
import {waitFor} from '@testing-library/react-native'

import {apiClient} from '@/core/api/clients'
import {
  HISTORY,
  MEMBER_UPDATE_FCMTOKEN,
  MP_BANNER,
  PROFILE_LOGOUT,
  RAZUR_FEED_ADD,
  STORE_PROFILE,
} from '@/core/api/endpoints'
import {agreed} from '@/core/api/envelope'
import {send} from '@/core/api/send'
import {aDashboardData, aStoreProfileByToken, sIsMember} from '@/core/member/cells'
import {followSessions} from '@/core/member/onlineStatus'
import {dashboardTask, profileTask} from '@/core/member/tasks'
import {readCell, writeCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {runTask} from '@/core/tasks/runTask'
import {delay} from '@/core/timing'
import {googleSignIn} from '@/platform/googleSignIn/googleSignIn'
import {push} from '@/platform/push/push'
import {aSearchHistory} from '@/shared/search/searchCells'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../sandbox/account/demoAccounts.ts'
import {memberWithId} from '../../../sandbox/account/state.ts'
import {aSignInField, signInTask} from '../signin/signinState'
import {logoutTask} from './logout'

const sandbox = setUpSandbox()

test('the member is gone at once, and the server and the services are told whose session it was', async () => {
  const {token, memberCode, id} = signInAs('buyer')
  await runTask(profileTask)
  const status = `online-status/${memberCode}`
  // Starts as online, so that the offline status seen later must come from the log-out.
  sandbox.documents.set(status, {online: true})
  // This follower writes the status when a session ends; in the app, `useMountApp` starts it.
  const stopFollowing = followSessions()
  // The server doesn't answer the log-out, yet the task must still finish.
  sandbox.fail({path: PROFILE_LOGOUT, hold: true})

  const logout = runTask(logoutTask)
  // Read before the task is awaited: the member has to be gone in the same step, not after some
  // request.
  expect(readCell(sIsMember)).toBe(false)
  await logout

  expect(await asyncStorage.get('TOKEN')).toBeFalsy()
  await waitFor(() => {
    // The token is no longer stored by now, so the request must have kept the one of the ended
    // session.
    expect(sandbox.requestsTo(PROFILE_LOGOUT)[0]?.headers.authorization).toBe(token)
    expect(sandbox.documents.get(status)).toMatchObject({online: false})
    expect(sandbox.reported('userLogout')).toMatchObject([{member_id: id}])
  })
  stopFollowing()
})

test('a post that is still being sent arrives, and the next sign-in keeps its push token', async () => {
  signInAs('buyer')
  const upload = sandbox.fail({path: RAZUR_FEED_ADD, hold: true})
  const form = {description: 'Halo', description_plain_text: 'Halo'}
  const post = send(apiClient, {path: RAZUR_FEED_ADD, form})
  // The upload has to be on its way before the log-out, or the test would show nothing about a
  // post in progress.
  await waitFor(() => expect(sandbox.requestsTo(RAZUR_FEED_ADD)).toHaveLength(1))

  await runTask(logoutTask)
  writeCell(aSignInField, demoAccounts.buyer)
  await runTask(signInTask)
  // Gives the log-out and the new sign-in time to go on while the upload is still held.
  await delay(100)
  upload.release()

  expect(agreed(await post)).toBe(true)
  await waitFor(() => {
    // Exactly one log-out and one registration, both accepted, whatever the delay did to their
    // order.
    const done = [PROFILE_LOGOUT, MEMBER_UPDATE_FCMTOKEN].map(sandbox.requestsTo)
    expect(done).toMatchObject([[{status: 200}], [{status: 200}]])
  })
  // A log-out that reached the server after the new registration would have erased this token.
  expect(memberWithId(sandbox.state, demoAccounts.buyer.id).pushToken).toBe(await push.getToken())
})

// The registration is held until the log-out task is over, so its answer comes when the session
// has already ended. Keeping the token then would send the member's messages to a signed-out
// phone.
test('a push token that is on its way at the log-out is forgotten, here and by the server', async () => {
  const registration = sandbox.fail({path: MEMBER_UPDATE_FCMTOKEN, hold: true})
  writeCell(aSignInField, demoAccounts.buyer)
  await runTask(signInTask)
  await waitFor(() => expect(sandbox.requestsTo(MEMBER_UPDATE_FCMTOKEN)).toHaveLength(1))

  await runTask(logoutTask)
  registration.release()
  await waitFor(() => expect(sandbox.requestsTo(PROFILE_LOGOUT)[0]?.status).toBe(200))

  // Checked after the server has accepted the log-out, since the registration may have stored the
  // token there shortly before.
  expect(memberWithId(sandbox.state, demoAccounts.buyer.id).pushToken).toBeUndefined()
  expect(await asyncStorage.get('FCM_TOKEN')).toBeNull()
  expect(sandbox.requestsTo(HISTORY)).toEqual([])
})

// Analytics must get the user id before the properties and the login event. At the end, the
// log-out event still belongs to the member, and the id is set once more after it.
test('a service knows the member before it gets their data, and until their log-out', async () => {
  const heardBy = (service: string) =>
    sandbox.events.filter(event => event.service === service).map(event => event.name)
  writeCell(aSignInField, demoAccounts.buyer)
  await runTask(signInTask)
  await waitFor(() => expect(heardBy('engagement')).toContain('userLogin'))
  await runTask(logoutTask)

  // The last five events are compared, so earlier ones of the start don't matter.
  await waitFor(() =>
    expect(heardBy('analytics').slice(-5)).toEqual([
      'set_user_id',
      'set_user_properties',
      'userLogin',
      'userLogout',
      'set_user_id',
    ]),
  )
})

test("a guest's requests no longer carry the ended token", async () => {
  const {token} = signInAs('buyer')
  await send(apiClient, {path: MP_BANNER})
  await runTask(logoutTask)
  await send(apiClient, {path: MP_BANNER})

  const sent = sandbox.requestsTo(MP_BANNER).map(request => request.headers.authorization)
  // The guest's request carries an empty authorization header in place of the old token.
  expect(sent).toEqual([token, ''])
})

test('Google is signed out even when its access could not be revoked', async () => {
  signInAs('buyer')
  // Fails once, as it would for a member who didn't sign in through Google. The sign-out must not
  // depend on it.
  jest.spyOn(googleSignIn, 'revokeAccess').mockRejectedValueOnce(new Error('Not signed in'))
  const signOut = jest.spyOn(googleSignIn, 'signOut')

  await runTask(logoutTask)
  expect(signOut).toHaveBeenCalledTimes(1)
})

test("the next member finds nothing of the last one's store, balance or searches", async () => {
  signInAs('seller')
  await Promise.all([runTask(profileTask), runTask(dashboardTask)])
  writeCell(aSearchHistory, ['diamond'])
  // Missing values are turned into null, so one check covers the store, the balance and the first
  // search.
  const belongings = () => [
    readCell(aStoreProfileByToken),
    readCell(aDashboardData),
    readCell(aSearchHistory)?.[0] ?? null,
  ]
  // Proves that all three were filled. Otherwise the nulls at the end would say nothing about the
  // log-out.
  expect(belongings()).not.toContain(null)

  await runTask(logoutTask)
  writeCell(aSignInField, demoAccounts.newcomer)
  await runTask(signInTask)
  // Index 1 is the newcomer's request, as the seller's own came first. Waiting for its answer
  // makes sure that the store is null after loading, not just before it.
  await waitFor(() => expect(sandbox.requestsTo(STORE_PROFILE)[1]?.status).toBe(200))

  expect(readCell(sIsMember)).toBe(true)
  expect(belongings()).toEqual([null, null, null])
})
