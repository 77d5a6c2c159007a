/*
 * Calls back when the app's state becomes 'active'; one subscription lasts until unmount, yet the
 * latest callback runs.
 */
import {useEffect, useEffectEvent} from 'react'

import {appState} from '@/platform/appState/appState'

export function useOnForeground(onForeground: () => unknown) {
  const tell = useEffectEvent(onForeground)
  useEffect(() => appState.subscribe(state => state === 'active' && tell()), [])
}
