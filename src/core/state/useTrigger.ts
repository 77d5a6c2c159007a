import {useEffect, useEffectEvent} from 'react'

import {writeCell, type Cell} from './cells'
import {useCellValue} from './useCell'

/**
 * Lets code outside a screen ask it to do something, such as to scroll to the top: that code sets
 * the cell to true. The hook sets it back to false and calls `onRequest`.
 */
export function useTrigger(request: Cell<boolean>, onRequest: () => unknown) {
  const isRequested = useCellValue(request)
  const answer = useEffectEvent(onRequest)

  useEffect(() => {
    if (!isRequested) return
    writeCell(request, false)
    answer()
  }, [request, isRequested])
}
