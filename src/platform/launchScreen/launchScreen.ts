import type {LaunchScreen} from './contract'

/** A browser has no launch screen. It draws the app's own loading view first. */
export const launchScreen: LaunchScreen = {hold() {}, hide() {}}
