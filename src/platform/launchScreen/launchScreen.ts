import type {LaunchScreen} from './contract'

/**
 * A browser has no launch screen, so there is nothing to keep up or to hide. The app's own loading
 * view is the first thing drawn.
 */
export const launchScreen: LaunchScreen = {hold() {}, hide() {}}
