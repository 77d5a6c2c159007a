import {useAtomValue, useSetAtom} from 'jotai'

import {store, type Cell, type Readable} from './cells'

const IN_APP_STORE = {store}

export const useCellValue = <T>(source: Readable<T>) => useAtomValue(source, IN_APP_STORE) as T

/** Returns the setter alone, so the component does not re-render when the cell changes. */
export const useSetCell = <T>(target: Cell<T>) => useSetAtom(target, IN_APP_STORE)

export const useCell = <T>(target: Cell<T>) => [useCellValue(target), useSetCell(target)] as const
