/*
 * Wraps `PressArea` and drops presses that follow too soon.
 */
import {useRef} from 'react'
import type {GestureResponderEvent} from 'react-native'

import {momentOf} from '@/core/presses'

import {PressArea, type PressAreaProps} from './PressArea'

export const TAP_GUARD_MS = 500

export type PressableProps = PressAreaProps

/** The tap area for actions: a double tap runs `onPress` once. */
export function Pressable({onPress, ...props}: PressableProps) {
  const lastPressMs = useRef(-Infinity)

  function pressOnce(event: GestureResponderEvent) {
    const ms = momentOf(event) || performance.now()
    // A dropped press doesn't extend the wait: of presses at 0, 400 and 600 ms, the first and the
    // third run.
    if (ms - lastPressMs.current < TAP_GUARD_MS) return
    lastPressMs.current = ms
    onPress?.(event)
  }

  return <PressArea {...props} onPress={pressOnce} />
}
