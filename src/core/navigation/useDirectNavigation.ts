import {directNavigationBanner} from './directNavigationBanner'
import {directNotification} from './directNotification'

const dispatcher = {directNotification, directNavigationBanner}

/** For `src/indexes/hooks.ts`. The app itself imports the two functions directly. */
export const useDirectNavigation = () => dispatcher
