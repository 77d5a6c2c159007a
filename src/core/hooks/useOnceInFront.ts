import {NavigationContext} from '@react-navigation/native'
import {use, useEffect, useRef} from 'react'

import {useIsOnScreen} from './useIsOnScreen'

/** For a move that an answer leads to: nobody is taken away from a screen that was opened meanwhile. */
export function useOnceInFront() {
  const navigation = use(NavigationContext)
  const isInFront = useIsOnScreen()
  const heldMove = useRef<() => void>(undefined)

  useEffect(() => {
    if (!isInFront) return
    heldMove.current?.()
    heldMove.current = undefined
  }, [isInFront])

  /** Makes the move at once, or when the screen is in front again. */
  return (move: () => void) => {
    // Asked anew: the answer may come to a function from before the other screen was opened.
    if (navigation?.isFocused() ?? true) move()
    else heldMove.current = move
  }
}
