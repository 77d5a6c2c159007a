import {launchScreen} from '@/platform/launchScreen'

/** Fades the launch screen out. */
export const hideSplashScreen = () => launchScreen.hide()
