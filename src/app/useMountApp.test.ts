/*
 * Starts the app's mount hook over a prepared storage and checks what comes back: language,
 * searches, session, online status and welcome card. Most tests go through `start`, which fills
 * the storage, waits for the restore and then sends the start requests. Damaged values are
 * included, since one bad entry must not sign the member out.
 */
import {renderHook, waitFor} from '@testing-library/react-native'

import {
  PROFILE,
  STORE_COUNTER_NOTIFICATION,
  STORE_PROFILE,
  TIMELINE_PROFILE_BY_TOKEN,
} from '@/core/api/endpoints'
import {getLocale} from '@/core/i18n/translator'
import {aCustomer, aUserType} from '@/core/member/cells'
import {endSession} from '@/core/member/session'
import {readCell} from '@/core/state/cells'
import {asyncStorage, type StorageKey} from '@/core/storage/asyncStorage'
import {cloudDocuments} from '@/platform/cloudDocuments/cloudDocuments'
import {aWelcomeHubPlaceholder} from '@/shared/hub/welcome'
import {aSearchHistory, aSearchHistoryTimelineUser} from '@/shared/search/searchCells'
import {phone} from '@/testing/doubles/phone'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts, signInRecord, type DemoRole} from '../../sandbox/account/demoAccounts.ts'
import {requestMember, requestTheRest} from './startRequests'
import {aSessionRestored, useMountApp} from './useMountApp'

const sandbox = setUpSandbox()
/**
 * Loads that need a member's token: a guest's start must send none of them, a member's start all
 * of them.
 */
const MEMBER_LOADS = [STORE_COUNTER_NOTIFICATION, PROFILE, STORE_PROFILE, TIMELINE_PROFILE_BY_TOKEN]

async function start(stored: Partial<Record<StorageKey, string>>) {
  asyncStorage.sets(Object.entries(stored) as [StorageKey, string][])
  await renderHook(useMountApp)
  // The start requests read the token from its cell, so before the restore is over they would take
  // the member for a guest.
  await waitFor(() => expect(readCell(aSessionRestored)).toBe(true))
  // Just the mount hook is rendered here, so nothing else sends these requests.
  requestMember()
  requestTheRest()
}

const sessionOf = (role: DemoRole) => ({
  TOKEN: demoAccounts[role].token,
  CUSTOMER: JSON.stringify(signInRecord(demoAccounts[role])),
})

test('a first start stores the language and asks nothing about a member', async () => {
  await start({})

  expect(await asyncStorage.get('LANGUAGE')).toBe('ID')
  expect(MEMBER_LOADS.flatMap(sandbox.requestsTo)).toEqual([])
})

test('a member comes back, is online, and goes offline with the app', async () => {
  const {token, memberCode} = demoAccounts.buyer
  const status = () => sandbox.documents.get(`online-status/${memberCode}`)
  const lastSeen = status()?.last_online

  await start({...sessionOf('buyer'), LANGUAGE: 'EN', SEARCH_HISTORY: '["mob"]'})

  expect([getLocale(), readCell(aSearchHistory)]).toEqual(['en', ['mob']])
  for (const path of MEMBER_LOADS) {
    await waitFor(() => expect(sandbox.requestsTo(path)[0]?.headers.authorization).toBe(token))
  }
  // Coming online leaves last_online as it was; going offline, further down, gives it a new value.
  await waitFor(() => expect(status()).toEqual({online: true, last_online: lastSeen}))

  phone.setAppState('background')
  await waitFor(() => expect(status()?.online).toBe(false))
  expect(status()?.last_online).not.toBe(lastSeen)
})

// Every leaving and return changes the app state, but the status document must not be written for
// each hop.
test('each sign-in, leaving and return is one write, and quick hops between apps are none', async () => {
  const update = jest.spyOn(cloudDocuments, 'update')
  const written = () => update.mock.calls.map(([, , fields]) => fields.online)
  // The third argument of `update` holds the written fields, so this lists the online values in
  // the order of the writes.
  await start({})
  signInAs('seller')
  await waitFor(() => expect(written()).toEqual([true]))

  // Faked only after the sign-in was written, because `waitFor` above relied on real time.
  jest.useFakeTimers()
  for (let hop = 0; hop < 10; hop++) {
    phone.setAppState('background')
    phone.setAppState('active')
  }
  // Of twenty state changes, just the first leaving has been written. The last return is written
  // once the timers have run, which makes the third entry.
  expect(written()).toEqual([true, false])
  await jest.advanceTimersByTimeAsync(10_000)
  jest.useRealTimers()
  expect(written()).toEqual([true, false, true])

  endSession()
  // The end of a session is written at once, without waiting for a timer.
  expect(written()).toEqual([true, false, true, false])
})

// Text that isn't JSON and JSON that isn't a list both give an empty history. From a list, the
// items that aren't strings are dropped, so "mob" remains.
test.each([
  ['x{', []],
  ['"text"', []],
  ['[null, {"name": "mob"}, "mob"]', ['mob']],
])('the damaged history %s does not cost the session', async (damaged, kept) => {
  await start({
    ...sessionOf('buyer'),
    SEARCH_HISTORY: damaged,
    SEARCH_HISTORY_TIMELINE: '[null, "mob", {"member_id": "7"}]',
  })

  expect(readCell(aUserType).type).toBe('user')
  expect(readCell(aCustomer)?.name).toBe(demoAccounts.buyer.name)
  expect(readCell(aSearchHistory)).toEqual(kept)
  // Neither null nor the plain string fits a member's shape, so one of three items is left.
  expect(readCell(aSearchHistoryTimelineUser)).toMatchObject([{member_id: '7'}])
})

test('a damaged member record does not cost the session', async () => {
  await start({...sessionOf('buyer'), CUSTOMER: 'x{'})

  // The user type still says "user" because it doesn't depend on the stored customer record.
  expect([readCell(aUserType).type, readCell(aCustomer)]).toEqual(['user', null])
})

// No WELCOME_HUB is stored beforehand, so the flag must come from the requests made at the start.
test('a member who is new to the hub gets its welcome card', async () => {
  await start(sessionOf('newcomer'))

  await waitFor(async () => expect(await asyncStorage.get('WELCOME_HUB')).toBe('true'))
  expect(readCell(aWelcomeHubPlaceholder)).toBe(true)
})
