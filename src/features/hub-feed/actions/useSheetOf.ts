import {useState} from 'react'

/**
 * Opens and closes a sheet of one post. A list reuses its rows for other posts, and a sheet that
 * was opened for one post must not act on the next.
 */
export function useSheetOf(postId: string) {
  const [openFor, setOpenFor] = useState<string>()
  if (openFor !== undefined && openFor !== postId) setOpenFor(undefined)

  return {
    isOpen: openFor === postId,
    open: () => setOpenFor(postId),
    close: () => setOpenFor(undefined),
  }
}
