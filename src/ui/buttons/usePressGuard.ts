import {useLayoutEffect, useRef} from 'react'
import type {GestureResponderEvent, Role} from 'react-native'

import {admitPress, currentRun} from '@/core/presses'

/** What a label says, without the numbers that run on in a stepper or a countdown. */
export const wordsOf = (label = '') => label.replace(/[\d.,:]+/g, '')

/**
 * Tells whether a press counts, or was meant for what was there before. A control whose label
 * changes has become another one.
 */
export function usePressGuard(label?: string, role?: Role) {
  const since = useRef(0)
  const words = wordsOf(label)
  useLayoutEffect(() => {
    since.current = currentRun()
  }, [words])

  return (event: GestureResponderEvent) => admitPress(event, since.current, role === 'tab')
}
