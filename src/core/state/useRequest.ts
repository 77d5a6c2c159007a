import {useEffect, useEffectEvent} from 'react'

import {writeCell, type Cell} from './cells'
import {useCellValue} from './useCell'

/** Answers a cell that others set to true to ask something of this screen, and sets it back. */
export function useRequest(request: Cell<boolean>, onRequest: () => unknown) {
  const isRequested = useCellValue(request)
  const answer = useEffectEvent(onRequest)

  useEffect(() => {
    if (!isRequested) return
    writeCell(request, false)
    answer()
  }, [request, isRequested])
}
