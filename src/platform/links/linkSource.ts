import {createListeners} from '../common/listeners'
import type {LinkSource} from './contract'
import {incomingLinks} from './incomingLinks'

const openedByTheApp = createListeners<string>()

/**
 * Delivers a link of the app's own scheme inside the app. If Android delivered it, another app that
 * claims the same scheme could get it.
 */
export const deliverOwnLink = openedByTheApp.tell

/**
 * The links that reach the app from outside, and those that the app delivers itself with
 * `deliverOwnLink`.
 */
export const allLinks: LinkSource = {
  getLaunchLink: incomingLinks.getLaunchLink,
  subscribe(listener) {
    const subscriptions = [incomingLinks.subscribe(listener), openedByTheApp.add(listener)]
    return () => subscriptions.forEach(unsubscribe => unsubscribe())
  },
}
