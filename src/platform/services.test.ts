/*
 * Tests several platform services, from remote configuration to Google sign-in, against simulated
 * ones. Each test gets a new sandbox, in which it sets what the services hold and reads which
 * requests and events have arrived. Failures are staged by replacing `phone.fetch`. Some tests use
 * fake timers, so the real clock is restored after each.
 */
import {waitFor} from '@testing-library/react-native'

import {phone} from '@/testing/doubles/phone'
import {connectServices} from '@/testing/doubles/services'

import {cloudDocuments} from './cloudDocuments/cloudDocuments'
import {crashReports} from './crashReports/crashReports'
import {googleSignIn} from './googleSignIn/googleSignIn'
import {createHttpRemoteConfig} from './remoteConfig/http'
import {analyticsService} from './tracking/analyticsService'
import {attributionService} from './tracking/attributionService'
import {engagementService} from './tracking/engagementService'
import {marketingService} from './tracking/marketingService'
import {socialEventsService} from './tracking/socialEventsService'

let sandbox: ReturnType<typeof connectServices>

beforeEach(() => void (sandbox = connectServices()))
afterEach(() => {
  sandbox.hangUp()
  jest.useRealTimers()
})

describe('remote configuration', () => {
  test('the next start has the last activated values, also while the service is down', async () => {
    sandbox.setRemoteConfig({STORE_URL: 'market://nuvexa'})
    await createHttpRemoteConfig(null).fetchAndActivate()
    // Answers like the login page of a public Wi-Fi: the status is 200, but the body is no record,
    // so the fetch has to reject.
    phone.fetch = () => new Response('<html>Masuk ke Wi-Fi</html>')

    // A second instance plays the next start of the app. It has the first one's values only
    // through the key-value store.
    const restarted = createHttpRemoteConfig(null)
    restarted.setDefaults({STORE_URL: 'default', OTHER: 'default'})
    await restarted.restore()
    await expect(restarted.fetchAndActivate()).rejects.toThrow()

    // One key for each step of the lookup: a fetched value beats the default, a missing one falls
    // back to it, and a key with neither gives an empty text.
    expect(['STORE_URL', 'OTHER', 'UNKNOWN'].map(restarted.getText)).toEqual([
      'market://nuvexa',
      'default',
      '',
    ])
  })

  test('fetches are shared, and repeated only after the minimum interval', async () => {
    const config = createHttpRemoteConfig(null)
    config.setMinimumFetchIntervalMs(1800)
    await Promise.all([config.fetchAndActivate(), config.fetchAndActivate()])
    // The shared fetch is over by now, so it is the interval that holds this call back.
    await config.fetchAndActivate()
    expect(sandbox.requests).toHaveLength(1)

    // Moves the clock on by exactly the interval. That is enough, since a fetch is skipped only
    // while less than 1800 ms have passed.
    jest.useFakeTimers({now: Date.now() + 1800, advanceTimers: true})
    await config.fetchAndActivate()
    expect(sandbox.requests).toHaveLength(2)
  })

  test('a service that never answers counts as failed', async () => {
    jest.useFakeTimers()
    // Settles only when the request is aborted, so the test depends on a time limit that ends it
    // within the 8000 ms below.
    phone.fetch = (_, init) =>
      new Promise((_resolve, reject) => init?.signal?.addEventListener('abort', reject))

    // The `catch` is attached before the clock moves, so the rejection is handled when it comes.
    const outcome = createHttpRemoteConfig(null)
      .fetchAndActivate()
      .catch(() => 'failed')
    await jest.advanceTimersByTimeAsync(8000)

    expect(await outcome).toBe('failed')
  })
})

