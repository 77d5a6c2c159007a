import {useState} from 'react'

/**
 * The value, or the previous one while it is undefined: the results of a search stay on screen
 * while the next ones load.
 */
export function useLastFound<Value>(value: Value | undefined) {
  const [last, setLast] = useState(value)
  if (value !== undefined && value !== last) setLast(value)
  return value ?? last
}
