import {createRowWriter} from './rowWriter'

/** The legacy and the revamped cart are one cart on the server, so they share one writer. */
export const cartWriter = createRowWriter('cartRows')

// Stand-in row ids: `cartWriter` treats ticking a whole store or cart as a change to one row.
export const ALL_ROWS = 'all'
export const storeRowId = (storeId: string) => `store/${storeId}`
