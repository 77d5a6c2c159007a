import {useLayoutEffect, useRef} from 'react'
import type {GestureResponderEvent, Role} from 'react-native'

import {admitPress, currentRun} from '@/core/presses'

/** Drops the numbers: a stepper or countdown stays the same control while it counts. */
export const withoutNumbers = (label = '') => label.replace(/[\d.,:]+/g, '').trim()

/**
 * Returns a function that tells whether a press counts. If the control has appeared or changed its
 * label during a double tap, the second press was meant for something else and doesn't count.
 */
export function usePressGuard(label?: string, role?: Role) {
  const since = useRef(0)
  const words = withoutNumbers(label)
  useLayoutEffect(() => {
    since.current = currentRun()
  }, [words])

  return (event: GestureResponderEvent) => admitPress(event, since.current, role === 'tab')
}
