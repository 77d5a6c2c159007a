import {useSyncExternalStore} from 'react'

import {appState} from '@/platform/appState/appState'

import {today} from '../format/dates'

const LOOK_EVERY_MS = 60_000

/** The day that it is, also when a screen is still open after midnight. */
export const useToday = () => useSyncExternalStore(followDay, today)

/** Timers stand still in the background. */
function followDay(look: () => void) {
  const looks = setInterval(look, LOOK_EVERY_MS)
  const stopFollowing = appState.subscribe(look)
  return () => {
    clearInterval(looks)
    stopFollowing()
  }
}
