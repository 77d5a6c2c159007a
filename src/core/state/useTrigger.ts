import {useEffect, useEffectEvent} from 'react'

import {writeCell, type Cell} from './cells'
import {useCellValue} from './useCell'

/** When other code sets the cell to true, the screen reacts once, for example by scrolling up. */
export function useTrigger(request: Cell<boolean>, onRequest: () => unknown) {
  const isRequested = useCellValue(request)
  const answer = useEffectEvent(onRequest)

  useEffect(() => {
    if (!isRequested) return
    writeCell(request, false)
    answer()
  }, [request, isRequested])
}
