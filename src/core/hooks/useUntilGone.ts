import {useEffect, useRef} from 'react'

/**
 * Returns `action` in a form that does nothing once the caller has unmounted. For a dialog that
 * closes when an answer comes: by then, the member may have closed it and opened another one, which
 * has to stay open.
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
