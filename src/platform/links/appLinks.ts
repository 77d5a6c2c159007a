import type {LinkSource} from './contract'
import {MARKETING_PREFIX, OWN_SCHEME, pickLinks} from './linkKinds'
import {allLinks} from './linkSource'

/**
 * Links with the app's own scheme, from other apps or from `urlOpener.open`. Those of marketing
 * campaigns are left to `marketingLinks`.
 */
export const appLinks: LinkSource = pickLinks(allLinks, url =>
  url.startsWith(OWN_SCHEME) && !url.startsWith(MARKETING_PREFIX) ? url : null,
)
