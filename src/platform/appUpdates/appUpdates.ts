import {request} from '../common/http/request'
import type {AppUpdates} from './contract'

const REACHABLE_WITHIN_MS = 3000
/**
 * How long to wait for the reload. If the page is still open then, the member has cancelled the
 * reload to keep unsaved work.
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

/** Whether a reload would bring nothing new, since the server's page has the same scripts. */
const isSameVersion = (page: string) =>
  Array.from(document.querySelectorAll('script[defer]')).every(script =>
    page.includes(script.getAttribute('src') ?? ''),
  )
