import {request} from '../common/http/request'
import type {AppUpdates} from './contract'

const REACHABLE_WITHIN_MS = 3000
/**
 * How long the reload may take. If this page is still open afterwards, the browser has asked about
 * unsaved work, and the member has chosen to stay.
 */
const RELOAD_MS = 3000

/** In a browser, each load of the page brings the newest code. */
export const appUpdates: AppUpdates = {
  keepUpToDate: () => () => {},
  getRunningDescription: async () => null,

  async reloadPage(isStillWanted) {
    // First checks that the server answers: without a connection, a reload would replace the app
    // with the browser's error page.
    const options = {cache: 'no-store', timeLimitMs: REACHABLE_WITHIN_MS} as const
    const page = await request(location.href, options).catch(() => undefined)
    if (!page?.ok || isSameVersion(page.text) || !isStillWanted()) return
    location.reload()
    await new Promise(resolve => setTimeout(resolve, RELOAD_MS))
  },
}

/**
 * Whether the server's page uses the same scripts as the open one. A reload would then bring
 * nothing new, and lose what the member has typed.
 */
const isSameVersion = (page: string) =>
  Array.from(document.querySelectorAll('script[defer]')).every(script =>
    page.includes(script.getAttribute('src') ?? ''),
  )
