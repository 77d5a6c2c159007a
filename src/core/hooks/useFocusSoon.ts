import {useEffect, useEffectEvent} from 'react'

/**
 * An opening screen or a closing sheet moves the focus itself, and Android opens no keyboard for a
 * window that is still being created. So a field is focused this much later.
 */
const SETTLING_MS = 100

export function useFocusSoon(isWanted: boolean, takeFocus: () => void) {
  const take = useEffectEvent(takeFocus)

  useEffect(() => {
    if (!isWanted) return
    const timer = setTimeout(() => take(), SETTLING_MS)
    return () => clearTimeout(timer)
  }, [isWanted])
}
