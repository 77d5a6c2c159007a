import {reloadReads} from '@/core/query/queryClient'
import type {PagedListSource} from '@/core/query/usePagedList'
import {memberCell, resetCell} from '@/core/state/cells'

import {getMyProductList, type MyProductQuery, type MyProductRow} from './myProductApi'

const MY_PRODUCTS = 'fetchListMyProduct'

/** The variation whose voucher codes are being worked on. */
export const aVariationIdStoreProduct = memberCell('variationIdStoreProduct', '')

/** What the code list has counted, newest first, so that a card shows it without a reload. */
export const aEditedStockVoucherData = memberCell<{id: number; value: number}[]>(
  'editedStockVoucherData',
  [],
)

export const fetchListMyProduct = (query: MyProductQuery): PagedListSource<MyProductRow> => ({
  key: [MY_PRODUCTS, query],
  fetchPage: page => getMyProductList(query, page),
  enabled: query.memberId !== '',
})

/** After a product was stored or deleted. */
export async function reloadMyProducts() {
  await reloadReads(MY_PRODUCTS)
  resetCell(aEditedStockVoucherData)
}
