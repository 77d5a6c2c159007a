import {useEffect} from 'react'

/**
 * Does work that only saves time later: after the delay, at a moment with nothing else to do.
 * Where the platform can't tell such a moment, it is not done.
 */
export function useWhenIdle(work: () => void, delayMs: number) {
  useEffect(() => {
    if (typeof requestIdleCallback !== 'function') return
    const timer = setTimeout(() => requestIdleCallback(work), delayMs)
    return () => clearTimeout(timer)
  }, [work, delayMs])
}
