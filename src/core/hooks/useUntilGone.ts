import {useEffect, useRef} from 'react'

/**
 * Returns a function that calls `action`, but does nothing once the component has unmounted. For a
 * dialog that closes when an answer comes: if the member has already closed it and opened another
 * dialog, that one must stay open.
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
