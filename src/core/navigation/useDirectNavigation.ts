import {directNavigationBanner} from './directNavigationBanner'
import {directNotification} from './directNotification'

const dispatcher = {directNotification, directNavigationBanner}

/** Outside a component, import `directNotification` and `directNavigationBanner` themselves. */
export const useDirectNavigation = () => dispatcher
