import {useEffect, useEffectEvent} from 'react'

import {writeCell, type Cell} from '../state/cells'
import {useCellValue} from '../state/useCell'

/** Answers a cell that others set to true to ask for a reload, and sets it back. */
export function useReloadRequest(request: Cell<boolean>, reload: () => unknown) {
  const isRequested = useCellValue(request)
  const answer = useEffectEvent(reload)

  useEffect(() => {
    if (!isRequested) return
    writeCell(request, false)
    answer()
  }, [request, isRequested])
}
