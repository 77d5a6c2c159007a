import type {LaunchScreen} from './contract'

/** A page has no launch screen: the app's own loading view is the first thing drawn. */
export const launchScreen: LaunchScreen = {hold() {}, hide() {}}
