import {directNavigationBanner} from './directNavigationBanner'
import {directNotification} from './directNotification'

const dispatcher = {directNotification, directNavigationBanner}

/** Gives a component the functions that open the screen for a link or a banner. */
export const useDirectNavigation = () => dispatcher
