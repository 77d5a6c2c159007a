import type {ExternalApps} from './contract'
import {externalApps} from './externalApps'
import {OWN_SCHEME} from './linkKinds'
import {deliverOwnLink} from './linkSource'

/** Opens an address in the app that serves it. The app's own links come back through `appLinks`. */
export const urlOpener: ExternalApps = {
  canOpen: async url => url.startsWith(OWN_SCHEME) || externalApps.canOpen(url),
  open: async url => (url.startsWith(OWN_SCHEME) ? deliverOwnLink(url) : externalApps.open(url)),
}
