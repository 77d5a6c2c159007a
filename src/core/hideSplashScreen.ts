import {launchScreen} from '@/platform/launchScreen/launchScreen'

/** Fades the launch screen out. */
export const hideSplashScreen = () => launchScreen.hide()
