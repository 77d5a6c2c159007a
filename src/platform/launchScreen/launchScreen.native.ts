/*
 * Holds the native launch screen until it is told to fade out. Failures of either call are
 * swallowed.
 */
import * as SplashScreen from 'expo-splash-screen'

import type {LaunchScreen} from './contract'

const FADE_MS = 300

async function fadeOut() {
  SplashScreen.setOptions({fade: true, duration: FADE_MS})
  await SplashScreen.hideAsync()
}

export const launchScreen: LaunchScreen = {
  hold: () => void SplashScreen.preventAutoHideAsync().catch(() => {}),
  hide: () => void fadeOut().catch(() => {}),
}
