import {waitFor} from '@testing-library/react-native'
import {requestPermissionsAsync} from 'expo-notifications'

import {push} from '@/platform/push/push'
import {aCounterNotification, fetchCounter} from '@/shared/notifications/counters'
import {aSearchHistory} from '@/shared/search/searchCells'
import {phone} from '@/testing/doubles/phone'
import {pickedPhoto} from '@/testing/pickedPhoto'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'
import {answersDrawn} from '@/testing/settle'

import {
  MEMBER_UPDATE_FCMTOKEN,
  MEMBER,
  PROFILE,
  PROFILE_UPDATE_AVATAR,
  STORE_COUNTER_NOTIFICATION,
  STORE_PROFILE,
} from '../api/endpoints'
import {queryClient} from '../query/queryClient'
import {readCell, writeCell} from '../state/cells'
import {asyncStorage} from '../storage/asyncStorage'
import {runTask} from '../tasks/runTask'
import {getDashboard, getProfile} from './api'
import {
  aCustomer,
  aDashboardData,
  aProfileData,
  aSelectedAvatar,
  aStoreProfileByToken,
  aUserType,
  sIsMember,
} from './cells'
import {registerMissingToken} from './pushToken'
import {endSession, refuseSession} from './session'
import {changeAvatarTask, dashboardTask, getProfileTask, profileTask} from './tasks'

const sandbox = setUpSandbox()

const loadMember = () =>
  Promise.all([runTask(profileTask), runTask(dashboardTask), runTask(fetchCounter)])

test.each([401, 403])('a %i for the session signs the member out of everything', async status => {
  const {token} = signInAs('seller')
  await loadMember()
  writeCell(aSearchHistory, ['diamond'])
  queryClient.setQueryData(['orders'], 'rows')
  asyncStorage.sets([
    ['LANGUAGE', 'EN'],
    ['@NAVIGATION_STATE', '{}'],
  ])
  sandbox.fail({path: PROFILE, status})

  expect(await getProfile(token)).toBeUndefined()

  expect(readCell(aUserType)).toEqual({type: 'guest', token: ''})
  const records = [aCustomer, aProfileData, aDashboardData, aStoreProfileByToken]
  await waitFor(() =>
    expect([...records, aCounterNotification].map(readCell<unknown>)).toEqual(Array(5).fill(null)),
  )
  expect(readCell(aSearchHistory)).toEqual([])
  expect(queryClient.getQueryData(['orders'])).toBeUndefined()
  expect(await asyncStorage.gets(['INTRODUCTION', 'TOKEN', 'CUSTOMER', 'LANGUAGE'])).toEqual([
    ['INTRODUCTION', 'BeforeAuthStack'],
    ['TOKEN', null],
    ['CUSTOMER', null],
    ['LANGUAGE', null],
  ])
  expect(await asyncStorage.get('@NAVIGATION_STATE')).toBe('{}')
})

test.each([endSession, refuseSession])(
  "%p gives the phone's push token up, without a connection as soon as there is one",
  async end => {
    signInAs('buyer')
    asyncStorage.set('FCM_TOKEN', 'held')
    const deleteToken = jest.spyOn(push, 'deleteToken').mockRejectedValueOnce(new Error('offline'))

    end()
    expect(await asyncStorage.get('FCM_TOKEN')).toBeNull()
    await getProfile('')
    await waitFor(() => expect(deleteToken).toHaveBeenCalledTimes(2))
    deleteToken.mockRestore()
  },
)

test('the refusal of another token leaves the session alone', async () => {
  signInAs('buyer')
  const earlier = 'an-earlier-token'

  await Promise.all([getProfile(''), getProfile(earlier), getDashboard(earlier)])
  await answersDrawn(sandbox)

  expect(sandbox.requests.map(request => request.status)).toEqual([401, 401, 401])
  expect(readCell(sIsMember)).toBe(true)
})

