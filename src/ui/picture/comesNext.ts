import {createContext} from 'react'

/**
 * True around pictures that are out of sight but likely to be seen next, as on a carousel's next
 * slide. A browser fetches these at once, and others when they come into view. A phone fetches all
 * that are drawn.
 */
export const ComesNextContext = createContext(false)
