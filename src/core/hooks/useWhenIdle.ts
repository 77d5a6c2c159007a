import {useEffect} from 'react'

/**
 * Runs `work` once the app is idle. Where `requestIdleCallback` is missing, it never runs, so use
 * this only for preloading.
 */
export function useWhenIdle(work: () => void, delayMs: number) {
  useEffect(() => {
    if (typeof requestIdleCallback !== 'function') return
    const timer = setTimeout(() => requestIdleCallback(work), delayMs)
    return () => clearTimeout(timer)
  }, [work, delayMs])
}