test.each([
  ['is refused too', {status: 403}, false],
  ['is not', {times: 0}, true],
])('when other calls are refused, the profile is asked once: it %s', async (_, fault, isMember) => {
  const {token} = signInAs('buyer')
  sandbox.fail({path: MEMBER, status: 403})
  sandbox.fail({path: PROFILE, ...fault})

  await Promise.all([getDashboard(token), getDashboard(token)])
  await answersDrawn(sandbox)

  expect(sandbox.requestsTo(PROFILE)).toHaveLength(1)
  expect(readCell(sIsMember)).toBe(isMember)
})

test('a member whose stored record could not be read is signed out too', async () => {
  const {token} = signInAs('buyer')
  writeCell(aCustomer, null)
  sandbox.fail({path: PROFILE, status: 401})

  expect(await getProfile(token)).toBeUndefined()

  expect(readCell(sIsMember)).toBe(false)
})

test("a member without a store never sees the last member's, however late it comes", async () => {
  signInAs('seller')
  await loadMember()
  expect(readCell(aStoreProfileByToken)).not.toBeNull()
  const slowStore = sandbox.fail({path: STORE_PROFILE, hold: true, times: 1})
  const lateLoad = runTask(profileTask)

  endSession()
  const newcomer = signInAs('newcomer')
  slowStore.release()
  await Promise.all([lateLoad, loadMember()])

  expect(readCell(aStoreProfileByToken)).toBeNull()
  expect(readCell(aProfileData)?.member_id).toBe(newcomer.id)
})

test.each([
  {status: 500, body: {status: false, data: {member_id: '0', saldo: 0}}},
  {body: {status: false, data: {}}},
])('a load or photo upload answered with %j keeps the profile and the wallet', async fault => {
  signInAs('buyer')
  await loadMember()
  const held = [readCell(aProfileData), readCell(aDashboardData)]
  expect(held).not.toContain(null)
  writeCell(aSelectedAvatar, [pickedPhoto])
  for (const path of [PROFILE, MEMBER, PROFILE_UPDATE_AVATAR]) sandbox.fail({path, ...fault})

  await Promise.all([loadMember(), runTask(changeAvatarTask)])

  expect([readCell(aProfileData), readCell(aDashboardData)]).toEqual(held)
})

test('a profile, a wallet and counters count also beside a false status', async () => {
  signInAs('buyer')
  for (const path of [PROFILE, MEMBER, STORE_COUNTER_NOTIFICATION]) {
    const data = {member_id: '7', saldo: 5000, counter_cart: 2}
    sandbox.fail({path, body: {status: false, data}})
  }
  await loadMember()

  expect(readCell(aProfileData)?.member_id).toBe('7')
  expect(readCell(aDashboardData)?.saldo).toBe(5000)
  expect(readCell(aCounterNotification)?.counter_cart).toBe(2)
})

test('an uploaded photo comes back in the profile', async () => {
  signInAs('buyer')
  await loadMember()
  const oldPhoto = readCell(aProfileData)?.member_photo
  writeCell(aSelectedAvatar, [pickedPhoto])

  await runTask(changeAvatarTask)

  expect(readCell(aProfileData)?.member_photo).not.toBe(oldPhoto)
})

test('the profile load of a sign-in reports the login', async () => {
  const {token, id} = signInAs('seller')

  await runTask(getProfileTask, token, true, 'google')

  await waitFor(() =>
    expect(
      sandbox.events.findLast(event => event.name === 'userLogin' && event.service === 'analytics')
        ?.params,
    ).toMatchObject({
      store_status: 'yes',
      user_id: id,
      social_login: 'google',
    }),
  )
})

test.each([
  {accepted: 'an old one', statuses: [500, 200]},
  {statuses: [500, 200]},
  {isRefused: true, statuses: []},
])(
  'each start sends the push token until the server has it: %j',
  async ({accepted, isRefused, statuses}) => {
    signInAs('buyer')
    if (accepted) asyncStorage.set('FCM_TOKEN', accepted)
    phone.allowsNotifications = !isRefused
    sandbox.fail({path: MEMBER_UPDATE_FCMTOKEN, status: 500, times: 1})
    for (let start = 1; start <= 3; start++) await registerMissingToken()

    expect(sandbox.requestsTo(MEMBER_UPDATE_FCMTOKEN).map(({status}) => status)).toEqual(statuses)
    expect(requestPermissionsAsync).not.toHaveBeenCalled()
  },
)
