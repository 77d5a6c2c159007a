import {useEffect} from 'react'

/** For work that only makes a later step faster, such as loading the next screen's code. */
export function useWhenIdle(work: () => void, delayMs: number) {
  useEffect(() => {
    if (typeof requestIdleCallback !== 'function') return
    const timer = setTimeout(() => requestIdleCallback(work), delayMs)
    return () => clearTimeout(timer)
  }, [work, delayMs])
}
