import {useState} from 'react'

/**
 * Keeps the last value while the new one is undefined, so that the results of a search stay on
 * screen while the next ones load.
 */
export function useLastFound<Value>(value: Value | undefined) {
  const [last, setLast] = useState(value)
  if (value !== undefined && value !== last) setLast(value)
  return value ?? last
}
