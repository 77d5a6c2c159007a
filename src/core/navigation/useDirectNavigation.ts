import {directNavigationBanner} from './directNavigationBanner'
import {directNotification} from './directNotification'

const dispatcher = {directNotification, directNavigationBanner}

/** Outside a component, import the two functions themselves. */
export const useDirectNavigation = () => dispatcher
