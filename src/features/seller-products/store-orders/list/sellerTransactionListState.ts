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

/** Each step starts the list anew: no rows, search, dates or scroll position outlive it. */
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

/** Puts the list on page 1 of all orders, where one that has just changed its status still is. */
export function restartSellerTransactions() {
  writeCell(aSelectedCategoryTransactionData, 0)
  writeCell(aOrderListEdition, inc)
}
