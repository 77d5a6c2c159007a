import {createContext} from 'react'

/**
 * True for what lies out of sight but is likely to be looked at next. A browser fetches its pictures
 * then, and all others as they come into view. A phone fetches whatever is drawn.
 */
export const ComesNextContext = createContext(false)
