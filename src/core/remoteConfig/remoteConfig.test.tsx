/*
 * Checks how remote texts turn into switches, a minimum version and a limited wait at the start.
 * Values go in through `sandbox.setSwitches`, inside `act` once something is mounted, since an
 * activation makes mounted switches read again. Spies on `remoteConfigService` imitate a device
 * without values or a fetch that hangs.
 */
import {act, render, renderHook, screen} from '@testing-library/react-native'
import {Text} from 'react-native'

import {remoteConfigService} from '@/platform/remoteConfig/remoteConfigService'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {DeviceInfo} from '../DeviceInfo'
import {remoteConfig} from './remoteConfig'
import {generateFinalFlagName, useFixedSwitch} from './values'
import {withFeatureFlag} from './withFeatureFlag'

const sandbox = setUpSandbox()

test.each([
  ['Production', 'QUELLIP'],
  ['beta', 'QUELLIP'],
  ['staging', 'QUELLIP_STG'],
])('the environment %s reads %s', (env, key) => {
  expect(generateFinalFlagName('QUELLIP', env)).toBe(key)
})

test('a switched component follows the active value', async () => {
  const Old = ({title}: {title: string}) => <Text>old {title}</Text>
  const New = ({title}: {title: string}) => <Text>new {title}</Text>
  const Cart = withFeatureFlag('REVAMP_CART')(Old)(New)
  await render(<Cart title="cart" />)
  // No switch has been set yet, so the sandbox itself must start with this one on.
  expect(screen.getByText('new cart')).toBeOnTheScreen()

  await act(() => sandbox.setSwitches({REVAMP_CART: 'false'}))
  expect(screen.getByText('old cart')).toBeOnTheScreen()
})

test('a fixed switch waits for a configuration, and then keeps its value for the run', async () => {
  const hasValues = jest.spyOn(remoteConfigService, 'hasValues').mockReturnValue(false)
  await sandbox.setSwitches({MENU_NFT: false})
  const early = await renderHook(() => useFixedSwitch('MENU_NFT'))
  // Without values, "off" is returned but not kept; otherwise the switch could not turn on below.
  expect(early.result.current).toBe(false)

  hasValues.mockRestore()
  await act(() => sandbox.setSwitches({MENU_NFT: true}))
  expect(early.result.current).toBe(true)

  await act(() => sandbox.setSwitches({MENU_NFT: false}))
  const later = await renderHook(() => useFixedSwitch('MENU_NFT'))
  // The first known value lives in a cell, not in the component, so a hook mounted later gets it
  // too.
  expect([early.result.current, later.result.current]).toEqual([true, true])
})

test.each([
  ['', false],
  [DeviceInfo.APP_VERSION, false],
  ['99.0.0', true],
])('the minimum version "%s" forces an update: %s', async (MIN_APP_VERSION, isForced) => {
  await sandbox.setSwitches({MIN_APP_VERSION})

  // `toBe(false)` also proves that the fetch worked, since a failed one gives undefined.
  expect(await remoteConfig.getForceUpdateStatus()).toBe(isForced)
})

describe('a service that never answers', () => {
  afterEach(() => {
    jest.useRealTimers()
    jest.restoreAllMocks()
  })

  test.each([
    [1000, true],
    [5000, false],
  ])('holds the start for %i ms when having values is %s', async (limitMs, hasValues) => {
    jest.useFakeTimers()
    jest.spyOn(remoteConfigService, 'hasValues').mockReturnValue(hasValues)
    jest.spyOn(remoteConfigService, 'fetchAndActivate').mockReturnValue(new Promise(() => {}))
    const open = jest.fn()
    void remoteConfig.loadForStart().then(open)

    // Looks 100 ms before and after the limit, for example at 900 and 1100 ms. The unmocked
    // `restore` runs first, so it may use up at most that margin.
    await jest.advanceTimersByTimeAsync(limitMs - 100)
    expect(open).not.toHaveBeenCalled()
    await jest.advanceTimersByTimeAsync(200)
    expect(open).toHaveBeenCalled()
  })
})
