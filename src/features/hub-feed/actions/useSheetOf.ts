import {useState} from 'react'

/** Opens and closes a sheet that belongs to one post. */
export function useSheetOf(postId: string) {
  const [openFor, setOpenFor] = useState<string>()
  // A list reuses its rows. A sheet that was opened for one post must not act on another.
  if (openFor !== undefined && openFor !== postId) setOpenFor(undefined)

  return {
    isOpen: openFor === postId,
    open: () => setOpenFor(postId),
    close: () => setOpenFor(undefined),
  }
}
