import {createRowWriter} from './rowWriter'

/** The legacy and the revamped cart are one cart on the server, so they share one writer. */
export const cartWriter = createRowWriter('cartRows')

// Ids for ticking many rows at once, which `cartWriter` treats as a change to one row.
export const ALL_ROWS = 'all'
export const storeRowId = (storeId: string) => `store/${storeId}`
