/*
 * Defines the app's own address prefixes and narrows a link source to the links that a `pick`
 * function accepts or rewrites.
 */
import appIdentity from '../appIdentity.json'
import type {LinkSource} from './contract'

export const OWN_SCHEME = `${appIdentity.scheme}://`
/** Followed by the campaign's link, percent-encoded. */
export const MARKETING_PREFIX = `${OWN_SCHEME}marketing?link=`

/** The scheme in lower case, or "" if the text doesn't begin with one. */
export const schemeOf = (url: string) => /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? ''

export function pickLinks(
  source: LinkSource,
  pick: (url: string) => string | null | Promise<string | null>,
): LinkSource {
  const tryPick = async (url: string | null) => {
    try {
      return url ? await pick(url) : null
    } catch {
      // A `pick` that throws, as `decodeURIComponent` does on "%", only drops its link.
      return null
    }
  }

  return {
    getLaunchLink: () => source.getLaunchLink().then(tryPick),
    subscribe(listener) {
      let isSubscribed = true
      const unsubscribe = source.subscribe(async url => {
        const link = await tryPick(url)
        // `pick` may finish after the listener has unsubscribed, and the link must not reach it
        // then.
        if (link && isSubscribed) listener(link)
      })
      return () => {
        isSubscribed = false
        unsubscribe()
      }
    },
  }
}
