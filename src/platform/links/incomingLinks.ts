import {listenTo} from '../common/browserPage'
import type {LinkSource} from './contract'

const LINK_PARAMETER = 'link'
const LINK_EVENT = 'nuvexa:link'

/** Takes the link out of the address bar, so that a reload doesn't open it again. */
function takeLaunchLink() {
  const address = new URL(window.location.href)
  const link = address.searchParams.get(LINK_PARAMETER)
  if (link === null) return null
  address.searchParams.delete(LINK_PARAMETER)
  window.history.replaceState(window.history.state, '', address)
  return link
}

const launchLink = takeLaunchLink()

export const incomingLinks: LinkSource = {
  getLaunchLink: async () => launchLink,
  subscribe: listener =>
    listenTo(window, LINK_EVENT, event => {
      if (event instanceof CustomEvent && typeof event.detail === 'string') listener(event.detail)
    }),
}
