import {NavigationContext} from '@react-navigation/native'
import {use, useEffect, useRef} from 'react'

import {useIsOnScreen} from './useIsOnScreen'

/**
 * For opening another screen after the server's answer. If the member has left this screen, the
 * other one waits until they come back.
 */
export function useOnceInFront() {
  const navigation = use(NavigationContext)
  const isInFront = useIsOnScreen()
  const heldMove = useRef<() => void>(undefined)

  useEffect(() => {
    if (!isInFront) return
    heldMove.current?.()
    heldMove.current = undefined
  }, [isInFront])

  /** Runs `move` at once, or when this screen is in front again. */
  return (move: () => void) => {
    // The caller may hold an old copy of this function, in which `isInFront` is outdated.
    if (navigation?.isFocused() ?? true) move()
    else heldMove.current = move
  }
}
