import {useState} from 'react'

/** A list hands its rows other posts: a sheet that was opened for one must not act on the next. */
export function useSheetOf(postId: string) {
  const [openFor, setOpenFor] = useState<string>()
  if (openFor !== undefined && openFor !== postId) setOpenFor(undefined)

  return {
    isOpen: openFor === postId,
    open: () => setOpenFor(postId),
    close: () => setOpenFor(undefined),
  }
}
