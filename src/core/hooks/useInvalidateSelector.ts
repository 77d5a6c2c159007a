import {getCurrentMsEpoc} from '../format/dates'
import type {Cell} from '../state/cells'
import {useSetCell} from '../state/useCell'

/**
 * Returns a function that writes the current time into the cell. Values that are derived from the
 * cell are then computed again.
 */
export function useInvalidateSelector(stamp: Cell<number>) {
  const setStamp = useSetCell(stamp)
  return () => setStamp(getCurrentMsEpoc())
}
