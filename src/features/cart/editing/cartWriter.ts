import {createRowWriter} from './rowWriter'

/** Both carts are one cart on the server, and so share one writer. */
export const cartWriter = createRowWriter('cartRows')

// A store's box and "Pilih semua" are written like rows.
export const ALL_ROWS = 'all'
export const storeRowId = (storeId: string) => `store/${storeId}`
