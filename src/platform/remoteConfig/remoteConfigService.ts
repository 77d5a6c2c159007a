/*
 * Starts the HTTP remote configuration with the values set on `window`, else with those saved in
 * the browser, so they can be read without waiting for `restore`.
 */
import {parseRecord} from '../common/json'
import {readLocal} from '../keyValueStore/localValues'
import type {RemoteConfigService} from './contract'
import {createHttpRemoteConfig, REMOTE_CONFIG_KEY} from './http'

export const remoteConfigService: RemoteConfigService = createHttpRemoteConfig(
  window.__REMOTE_CONFIG__ ?? parseRecord(readLocal(REMOTE_CONFIG_KEY)),
)
