/*
 * Fetches updates while the app runs and applies them by a restart after a long absence.
 * `keepUpToDate` looks for an update at once and again on returns to the app. Two flags shared by
 * the module keep fetches from overlapping and end the search once an update is ready.
 */
import * as Updates from 'expo-updates'

import {appState} from '../appState/appState'
import {textOf} from '../common/json'
import type {AppUpdates} from './contract'

/** How long the app must be in the background before an update restarts it. */
const LONG_ABSENCE_MS = 4 * 3600_000

let isFetching = false
let isUpdateReady = false

async function fetchNewestUpdate() {
  if (isFetching || isUpdateReady) return
  isFetching = true
  try {
    const found = await Updates.checkForUpdateAsync()
    // A return to the code that the app was installed with is not reported as available, so it
    // needs its own check.
    if (!found.isAvailable && !found.isRollBackToEmbedded) return
    const fetched = await Updates.fetchUpdateAsync()
    isUpdateReady = fetched.isNew || fetched.isRollBackToEmbedded
  } catch {
    // Tried again when the member next returns to the app.
  } finally {
    isFetching = false
  }
}

export const appUpdates: AppUpdates = {
  keepUpToDate() {
    if (!Updates.isEnabled) return () => {}
    void fetchNewestUpdate()

    // With an update ready, a return after 5 hours (18,000,000 ms, above the limit of 14,400,000)
    // restarts the app. After 3 hours it only calls `fetchNewestUpdate`, which returns at once.
    let leftAtMs = Date.now()
    return appState.subscribe(state => {
      if (state !== 'active') leftAtMs = Date.now()
      else if (isUpdateReady && Date.now() - leftAtMs > LONG_ABSENCE_MS) {
        Updates.reloadAsync().catch(() => {})
      } else void fetchNewestUpdate()
    })
  },

  async getRunningDescription() {
    const {isEnabled, isEmbeddedLaunch, manifest} = Updates
    if (!isEnabled || isEmbeddedLaunch || !('extra' in manifest)) return null
    return textOf(manifest.extra?.expoClient?.extra?.updateDescription) || null
  },

  reloadPage: async () => {},
}
