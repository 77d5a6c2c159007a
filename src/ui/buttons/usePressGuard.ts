import {useLayoutEffect, useRef} from 'react'
import type {GestureResponderEvent, Role} from 'react-native'

import {admitPress, currentRun} from '@/core/presses'

/** The words of a label without its numbers, which change in a stepper, a countdown or an unread count. */
export const withoutNumbers = (label = '') => label.replace(/[\d.,:]+/g, '').trim()

/**
 * Returns a function that tells whether a press counts. It does not if the control has only just
 * appeared: the finger was on its way to what was there before. A control whose words change counts
 * as a new one.
 */
export function usePressGuard(label?: string, role?: Role) {
  const since = useRef(0)
  const words = withoutNumbers(label)
  useLayoutEffect(() => {
    since.current = currentRun()
  }, [words])

  return (event: GestureResponderEvent) => admitPress(event, since.current, role === 'tab')
}
