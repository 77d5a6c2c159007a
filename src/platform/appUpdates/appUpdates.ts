import {request} from '../common/http/request'
import type {AppUpdates} from './contract'

const REACHABLE_WITHIN_MS = 3000
/** By then the new page has taken over, or the member has kept this one for what is unsaved in it. */
const RELOAD_MS = 3000

/** A page is as new as its last load. */
export const appUpdates: AppUpdates = {
  keepUpToDate: () => () => {},
  getRunningDescription: async () => null,

  async reloadPage(isStillWanted) {
    // Without a connection a reload would take the whole app away.
    const options = {cache: 'no-store', timeLimitMs: REACHABLE_WITHIN_MS} as const
    const page = await request(location.href, options).catch(() => undefined)
    if (!page?.ok || isRunning(page.text) || !isStillWanted()) return
    location.reload()
    await new Promise(resolve => setTimeout(resolve, RELOAD_MS))
  },
}

/** The same page would ask for the same files again, and lose what is written in this one. */
const isRunning = (page: string) =>
  Array.from(document.querySelectorAll('script[defer]')).every(script =>
    page.includes(script.getAttribute('src') ?? ''),
  )
