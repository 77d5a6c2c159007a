import {useEffect, useEffectEvent} from 'react'

import {appState} from '@/platform/appState/appState'

/** Calls back each time the member comes back from another app. */
export function useOnForeground(onForeground: () => unknown) {
  const tell = useEffectEvent(onForeground)
  useEffect(() => appState.subscribe(state => state === 'active' && tell()), [])
}
