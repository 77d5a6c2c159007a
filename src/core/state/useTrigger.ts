import {useEffect, useEffectEvent} from 'react'

import {writeCell, type Cell} from './cells'
import {useCellValue} from './useCell'

/**
 * Lets other code ask a screen to do something, such as to scroll to the top, by setting the cell
 * to true.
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
