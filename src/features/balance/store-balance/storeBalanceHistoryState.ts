import {apiClient} from '@/core/api/clients'
import {MP_BALANCE} from '@/core/api/endpoints'
import {sendPaged} from '@/core/api/send'
import {each, number, record, text, type Shaped} from '@/core/api/shape'
import type {PagedListSource} from '@/core/query/usePagedList'

import type {BalanceFilter} from '../coin-wallet/coinWalletApi'

export const STORE_HISTORY = 'storeBalanceHistory'
const PAGE_SIZE = 10

const storeBalanceRowShape = record({
  /**
   * `description` is the kind of movement. `description_text` is HTML, and may contain text that
   * members wrote.
   */
  ...each(text, 'id', 'description', 'description_text', 'created'),
  /** The amount, the merchant fee, and what is left after it. */
  ...each(text, 'value_text', 'fee_text', 'sisa_text'),
  ...each(number, 'total_page', 'current_page'),
})
export type StoreBalanceRow = Shaped<typeof storeBalanceRowShape>

const getStoreBalanceHistory = (page: number, {sorter, startdate, enddate}: BalanceFilter) =>
  sendPaged(apiClient, {
    path: MP_BALANCE,
    query: {page, limit: PAGE_SIZE, sorter, startdate, enddate, type: 'store'},
    rows: storeBalanceRowShape,
  })

export const fetchListStoreBalance = (filter: BalanceFilter): PagedListSource<StoreBalanceRow> => ({
  key: [STORE_HISTORY, filter],
  fetchPage: page => getStoreBalanceHistory(page, filter),
  isLastPage({data}) {
    const last = data?.at(-1)
    return !last || last.current_page >= last.total_page
  },
})
