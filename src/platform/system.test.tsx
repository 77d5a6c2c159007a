/*
 * Tests the platform adapters for updates, network, clipboard, launch screen, back key, gestures
 * and device details against mocked native modules. The `phone` double plays the device: a test
 * changes its state, lets the adapter react, then checks the calls or the state that result. It is
 * reset before each test, and the recorded mock calls are cleared after each.
 */
import NetInfo from '@react-native-community/netinfo'
import {render, screen} from '@testing-library/react-native'
import * as NativeClipboard from 'expo-clipboard'
import * as SplashScreen from 'expo-splash-screen'
import * as Updates from 'expo-updates'
import {DeviceEventEmitter, Text} from 'react-native'

import {phone} from '@/testing/doubles/phone'

import {appUpdates} from './appUpdates/appUpdates'
import {backKey} from './backKey/backKey'
import {clipboard} from './clipboard/clipboard'
import {GestureRoot} from './gestures/gestures'
import {launchScreen} from './launchScreen/launchScreen'
import {network} from './network/network'

/**
 * The timer fires after promise callbacks that are already queued, so work that an adapter started
 * without returning its promise can finish first.
 */
const settle = () => new Promise(resolve => setTimeout(resolve))

beforeEach(phone.reset)
// This clears recorded calls but not unused `...Once` answers, so a test has to use up those it
// queues.
afterEach(() => jest.clearAllMocks())

describe('updates', () => {
  const checkForUpdate = Updates.checkForUpdateAsync as jest.Mock
  // Writes onto the mocked module itself, and clearing the mocks does not undo that. A test must
  // set the values it depends on.
  const runAs = (state: object) => Object.assign(jest.requireMock('expo-updates'), state)

  test('an update is fetched after a failed check too, and restarts nobody but after hours', async () => {
    runAs({isEnabled: true})
    checkForUpdate
      .mockRejectedValueOnce(new Error('Down'))
      .mockResolvedValueOnce({isAvailable: true})
    // The spy still returns the real time until `leaveFor` gives it a fixed one.
    const now = jest.spyOn(Date, 'now')
    const stop = appUpdates.keepUpToDate()
    await settle()

    async function leaveFor(minutes: number) {
      phone.setAppState('background')
      // `Date.now()` is read before the new value is set, so absences add up: 1, 60 and 300
      // minutes end at 1, 61 and 361 after the start.
      now.mockReturnValue(Date.now() + minutes * 60_000)
      phone.setAppState('active')
      await settle()
    }
    // The first check uses up the rejection, so one fetch here proves that a failure does not end
    // the checking.
    await leaveFor(1)
    expect(Updates.fetchUpdateAsync).toHaveBeenCalledTimes(1)
    await leaveFor(60)
    expect(Updates.reloadAsync).not.toHaveBeenCalled()
    // Together with the 60 minutes above, this shows only that the limit for a restart lies
    // somewhere between 60 and 300 minutes.
    await leaveFor(300)
    expect(Updates.reloadAsync).toHaveBeenCalledTimes(1)
    stop()
    now.mockRestore()
  })

  test.each([
    [false, 'v1.0.1'],
    [true, null],
  ])('with embedded code %s the description is %s', async (isEmbeddedLaunch, description) => {
    const manifest = {extra: {expoClient: {extra: {updateDescription: 'v1.0.1'}}}}
    runAs({isEnabled: true, isEmbeddedLaunch, manifest})

    // The manifest holds a description in both cases, yet code embedded in the build must give
    // null.
    expect(await appUpdates.getRunningDescription()).toBe(description)
  })
})

test('the internet is reachable on status 200 only, and a lost network is reported', async () => {
  network.configure({url: 'x', reachableIntervalMs: 1, unreachableIntervalMs: 1, timeLimitMs: 1})
  const isReachable = jest.mocked(NetInfo.configure).mock.calls[0]?.[0].reachabilityTest
  expect(await isReachable?.(new Response(null, {status: 200}))).toBe(true)
  // 204 is a success status too, so a test of `response.ok` would wrongly pass it.
  expect(await isReachable?.(new Response(null, {status: 204}))).toBe(false)

  const offline = {isConnected: false, isInternetReachable: false}
  const listener = jest.fn()
  const stop = network.subscribe(listener)
  phone.setNetwork(offline)
  stop()
  expect(listener.mock.calls).toEqual([[offline]])
  expect(await network.getState()).toEqual(offline)
})

test('a copy that the phone refuses is a failure', async () => {
  await clipboard.setText('KODE')
  expect(phone.clipboard).toBe('KODE')

  // The native call reports a refusal by resolving to false. The adapter has to turn that into a
  // rejection, or callers would take the copy as done.
  jest.mocked(NativeClipboard.setStringAsync).mockResolvedValueOnce(false)
  await expect(clipboard.setText('LAIN')).rejects.toThrow()
})

test('a failing launch screen stops nothing', async () => {
  jest.mocked(SplashScreen.preventAutoHideAsync).mockRejectedValueOnce(new Error('Gone'))
  jest.mocked(SplashScreen.hideAsync).mockRejectedValueOnce(new Error('Gone'))

  launchScreen.hold()
  launchScreen.hide()
  await settle()

  expect(SplashScreen.hideAsync).toHaveBeenCalled()
})

test('the back key goes to the newest handler that is still subscribed', () => {
  const presses: string[] = []
  // `push` returns the new length, so each handler returns true, React Native's sign that a press
  // was dealt with. That keeps the older handler out of the first press.
  const [stopOlder, stopNewer] = ['older', 'newer'].map(name =>
    backKey.subscribe(() => presses.push(name) > 0),
  )

  DeviceEventEmitter.emit('hardwareBackPress')
  stopNewer?.()
  DeviceEventEmitter.emit('hardwareBackPress')
  stopOlder?.()

  expect(presses).toEqual(['newer', 'older'])
})

test('the gesture root draws the app', async () => {
  await render(
    <GestureRoot>
      <Text>Nuvexa</Text>
    </GestureRoot>,
  )
  expect(screen.getByText('Nuvexa')).toBeTruthy()
})

test('the user agent is a valid header whatever the phone is called', () => {
  // A fresh module registry makes the device module load again and read this mocked model, not
  // values computed earlier.
  jest.isolateModules(() => {
    jest.doMock('expo-device', () => ({modelName: 'Ponsel 红米 9', osVersion: '12'}))
    const {userAgent} = jest.requireActual('./device/device').device

    // The class after "Ponsel " admits printable ASCII only, so the Chinese characters must not
    // get through.
    expect(userAgent).toMatch(/^Mozilla\/5\.0 \(Linux; Android 12; Ponsel [\x20-\x7e]+$/)
  })
})
