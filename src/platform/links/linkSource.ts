import {createListeners} from '../common/listeners'
import type {LinkSource} from './contract'
import {incomingLinks} from './incomingLinks'

const openedByTheApp = createListeners<string>()

/**
 * Opens a link of the app's own scheme within the app. If Android delivered it, another app could
 * get it.
 */
export const deliverOwnLink = openedByTheApp.tell

/** Links from outside the app, and those passed to `deliverOwnLink`. */
export const allLinks: LinkSource = {
  getLaunchLink: incomingLinks.getLaunchLink,
  subscribe(listener) {
    const subscriptions = [incomingLinks.subscribe(listener), openedByTheApp.add(listener)]
    return () => subscriptions.forEach(unsubscribe => unsubscribe())
  },
}
