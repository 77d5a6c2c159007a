import {createContext} from 'react'

/**
 * True around pictures that are out of sight but likely to be seen next, as on a carousel's next
 * slide. A browser fetches them at once, not when they come into view.
 */
export const ComesNextContext = createContext(false)
