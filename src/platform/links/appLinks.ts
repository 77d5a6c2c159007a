import type {LinkSource} from './contract'
import {MARKETING_PREFIX, OWN_SCHEME, pickLinks} from './linkKinds'
import {allLinks} from './linkSource'

/**
 * Links of the app's own scheme, except marketing links. They come from outside or from
 * `urlOpener.open`.
 */
export const appLinks: LinkSource = pickLinks(allLinks, url =>
  url.startsWith(OWN_SCHEME) && !url.startsWith(MARKETING_PREFIX) ? url : null,
)
