import {useEffect, useState} from 'react'

/** False for this long after the first draw: for placeholders that stay a fixed time. */
export function useHasElapsed(delayMs: number) {
  const [hasElapsed, setHasElapsed] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setHasElapsed(true), delayMs)
    return () => clearTimeout(timer)
  }, [delayMs])

  return hasElapsed
}
