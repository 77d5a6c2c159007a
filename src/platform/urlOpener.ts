import type {ExternalApps} from './contracts/links'
import {OWN_SCHEME} from './support/linkKinds'
import {externalApps} from './system/externalApps'
import {deliverOwnLink} from './system/links'

/** Opens an address in the app that serves it. The app's own links come back through `appLinks`. */
export const urlOpener: ExternalApps = {
  canOpen: async url => url.startsWith(OWN_SCHEME) || externalApps.canOpen(url),
  open: async url => (url.startsWith(OWN_SCHEME) ? deliverOwnLink(url) : externalApps.open(url)),
}
