import {remoteConfigService} from '@/platform/remoteConfig/remoteConfigService'

import {DeviceInfo} from '../DeviceInfo'
import {isVersionUptodate} from '../format/version'
import {writeCell} from '../state/cells'
import {inc} from '../state/updaters'
import {waitAtMost} from '../timing'
import {aRemoteConfigActivations, getValueRemoteConfig} from './values'

const MINIMUM_FETCH_INTERVAL_MS = 1800
const START_LIMIT_MS = {withValues: 1000, withoutValues: 5000}

/** Activates the values that were saved on the device, for a start without a connection. */
async function restore() {
  await remoteConfigService.restore()
  writeCell(aRemoteConfigActivations, inc)
}

async function fetchAndActivate() {
  await remoteConfigService.fetchAndActivate()
  writeCell(aRemoteConfigActivations, inc)
}

/**
 * The first screen waits for the configuration, but not for long. Values that arrive after that
 * become active while the app is in use.
 */
async function loadForStart() {
  await waitAtMost(START_LIMIT_MS.withValues, restore())
  const {withValues, withoutValues} = START_LIMIT_MS
  await waitAtMost(remoteConfigService.hasValues() ? withValues : withoutValues, fetchAndActivate())
}

async function setDefaults() {
  await remoteConfigService.setDefaults({staging_android_min_version: DeviceInfo.APP_VERSION})
  await remoteConfigService.setMinimumFetchIntervalMs(MINIMUM_FETCH_INTERVAL_MS)
  await fetchAndActivate()
}

const getRemoteVersion = () => getValueRemoteConfig('MIN_APP_VERSION', 'string')

/** Returns undefined if the service can't be reached. `setDefaults` also fetches the new values. */
async function readFresh<T>(read: () => T) {
  try {
    await setDefaults()
    return read()
  } catch {
    return undefined
  }
}

export const remoteConfig = {
  loadForStart,
  fetchAndActivate,
  setDefaults,
  getRemoteVersion,
  /** True when the installed app is too old. */
  getForceUpdateStatus: () =>
    readFresh(() => !isVersionUptodate(DeviceInfo.APP_VERSION, getRemoteVersion())),
  getStoreUrl: () => readFresh(() => getValueRemoteConfig('STORE_URL', 'string')),
}
