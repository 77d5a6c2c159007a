/*
 * Creates the remote configuration from the values on `window`; only if there are none does it
 * read and parse the locally saved ones.
 */
import {readLocal} from './browser/localValues'
import type {RemoteConfigService} from './contracts/remoteConfigService'
import {createHttpRemoteConfig, REMOTE_CONFIG_KEY} from './http/remoteConfig'
import {parseRecord} from './support/json'

export const remoteConfigService: RemoteConfigService = createHttpRemoteConfig(
  window.__REMOTE_CONFIG__ ?? parseRecord(readLocal(REMOTE_CONFIG_KEY)),
)
