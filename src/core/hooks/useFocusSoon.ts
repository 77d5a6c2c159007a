import {useEffect, useEffectEvent} from 'react'

/** How long an opening screen or a closing sheet may still take the focus away. */
const SETTLING_MS = 100

export function useFocusSoon(isWanted: boolean, takeFocus: () => void) {
  const take = useEffectEvent(takeFocus)

  useEffect(() => {
    if (!isWanted) return
    // Android opens no keyboard for a window that is still being created.
    const timer = setTimeout(() => take(), SETTLING_MS)
    return () => clearTimeout(timer)
  }, [isWanted])
}
