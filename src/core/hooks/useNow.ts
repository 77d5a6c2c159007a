import {useSyncExternalStore} from 'react'

import {appState} from '@/platform/appState/appState'

const LOOK_EVERY_MS = 60_000

/**
 * For a text that changes with the time, such as "5 minutes ago". If `read` returned the time
 * itself, the caller would re-render for ever.
 */
export const useNow = <Value extends string | boolean>(read: () => Value) =>
  useSyncExternalStore(followClock, read)

/**
 * Calls `look` every minute, and also when the member comes back to the app, because timers stop in
 * the background.
 */
function followClock(look: () => void) {
  const looks = setInterval(look, LOOK_EVERY_MS)
  const stopFollowing = appState.subscribe(look)
  return () => {
    clearInterval(looks)
    stopFollowing()
  }
}
