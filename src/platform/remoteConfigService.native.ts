/*
 * Picks Firebase's remote configuration when the vendor module offers it, and otherwise creates
 * the HTTP one with no values at load.
 */
import type {RemoteConfigService} from './contracts/remoteConfigService'
import {createHttpRemoteConfig} from './http/remoteConfig'
import {loadVendor} from './vendors/load'

export const remoteConfigService: RemoteConfigService =
  loadVendor.config()?.firebaseRemoteConfig ?? createHttpRemoteConfig(null)
