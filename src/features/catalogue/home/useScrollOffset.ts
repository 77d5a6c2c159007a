/*
 * Turns scroll events into an animated number that is set only when the clamped offset changes.
 */
import {useRef} from 'react'
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native'

import {useAnimatedNumber} from '@/ui/useAnimatedNumber'

export type OnScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => void

/** How far a list is scrolled, up to `limit`. */
export function useScrollOffset(axis: 'x' | 'y', limit: number) {
  const offset = useAnimatedNumber(0)
  const last = useRef(0)

  const onScroll: OnScroll = ({nativeEvent}) => {
    // With a limit of 100, an offset of -20 gives 0 and one of 250 gives 100.
    const next = Math.min(Math.max(nativeEvent.contentOffset[axis], 0), limit)
    if (next !== last.current) offset.setValue(next)
    last.current = next
  }

  return {offset, onScroll}
}
