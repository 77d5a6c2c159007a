import {createContext} from 'react'

/** True around hidden pictures that are likely to be seen next: a browser fetches these at once. */
export const ComesNextContext = createContext(false)
