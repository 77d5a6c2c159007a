import {useRef} from 'react'
import type {GestureResponderEvent} from 'react-native'

import {PressArea, type PressAreaProps} from './PressArea'

const TAP_GUARD_MS = 500

export type PressableProps = PressAreaProps

/** The tap area for actions: a double tap runs `onPress` once. */
export function Pressable({onPress, ...props}: PressableProps) {
  const isResting = useRef(false)

  function pressOnce(event: GestureResponderEvent) {
    if (isResting.current || !onPress) return
    isResting.current = true
    setTimeout(() => {
      isResting.current = false
    }, TAP_GUARD_MS)
    onPress(event)
  }

  return <PressArea {...props} onPress={pressOnce} />
}
