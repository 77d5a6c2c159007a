import {createListeners} from '../common/listeners'
import type {LinkSource} from './contract'
import {incomingLinks} from './incomingLinks'

const openedByTheApp = createListeners<string>()

/** Opens a `nuvexa://` link within the app. Sent through Android, it could reach another app. */
export const deliverOwnLink = openedByTheApp.tell

/** Links from outside the app, and those passed to `deliverOwnLink`. */
export const allLinks: LinkSource = {
  getLaunchLink: incomingLinks.getLaunchLink,
  subscribe(listener) {
    const subscriptions = [incomingLinks.subscribe(listener), openedByTheApp.add(listener)]
    return () => subscriptions.forEach(unsubscribe => unsubscribe())
  },
}
