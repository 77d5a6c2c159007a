import {directNavigationBanner} from './directNavigationBanner'
import {directNotification} from './directNotification'

const dispatcher = {directNotification, directNavigationBanner}

/**
 * Unused for now, like `src/indexes/hooks.ts`, which exports it again. The app imports the two
 * functions directly.
 */
export const useDirectNavigation = () => dispatcher
