import {useLayoutEffect, useRef} from 'react'
import type {GestureResponderEvent, Role} from 'react-native'

import {admitPress, currentRun} from '@/core/presses'

/** A label without its numbers, which change in a stepper, a countdown or an unread count. */
export const withoutNumbers = (label = '') => label.replace(/[\d.,:]+/g, '').trim()

/**
 * Returns a function that tells whether a press counts. If the control appears or gets another
 * label during a double tap, the second press doesn't: it was meant for something else.
 */
export function usePressGuard(label?: string, role?: Role) {
  const since = useRef(0)
  const words = withoutNumbers(label)
  useLayoutEffect(() => {
    since.current = currentRun()
  }, [words])

  return (event: GestureResponderEvent) => admitPress(event, since.current, role === 'tab')
}
