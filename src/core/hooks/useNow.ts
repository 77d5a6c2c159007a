import {useSyncExternalStore} from 'react'

import {appState} from '@/platform/appState/appState'

const LOOK_EVERY_MS = 60_000

/**
 * For texts that change with the time, such as "5 minutes ago". Calls `read` every minute, and
 * re-renders the caller when the result has changed. `read` must not return the time itself: that
 * differs at each call, so the caller would re-render for ever.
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
