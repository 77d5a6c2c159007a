import {getCurrentMsEpoc} from '../format/dates'
import type {Cell} from '../state/cells'
import {useSetCell} from '../state/useCell'

/** Returns a function that recomputes the values derived from the cell. */
export function useInvalidateSelector(stamp: Cell<number>) {
  const setStamp = useSetCell(stamp)
  return () => setStamp(getCurrentMsEpoc())
}
