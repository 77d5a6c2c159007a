import {useEffect, useEffectEvent} from 'react'

import {createListeners} from '@/platform/common/listeners'

const reconnections = createListeners<void>()

/** Tells all screens that a lost connection is back. */
export const tellReconnected = () => reconnections.tell()

/**
 * Calls back when a lost connection is back. For what a task loads: failed queries are repeated
 * without it.
 */
export function useOnReconnect(onReconnect: () => unknown) {
  const tell = useEffectEvent(onReconnect)
  useEffect(() => reconnections.add(() => void tell()), [])
}
