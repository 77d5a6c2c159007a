import type {LinkSource} from './contract'
import {MARKETING_PREFIX, pickLinks} from './linkKinds'
import {allLinks} from './linkSource'

/**
 * Marketing campaigns put their links inside another one, "nuvexa://marketing?link=…". This source
 * takes them out.
 */
export const marketingLinks: LinkSource = pickLinks(allLinks, url =>
  url.startsWith(MARKETING_PREFIX) ? decodeURIComponent(url.slice(MARKETING_PREFIX.length)) : null,
)
