import {hashKey} from '@tanstack/react-query'

import {cell, memberCell, type Cell} from './cells'

const family =
  (declare: typeof cell) =>
  <Param, T>(key: string, initial: T) =>
  (param: Param): Cell<T> =>
    declare(key + hashKey([param]), initial)

/**
 * A family has one cell for each parameter, such as an id: `afNote(id)`. If the parameters are
 * records, equal fields and values give the same cell.
 */
export const cellFamily = family(cell)

/** Like `cellFamily`, for cells that are emptied when the member logs out. */
export const memberCellFamily = family(memberCell)
