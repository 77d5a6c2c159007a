import {useLayoutEffect, useRef} from 'react'
import type {GestureResponderEvent, Role} from 'react-native'

import {admitPress, currentRun} from '@/core/presses'

/** The words of a label without its numbers, which change in a stepper, a countdown or an unread count. */
export const withoutNumbers = (label = '') => label.replace(/[\d.,:]+/g, '').trim()

/**
 * Returns a function that tells whether to react to a press. The second press of a double tap is
 * ignored if the first one has made this control appear. A control whose label gets other words
 * counts as a new one.
 */
export function usePressGuard(label?: string, role?: Role) {
  const since = useRef(0)
  const words = withoutNumbers(label)
  useLayoutEffect(() => {
    since.current = currentRun()
  }, [words])

  return (event: GestureResponderEvent) => admitPress(event, since.current, role === 'tab')
}
