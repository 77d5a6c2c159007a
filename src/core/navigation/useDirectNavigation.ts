/*
 * Bundles two navigation functions in one object, shared by all renders.
 */
import {directNavigationBanner} from './directNavigationBanner'
import {directNotification} from './directNotification'

const dispatcher = {directNotification, directNavigationBanner}

export const useDirectNavigation = () => dispatcher
