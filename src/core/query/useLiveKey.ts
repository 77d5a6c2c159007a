import {hashKey} from '@tanstack/react-query'
import {useSyncExternalStore} from 'react'

import {readCell, watchCell, type Readable} from '../state/cells'

const isCell = (part: unknown): part is Readable<unknown> =>
  typeof (part as Readable<unknown> | undefined)?.read === 'function'

/** The cache key of a request, with each cell in it replaced by the cell's current value. */
export const readKey = (key: readonly unknown[]) =>
  key.map(part => (isCell(part) ? readCell(part) : part))

/** Like `readKey`, but re-renders the component when one of the cells changes. */
export function useLiveKey(key: readonly unknown[]): unknown[] {
  const subscribe = (onChange: () => void) => {
    const stops = key.filter(isCell).map(part => watchCell(part, onChange))
    return () => stops.forEach(stop => stop())
  }
  const keyText = useSyncExternalStore(subscribe, () => hashKey(readKey(key)))
  return JSON.parse(keyText)
}
