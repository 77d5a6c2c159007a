import {useSyncExternalStore} from 'react'

import {appState} from '@/platform/appState/appState'

const LOOK_EVERY_MS = 60_000

/**
 * What `read` makes of the clock, such as an age in words or the day: its caller is drawn anew when that
 * changes. Something that is new at each look, as the time itself, would be drawn for ever.
 */
export const useNow = <Value extends string | boolean>(read: () => Value) =>
  useSyncExternalStore(followClock, read)

/** Timers stand still in the background. */
function followClock(look: () => void) {
  const looks = setInterval(look, LOOK_EVERY_MS)
  const stopFollowing = appState.subscribe(look)
  return () => {
    clearInterval(looks)
    stopFollowing()
  }
}
