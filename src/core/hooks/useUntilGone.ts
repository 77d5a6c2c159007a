import {useEffect, useRef} from 'react'

/**
 * Returns a function that calls `action`, but does nothing once the component has unmounted. So a
 * late answer can't close a dialog that the member has opened since.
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
