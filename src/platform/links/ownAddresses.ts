import {settings} from '../settings'
import {OWN_SCHEME} from './linkKinds'

/**
 * Everything before the path. A user name is kept, since "https://ours@theirs" opens "theirs" and
 * must not count as "ours".
 */
const secureOriginOf = (url: string) => /^https:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase()

/** One of the app's own screens, or an https address on one of its own hosts. */
export function isOwnAddress(url: string) {
  if (url.startsWith(OWN_SCHEME)) return true

  const {apiHost, webHost, marketHost, arenaHost, websiteUrl, deepLink} = settings
  const ownOrigins = [apiHost, webHost, marketHost, arenaHost, websiteUrl, deepLink].map(
    secureOriginOf,
  )
  const origin = secureOriginOf(url)
  return origin !== undefined && ownOrigins.includes(origin)
}
