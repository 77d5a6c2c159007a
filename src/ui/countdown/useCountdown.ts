import {useEffect, useState} from 'react'

import {generateSeconds} from '@/core/format/dates'
import {appState} from '@/platform/appState/appState'

const TICK_MS = 1000

/** A date text, or milliseconds since the epoch. */
type EndTime = string | number | undefined

const countTo = (endTime: EndTime) => ({endTime, seconds: Math.max(0, generateSeconds(endTime))})

/** The whole seconds left until the end time, and 0 after it. */
export function useCountdown(endTime: EndTime) {
  const [count, setCount] = useState(() => countTo(endTime))
  if (count.endTime !== endTime) setCount(countTo(endTime))
  const isRunning = count.seconds > 0

  useEffect(() => {
    if (!isRunning) return

    const ticks = setInterval(
      () => setCount(last => ({...last, seconds: Math.max(0, last.seconds - 1)})),
      TICK_MS,
    )
    // Timers stand still while the app is in the background, so the count is corrected when it
    // returns.
    const stopFollowing = appState.subscribe(state => {
      if (state === 'active') setCount(countTo(endTime))
    })
    return () => {
      clearInterval(ticks)
      stopFollowing()
    }
  }, [endTime, isRunning])

  return count.seconds
}
