import {useState} from 'react'

/** The value, or while there is none the last one there was: a search keeps its hits on screen. */
export function useLastFound<Value>(value: Value | undefined) {
  const [last, setLast] = useState(value)
  if (value !== undefined && value !== last) setLast(value)
  return value ?? last
}
