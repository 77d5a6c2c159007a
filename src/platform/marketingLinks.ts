import type {LinkSource} from './contracts/links'
import {MARKETING_PREFIX, pickLinks} from './support/linkKinds'
import {allLinks} from './system/links'

/** The deep links of marketing campaigns; the launch link is the pending one. */
export const marketingLinks: LinkSource = pickLinks(allLinks, url =>
  url.startsWith(MARKETING_PREFIX) ? decodeURIComponent(url.slice(MARKETING_PREFIX.length)) : null,
)
