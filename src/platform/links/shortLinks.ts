import appIdentity from '../appIdentity.json'
import {callService, request} from '../common/http/request'
import {parseRecord, textOf} from '../common/json'
import {settings} from '../settings'
import {pickLinks} from './linkKinds'
import {allLinks} from './linkSource'

/** Short, because the member waits for the screen that the link opens. */
const EXPAND_LIMIT_MS = 3_000

const isShortLink = (url: string) =>
  [settings.deepLink, settings.servicesHost].some(prefix => prefix && url.startsWith(`${prefix}/`))

async function toLongAddress(url: string) {
  if (!/^https?:\/\//.test(url)) return null
  if (!isShortLink(url)) return url

  const {url: target} = await request(url, {timeLimitMs: EXPAND_LIMIT_MS})
  if (!target || target === url) return null
  // The service redirects to the long address, or to a URL that has it in the parameter `link`.
  return new URL(target).searchParams.get('link') ?? target
}

/** The https links that members share. For a short link, listeners get the long address. */
export const shortLinks = {
  ...pickLinks(allLinks, toLongAddress),

  /** Rejects when the service fails. */
  async build(link: string): Promise<string> {
    const answer = await callService('POST', '/links', {
      link,
      domainUriPrefix: settings.deepLink,
      androidPackageName: appIdentity.androidPackage,
      linkType: 'UNGUESSABLE',
    })
    const shortLink = textOf(parseRecord(answer)?.shortLink)
    if (!shortLink) throw new Error('The service gave no short link')
    return shortLink
  },
}
