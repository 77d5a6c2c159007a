import {useEffect, useEffectEvent} from 'react'

/**
 * A screen that is opening, or a sheet that is closing, moves the focus first, and Android opens no
 * keyboard for a window that is still being made.
 */
const SETTLING_MS = 100

/** Gives a field the focus each time that `isWanted` becomes true, once its window has settled. */
export function useFocusSoon(isWanted: boolean, takeFocus: () => void) {
  const take = useEffectEvent(takeFocus)

  useEffect(() => {
    if (!isWanted) return
    const timer = setTimeout(() => take(), SETTLING_MS)
    return () => clearTimeout(timer)
  }, [isWanted])
}
