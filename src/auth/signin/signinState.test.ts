/*
 * Runs the two sign-in tasks against a sandbox server and checks what a member or a guest is left
 * with: cells, stored token, snackbar and navigation. Before each test the form is filled with the
 * seller's demo account, so a test only has to set up the fault that it is about. Requests that
 * the sign-in doesn't wait for are checked through `waitFor`.
 */
import {waitFor} from '@testing-library/react-native'

import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {HISTORY, MEMBER_UPDATE_FCMTOKEN, PROFILE, SIGNIN, SIGNIN_GOOGLE} from '@/core/api/endpoints'
import {GENERAL_FAILURE} from '@/core/api/envelope'
import {NO_REPLY} from '@/core/api/send'
import {aCustomer, aProfileData, aStoreProfileByToken, sIsMember, sToken} from '@/core/member/cells'
import * as navigation from '@/core/navigation/openRoute'
import {aSnackbar} from '@/core/snackbar'
import {readCell, writeCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {runTask} from '@/core/tasks/runTask'
import {googleSignIn} from '@/platform/googleSignIn/googleSignIn'
import {push} from '@/platform/push/push'
import {aCounterNotification} from '@/shared/notifications/counters'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../sandbox/account/demoAccounts.ts'
import {aBtnSignUpState, aSignInField, googleSignInTask, signInTask} from './signinState'

const sandbox = setUpSandbox()
const {email, password} = demoAccounts.seller
/**
 * Opening the members' stack is the last step for a member who wasn't away, so a call to this spy,
 * or its absence, tells how the sign-in ended.
 */
const resetRoot = jest.spyOn(navigation, 'resetRoot')

beforeEach(() => {
  resetRoot.mockReset()
  writeCell(aSignInField, {email, password})
})

/**
 * Checks the traces that a sign-in must not leave: member, customer, stored token and opened
 * stack. With `undefined` it also checks that no message was shown.
 */
async function expectGuestWith(message: string | undefined) {
  expect(readCell(aSnackbar)?.text).toBe(message)
  expect([readCell(sIsMember), readCell(aCustomer)]).toEqual([false, null])
  expect(await asyncStorage.get('TOKEN')).toBeFalsy()
  expect(resetRoot).not.toHaveBeenCalled()
}

test.each([
  ['a@b.c', '123456', true],
  ['a@b.cd', '12345', true],
  ['a@b.cd', '123456', false],
])('with %p and %p, "Masuk" is disabled: %p', (email, password, isDisabled) => {
  writeCell(aSignInField, {email, password})
  expect(readCell(aBtnSignUpState)).toBe(isDisabled)
})

test("the member's stack opens on an active session whose profile is there", async () => {
  const destination = {prevRoute: {stack: 'MarketplaceStack', screen: 'Cart'}} as const
  // Records what the screens would find at the moment the stack opens. Reading the cells after the
  // task couldn't prove that the session and the profile came before the navigation.
  let seenByStack
  resetRoot.mockImplementation(() => {
    seenByStack = [readCell(sIsMember), readCell(aProfileData)?.member_email]
  })

  await runTask(signInTask, destination)

  expect(resetRoot.mock.calls).toEqual([['AfterAuthStack', destination]])
  expect(seenByStack).toEqual([true, email])
  expect(readCell(aSignInField)).toEqual({email: '', password: ''})
  // The device log is sent by `getFCMToken`, one of the side loads, so it may still be on its way
  // when the task ends.
  await waitFor(() => expect(sandbox.requestsTo(HISTORY)).toHaveLength(1))
  expect(sandbox.requestsTo(HISTORY)[0]?.headers.authorization).toBe(readCell(sToken))
  expect(readCell(aStoreProfileByToken)?.store_name).toBe('Sari Game Store')
  expect(readCell(aCounterNotification)).not.toBeNull()
})

test('a failed profile load and a push service that throws do not stop the sign-in', async () => {
  // A 500 leaves the customer in place, unlike the 401 further down, so `startSignIn` goes on to
  // activate the session.
  sandbox.fail({path: PROFILE, status: 500})
  jest.spyOn(push, 'getToken').mockRejectedValueOnce(new Error('No push service'))
  await runTask(signInTask)
  expect(readCell(sIsMember)).toBe(true)
})

test.each([
  [{times: 0}, true],
  [{status: 500}, false],
])('a push token that meets %j is stored: %p; the device is logged', async (fault, isStored) => {
  // Left by the session of another browser tab.
  asyncStorage.set('FCM_TOKEN', 'an old one')
  sandbox.fail({path: MEMBER_UPDATE_FCMTOKEN, ...fault})
  await runTask(signInTask)
  await waitFor(() => expect(sandbox.requestsTo(HISTORY)).toHaveLength(1))
  // After a failed registration, the old token that was planted above must be gone too, hence null
  // and not just a value other than the new token.
  expect(await asyncStorage.get('FCM_TOKEN')).toBe(isStored ? await push.getToken() : null)
})

// The server's own message wins, even when `status` is true but no customer came along. Without a
// message the general failure is shown, and a connection that was cut has its own text.
test.each([
  [{status: 401, body: {status: false, message: 'Password salah'}}, 'Password salah'],
  [{body: {status: false}}, GENERAL_FAILURE],
  [{body: {status: true, data: []}}, GENERAL_FAILURE],
  [{body: {status: true, message: 'Cek email-mu dulu'}}, 'Cek email-mu dulu'],
  [{status: 201, body: {status: true, data: {token: 't'}}}, GENERAL_FAILURE],
  [{cut: true}, NO_REPLY],
])('a sign-in that meets %j says %p and keeps the form', async (fault, message) => {
  sandbox.fail({path: SIGNIN, ...fault})
  await runTask(signInTask)
  await expectGuestWith(message)
  // No session began, so the member cell wasn't emptied and the guest can correct what they typed.
  expect(readCell(aSignInField)).toEqual({email, password})
})

test('a token that is refused straight away leaves a guest, and is no login to report', async () => {
  const logUserID = jest.spyOn(AnalyticsMonitoring, 'logUserID').mockClear()
  // The 401 ends the session that has just begun. `startSignIn` then no longer finds its own
  // customer in the cell and stops before it opens the stack.
  sandbox.fail({path: PROFILE, status: 401})
  await runTask(signInTask)
  await expectGuestWith(GENERAL_FAILURE)
  expect(logUserID).not.toHaveBeenCalled()
})

describe('with Google', () => {
  test('the typed password is forgotten, and the event names the provider', async () => {
    await runTask(googleSignInTask)

    // The form holds the seller's data, so the buyer's address proves that the Google account
    // chose the member, not the typed values.
    expect(readCell(aProfileData)?.member_email).toBe(demoAccounts.buyer.email)
    expect(readCell(aSignInField).password).toBe('')
    await waitFor(() => {
      expect(sandbox.reported('userLogin').at(-1)).toMatchObject({social_login: 'google'})
    })
  })

  // An empty list as `data` is read as `{}`, so the second row still gets to the server's message.
  // 'LOGIN' is accepted in capitals but brings no token, which makes it a failure. The last row
  // has a token but no action, so the task ends without a word.
  test.each([
    [{status: 500}, 'Terjadi kesalahan'],
    [{body: {status: false, message: 'Akun diblokir', data: []}}, 'Akun diblokir'],
    [{body: {status: true, data: {action: 'LOGIN'}}}, 'Terjadi kesalahan'],
    [{body: {status: true, data: {token: 't'}}}, undefined],
  ])('%j says %p', async (fault, message) => {
    sandbox.fail({path: SIGNIN_GOOGLE, ...fault})
    await runTask(googleSignInTask)
    await expectGuestWith(message)
  })

  test('a change of mind sends and says nothing', async () => {
    jest.spyOn(googleSignIn, 'signIn').mockResolvedValueOnce({outcome: 'cancelled'})
    await runTask(googleSignInTask)
    await expectGuestWith(undefined)
    expect(sandbox.requestsTo(SIGNIN_GOOGLE)).toEqual([])
  })
})
