import {useSyncExternalStore} from 'react'

import {appState} from '@/platform/appState/appState'

const LOOK_EVERY_MS = 60_000

/**
 * Returns what `read` makes of the clock, such as an age in words, and re-renders the caller when
 * that changes. `read` must not return the time itself, which differs at each call: the caller
 * would re-render for ever.
 */
export const useNow = <Value extends string | boolean>(read: () => Value) =>
  useSyncExternalStore(followClock, read)

/**
 * Looks at the clock every minute, and when the member comes back to the app: timers stop in the
 * background.
 */
function followClock(look: () => void) {
  const looks = setInterval(look, LOOK_EVERY_MS)
  const stopFollowing = appState.subscribe(look)
  return () => {
    clearInterval(looks)
    stopFollowing()
  }
}
