import type {ExternalApps} from './contract'

/** These would run or show something in the page's own name. */
const UNSAFE_SCHEMES = ['javascript:', 'vbscript:', 'data:', 'blob:', 'file:', 'about:']
/** A browser can't tell whether these apps exist; refusing lets callers use their web pages. */
const PHONE_SCHEMES = ['whatsapp:', 'market:', 'intent:']

function isOpenable(url: string) {
  try {
    return ![...UNSAFE_SCHEMES, ...PHONE_SCHEMES].includes(new URL(url).protocol)
  } catch {
    return false
  }
}

export const externalApps: ExternalApps = {
  canOpen: async url => isOpenable(url),
  async open(url) {
    if (!isOpenable(url)) throw new Error(`can't open ${url}`)
    window.open(url, '_blank', 'noopener')
  },
}
