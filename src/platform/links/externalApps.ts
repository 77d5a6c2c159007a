import {listenTo} from '../common/browserPage'
import {withoutUnloadWarning} from '../unloadWarning/useUnloadWarning'
import type {ExternalApps} from './contract'
import {schemeOf} from './linkKinds'

/**
 * Links that `open` refuses, since a browser can't tell whether these apps are installed. Callers
 * can then try a web page.
 */
const PHONE_SCHEMES = ['whatsapp', 'market', 'intent']
/** Links that open in a new window. In the app's own window, a web page would replace the app. */
const WINDOW_SCHEMES = ['https', 'http', 'mailto', 'tel']
const APP_START_LIMIT_MS = 1_500

function openWindow(url: string) {
  // With the option "noopener", `window.open` would not tell whether the window was blocked.
  const opened = window.open(url, '_blank')
  if (opened) opened.opener = null
  // Browsers block a new window that doesn't open right after a press. The link then opens in the
  // app's own window.
  else window.location.assign(url)
}

/** Starts another app. Only the page's loss of focus tells that this has worked. */
function startApp(url: string) {
  return new Promise<void>((resolve, reject) => {
    const stopListening = listenTo(window, 'blur', () => resolve())
    setTimeout(() => {
      stopListening()
      reject(new Error(`can't open ${url}`))
    }, APP_START_LIMIT_MS)
    withoutUnloadWarning(() => window.location.assign(url))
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
