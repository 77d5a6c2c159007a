import {useLayoutEffect, useRef} from 'react'
import type {GestureResponderEvent, Role} from 'react-native'

import {admitPress, currentRun} from '@/core/presses'

/** The part of a label that stays the same while a stepper or a countdown counts. */
export const withoutNumbers = (label = '') => label.replace(/[\d.,:]+/g, '').trim()

/**
 * The returned function refuses a double tap's second press if the control has appeared or changed
 * since the first.
 */
export function usePressGuard(label?: string, role?: Role) {
  const since = useRef(0)
  const words = withoutNumbers(label)
  useLayoutEffect(() => {
    since.current = currentRun()
  }, [words])

  return (event: GestureResponderEvent) => admitPress(event, since.current, role === 'tab')
}
