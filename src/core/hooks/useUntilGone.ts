import {useEffect, useRef} from 'react'

/**
 * The action, which does nothing any more once its part has gone. For a dialog that closes when its
 * answer comes: by then the member may have closed it and opened another in its place.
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
