/*
 * Queues marketing events and tells an install from an update by comparing the app's version with
 * the one stored at an earlier start.
 */
import {device} from '../device/device'
import {keyValueStore} from '../keyValueStore/keyValueStore'
import type {MarketingService} from './contract'
import {postEvent} from './postEvent'

const TRACKED_VERSION_KEY = '@TRACKED_VERSION'

export const marketingService: MarketingService = {
  trackEvent: (name, params) => postEvent('marketing', name, params),
  setUserIdentity: id => postEvent('marketing', 'set_identity', {id}),
  logIn: id => postEvent('marketing', 'log_in', {id}),
  logOutAndClearIdentity: () => postEvent('marketing', 'log_out'),
  updateUserProfile: profile => postEvent('marketing', 'update_profile', profile),

  async trackInstallOrUpdate() {
    const version = device.appVersion
    const [tracked] = await keyValueStore.getMany([TRACKED_VERSION_KEY])
    if (tracked === version) return
    // Stored before the event is queued: if storing rejects, nothing is sent, and the next start
    // tries again.
    await keyValueStore.setMany([[TRACKED_VERSION_KEY, version]])
    // With nothing stored, version 1.2 is an install; with 1.1 stored, it is an update.
    await postEvent('marketing', tracked ? 'app_update' : 'app_install', {version})
  },
}
