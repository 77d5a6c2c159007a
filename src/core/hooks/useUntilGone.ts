import {useEffect, useRef} from 'react'

/**
 * The returned function does nothing after unmount, so a late answer can't close a newer dialog.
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
