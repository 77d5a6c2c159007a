import {hashKey} from '@tanstack/react-query'

import {cell, memberCell, type Cell} from './cells'

const family =
  (declare: typeof cell) =>
  <Param, T>(key: string, initial: T) =>
  (param: Param): Cell<T> =>
    declare(key + hashKey([param]), initial)

/**
 * Declares one cell for each parameter, as in `afNote(id)`. Records with equal fields are the same
 * parameter.
 */
export const cellFamily = family(cell)

/** Like `cellFamily`, for cells that are emptied when the member logs out. */
export const memberCellFamily = family(memberCell)
