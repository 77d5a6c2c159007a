import {createRowWriter} from './rowWriter'

/** The legacy and the revamped cart are one cart on the server, so they share one writer. */
export const cartWriter = createRowWriter('cartRows')

// Ticking a whole store, or "Pilih semua", is one change to many rows. `cartWriter` handles it like
// a change to a single row with one of these ids.
export const ALL_ROWS = 'all'
export const storeRowId = (storeId: string) => `store/${storeId}`
