import {useEffect, useEffectEvent} from 'react'

import {createListeners} from '@/platform/common/listeners'

const reconnections = createListeners<void>()

/** Tells all screens that a lost connection is back. */
export const tellReconnected = () => reconnections.tell()

/**
 * Calls back when a lost connection is back. For what a task loads, and for data that must not be
 * old: without it, only queries that have no data yet are repeated.
 */
export function useOnReconnect(onReconnect: () => unknown) {
  const tell = useEffectEvent(onReconnect)
  useEffect(() => reconnections.add(() => void tell()), [])
}
