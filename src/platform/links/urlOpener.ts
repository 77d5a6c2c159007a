import type {UrlOpener} from './contract'
import {externalApps} from './externalApps'
import {addressesOf} from './intentLink'
import {OWN_SCHEME, schemeOf} from './linkKinds'
import {deliverOwnLink} from './linkSource'

/** These schemes could run a script inside the app, or expose its files. */
const UNSAFE_SCHEMES = ['javascript', 'vbscript', 'data', 'blob', 'about', 'file', 'content']

function isSafe(url: string) {
  const scheme = schemeOf(url)
  return scheme !== '' && !UNSAFE_SCHEMES.includes(scheme)
}

async function open(url: string) {
  if (url.startsWith(OWN_SCHEME)) deliverOwnLink(url)
  else if (isSafe(url)) await externalApps.open(url)
  else throw new Error(`can't open ${url}`)
}

/** Opens a URL in the app that handles it, which may be this one. */
export const urlOpener: UrlOpener = {
  canOpen: async url => url.startsWith(OWN_SCHEME) || (isSafe(url) && externalApps.canOpen(url)),
  open,
  async tryOpen(url) {
    for (const address of addressesOf(url)) {
      const hasOpened = await open(address).then(
        () => true,
        () => false,
      )
      if (hasOpened) return true
    }
    return false
  },
}
