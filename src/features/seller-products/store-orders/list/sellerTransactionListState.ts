import {reloadReads} from '@/core/query/queryClient'
import type {PagedListSource} from '@/core/query/usePagedList'
import {memberCell, writeCell} from '@/core/state/cells'
import {inc} from '@/core/state/updaters'

import {aSelectedCategoryTransactionData} from '../orderTabs'
import {
  getSellerTransaction,
  type SellerOrderFilter,
  type SellerTransactionRow,
} from './sellerTransactionListApi'

const LIST = 'sellerTransactions'

/** Adding 1 starts the list anew, without its rows, search, dates and scroll position. */
export const aOrderListEdition = memberCell('sellerOrderListEdition', 0)

export const fetchSellerTransactions = (
  edition: number,
  filter: SellerOrderFilter,
): PagedListSource<SellerTransactionRow> => ({
  key: [LIST, edition, filter],
  fetchPage: page => getSellerTransaction(filter, page),
  isLastPage: (answer, page) => page >= (answer.data?.[0]?.total_page ?? 0),
})

export const reloadSellerTransactions = () => void reloadReads(LIST)

/**
 * Resets the order list to the tab of all orders, since an order leaves its tab when its status
 * changes.
 */
export function restartSellerTransactions() {
  writeCell(aSelectedCategoryTransactionData, 0)
  writeCell(aOrderListEdition, inc)
}