describe('cloud documents', () => {
  test('are read and partly updated; a missing one is null and is not created', async () => {
    sandbox.documents.set('online-status/M1', {online: false, last_online: 'kemarin'})
    await cloudDocuments.update('online-status', 'M1', {online: true})

    expect(await cloudDocuments.read('online-status', 'M1')).toEqual({
      online: true,
      last_online: 'kemarin',
    })
    await expect(cloudDocuments.update('online-status', 'M2', {online: true})).rejects.toThrow()
    expect(await cloudDocuments.read('online-status', 'M2')).toBeNull()
  })

  test('followers of one document share a connection, and each starts from its state', async () => {
    const [first, second] = [jest.fn(), jest.fn()]
    const stopFirst = cloudDocuments.subscribe('notice', 'beta', first)
    // Makes sure that the connection has already delivered its first state when the second
    // follower joins.
    await waitFor(() => expect(first).toHaveBeenCalled())
    const stopSecond = cloudDocuments.subscribe('notice', 'beta', second)
    stopFirst()
    sandbox.documents.set('notice/beta', {key: 'baru'})

    // The null is the state of the document before it existed. The second follower gets it too,
    // though it joined later.
    await waitFor(() => expect(second.mock.calls).toEqual([[null], [{key: 'baru'}]]))
    expect(first.mock.calls).toEqual([[null]])
    expect(sandbox.requests).toHaveLength(1)
    stopSecond()
  })

  test('only the newest two are followed, and none in the background; all catch up later', async () => {
    const open = new Set<string>()
    // Tracks the open connections by address: a request adds one, and its abort removes it.
    phone.fetch = (url, init) => {
      open.add(url)
      init?.signal?.addEventListener('abort', () => open.delete(url))
      return sandbox.app.request(url, init)
    }
    const oldest = jest.fn()
    const stopOldest = cloudDocuments.subscribe('online-status', 'A', oldest)
    const stops = ['B', 'C'].map(id => cloudDocuments.subscribe('online-status', id, () => {}))
    expect(open.size).toBe(2)

    // Changed while A has no connection, so `oldest` can hear of it only after B and C have
    // stopped and made room.
    sandbox.documents.set('online-status/A', {online: true})
    stops.forEach(stop => stop())
    await waitFor(() => expect(oldest.mock.calls).toEqual([[{online: true}]]))

    phone.setAppState('background')
    expect(open.size).toBe(0)
    // Changed while nothing is connected: the new state has to arrive once the app is in front
    // again.
    sandbox.documents.set('online-status/A', {online: false})
    phone.setAppState('active')
    await waitFor(() => expect(oldest).toHaveBeenLastCalledWith({online: false}))

    stopOldest()
    expect(open.size).toBe(0)
  })
})

describe('tracking', () => {
  const sent = () => sandbox.events.map(({service, name}) => `${service} ${name}`)

  test('events keep their order, and a lost one stops neither the caller nor the rest', async () => {
    // Only the first request fails, which is the one for `lost`; later ones reach the sandbox.
    phone.fetch = jest.fn(sandbox.app.request).mockRejectedValueOnce(new Error('Down'))

    await analyticsService.logEvent('lost', {})
    await analyticsService.logScreenView('Cart')
    await attributionService.setIdentity('7')
    await socialEventsService.logEvent('buyNow', {value: 1})
    await engagementService.logEvent('buyNow', 'fbs', {value: 1})
    await crashReports.setAttributes({brand: 'contoh'})

    // The calls may return before their events have arrived, hence the wait. The comparison covers
    // the order across all five services.
    await waitFor(() =>
      expect(sent()).toEqual([
        'analytics screen_view',
        'attribution set_identity',
        'social buyNow',
        'engagement buyNow',
        'crash set_attributes',
      ]),
    )
  })

  test('marketing hears of an install and of an update, but not of a plain start', async () => {
    await marketingService.trackInstallOrUpdate()
    // Nothing has changed since the first call, so this one has to send nothing.
    await marketingService.trackInstallOrUpdate()
    // Makes it look as if another version had run last, which turns the next call into an update.
    phone.plainStore.set('@TRACKED_VERSION', '0.9.0')
    await marketingService.trackInstallOrUpdate()

    await waitFor(() => expect(sent()).toEqual(['marketing app_install', 'marketing app_update']))
  })
})

test('Google sign-in gives the account, or says that it failed', async () => {
  sandbox.setGoogleAccount({email: 'sari@contoh.test', name: 'Sari'})
  expect(await googleSignIn.signIn()).toEqual({
    outcome: 'signedIn',
    account: {email: 'sari@contoh.test', name: 'Sari', serverAuthCode: expect.stringMatching(/.+/)},
  })

  // A refusal by the service has to come back as an outcome, not as a rejected promise.
  phone.fetch = () => new Response('', {status: 503})
  expect(await googleSignIn.signIn()).toEqual({outcome: 'failed'})
})
