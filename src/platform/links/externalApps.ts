import {listenTo} from '../common/browserPage'
import type {ExternalApps} from './contract'
import {schemeOf} from './linkKinds'

/** A browser can't tell whether these apps exist; refusing lets callers use their web pages. */
const PHONE_SCHEMES = ['whatsapp', 'market', 'intent']
/** These may be served by a web page, which should not take the app's place. */
const WINDOW_SCHEMES = ['https', 'http', 'mailto', 'tel']
const APP_START_LIMIT_MS = 1_500

function openWindow(url: string) {
  // With "noopener" there would be no telling whether the window was blocked.
  const opened = window.open(url, '_blank')
  if (opened) opened.opener = null
  // Too long after the press, as after a request, a browser allows only this window to go.
  else window.location.assign(url)
}

/** The only sign that an app has taken the address is that the page loses the focus. */
function startApp(url: string) {
  return new Promise<void>((resolve, reject) => {
    const stopListening = listenTo(window, 'blur', () => resolve())
    setTimeout(() => {
      stopListening()
      reject(new Error(`can't open ${url}`))
    }, APP_START_LIMIT_MS)
    window.location.assign(url)
  })
}

const isOpenable = (url: string) => !PHONE_SCHEMES.includes(schemeOf(url))

export const externalApps: ExternalApps = {
  canOpen: async url => isOpenable(url),
  async open(url) {
    if (!isOpenable(url)) throw new Error(`can't open ${url}`)
    if (WINDOW_SCHEMES.includes(schemeOf(url))) openWindow(url)
    else await startApp(url)
  },
}
