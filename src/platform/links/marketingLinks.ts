import type {LinkSource} from './contract'
import {MARKETING_PREFIX, pickLinks} from './linkKinds'
import {allLinks} from './linkSource'

/**
 * The links inside "nuvexa://marketing?link=…", the form in which marketing campaigns send them.
 */
export const marketingLinks: LinkSource = pickLinks(allLinks, url =>
  url.startsWith(MARKETING_PREFIX) ? decodeURIComponent(url.slice(MARKETING_PREFIX.length)) : null,
)
