/*
 * Uses Firebase's remote configuration if its module is loaded, else the HTTP one, which has no
 * values until `restore` or a fetch.
 */
import {loadVendor} from '../common/loadVendors'
import type {RemoteConfigService} from './contract'
import {createHttpRemoteConfig} from './http'

export const remoteConfigService: RemoteConfigService =
  loadVendor.config()?.firebaseRemoteConfig ?? createHttpRemoteConfig(null)
