import type {LinkSource} from './contract'
import {MARKETING_PREFIX, pickLinks} from './linkKinds'
import {allLinks} from './linkSource'

/** The deep links of marketing campaigns; the launch link is the pending one. */
export const marketingLinks: LinkSource = pickLinks(allLinks, url =>
  url.startsWith(MARKETING_PREFIX) ? decodeURIComponent(url.slice(MARKETING_PREFIX.length)) : null,
)
