import {request} from '../common/http/request'
import type {AppUpdates} from './contract'

const REACHABLE_WITHIN_MS = 3000
/** By then the new page has taken over, or the member has kept this one for what is unsaved in it. */
const RELOAD_MS = 3000

/** A page is as new as its last load. */
export const appUpdates: AppUpdates = {
  keepUpToDate: () => () => {},
  getRunningDescription: async () => null,

  async reloadPage() {
    // Without a connection a reload would take the whole app away.
    const options = {cache: 'no-store', timeLimitMs: REACHABLE_WITHIN_MS} as const
    const page = await request(location.href, options).catch(() => undefined)
    if (!page?.ok) return
    location.reload()
    await new Promise(resolve => setTimeout(resolve, RELOAD_MS))
  },
}
