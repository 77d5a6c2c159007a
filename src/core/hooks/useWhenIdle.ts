import {useEffect} from 'react'

/**
 * For work that only makes a later step faster, such as loading the code of the next screen. The
 * work runs after the delay, as soon as the app is idle.
 */
export function useWhenIdle(work: () => void, delayMs: number) {
  useEffect(() => {
    if (typeof requestIdleCallback !== 'function') return
    const timer = setTimeout(() => requestIdleCallback(work), delayMs)
    return () => clearTimeout(timer)
  }, [work, delayMs])
}
