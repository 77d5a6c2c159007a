import {getCurrentMsEpoc} from '../format/dates'
import type {Cell} from '../state/cells'
import {useSetCell} from '../state/useCell'

/** Gives a function that stamps the cell with the time, so that values derived from it are redone. */
export function useInvalidateSelector(stamp: Cell<number>) {
  const setStamp = useSetCell(stamp)
  return () => setStamp(getCurrentMsEpoc())
}
