/*
 * Hides the launch screen and hands back what `launchScreen.hide` returns.
 */
import {launchScreen} from '@/platform/launchScreen/launchScreen'

export const hideSplashScreen = () => launchScreen.hide()
