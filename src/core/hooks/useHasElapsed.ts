import {useEffect, useState} from 'react'

/** False until the component has been mounted for this long. */
export function useHasElapsed(delayMs: number) {
  const [hasElapsed, setHasElapsed] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setHasElapsed(true), delayMs)
    return () => clearTimeout(timer)
  }, [delayMs])

  return hasElapsed
}
