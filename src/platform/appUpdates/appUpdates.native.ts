import * as Updates from 'expo-updates'

import {appState} from '../appState/appState'
import {textOf} from '../common/json'
import type {AppUpdates} from './contract'

let isUpdating = false

async function installNewestUpdate() {
  if (isUpdating) return
  isUpdating = true
  try {
    const found = await Updates.checkForUpdateAsync()
    if (!found.isAvailable && !found.isRollBackToEmbedded) return
    const fetched = await Updates.fetchUpdateAsync()
    if (fetched.isNew || fetched.isRollBackToEmbedded) await Updates.reloadAsync()
  } catch {
    // The running code stays; the next return to the front tries again.
  } finally {
    isUpdating = false
  }
}

export const appUpdates: AppUpdates = {
  keepUpToDate() {
    if (!Updates.isEnabled) return () => {}
    void installNewestUpdate()
    return appState.subscribe(state => {
      if (state === 'active') void installNewestUpdate()
    })
  },

  async getRunningDescription() {
    const {isEnabled, isEmbeddedLaunch, manifest} = Updates
    if (!isEnabled || isEmbeddedLaunch || !('extra' in manifest)) return null
    return textOf(manifest.extra?.expoClient?.extra?.updateDescription) || null
  },
}
