import {createRowWriter} from './rowWriter'

/** The legacy and the revamped cart are one cart on the server, so they share one writer. */
export const cartWriter = createRowWriter('cartRows')

// The tick boxes of a store and of "Pilih semua" are written like rows, under these ids.
export const ALL_ROWS = 'all'
export const storeRowId = (storeId: string) => `store/${storeId}`
