import * as RemoteConfig from '@react-native-firebase/remote-config'

import type {RemoteConfigService} from './contract'

const FETCH_LIMIT_MS = 8_000

const config = RemoteConfig.getRemoteConfig()

export const firebaseRemoteConfig: RemoteConfigService = {
  // Does nothing: the library has the last activated values as soon as it is loaded.
  restore: async () => {},
  hasValues: () => config.fetchTimeMillis > 0,
  getText: key => RemoteConfig.getString(config, key),
  setDefaults(defaults) {
    config.defaultConfig = defaults
  },
  setMinimumFetchIntervalMs(intervalMs) {
    config.settings = {minimumFetchIntervalMillis: intervalMs, fetchTimeoutMillis: FETCH_LIMIT_MS}
  },
  async fetchAndActivate() {
    await RemoteConfig.fetchAndActivate(config)
  },
}
