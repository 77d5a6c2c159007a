import {directNavigationBanner} from './directNavigationBanner'
import {directNotification} from './directNotification'

const dispatcher = {directNotification, directNavigationBanner}

/** The dispatcher of links and banners. Both of its functions also work outside a screen. */
export const useDirectNavigation = () => dispatcher
