import {useEffect, useRef} from 'react'

/**
 * Returns `action` in a form that does nothing once the caller has unmounted. For a dialog that
 * closes when an answer comes: the member may have closed it before and opened another one.
 */
export function useUntilGone(action: () => void) {
  const isDrawn = useRef(false)

  useEffect(() => {
    isDrawn.current = true
    return () => {
      isDrawn.current = false
    }
  }, [])

  return () => {
    if (isDrawn.current) action()
  }
}
