import type {InfiniteData} from '@tanstack/react-query'

import {
  agreed,
  failureMessage,
  outcomeOf,
  SHORT_FAILURE,
  type PagedResponse,
} from '@/core/api/envelope'
import {queryClient, reloadReads} from '@/core/query/queryClient'
import type {FetchSource} from '@/core/query/useFetched'
import type {PagedListSource} from '@/core/query/usePagedList'
import {showSnackbar} from '@/core/snackbar'
import {memberCell, resetCell} from '@/core/state/cells'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'
import {reloadStoreFigures} from '@/features/seller-store/dashboard/storeDashboardState'

import {
  fetchDeleteProduct,
  getBrandMyProduct,
  getCategoryMyProduct,
  getMyProductList,
  updatePartial,
  type FilterChoice,
  type MyProductQuery,
  type MyProductRow,
  type PartialChange,
} from './myProductApi'
import {withChange, type CodeCount} from './rules'

const MY_PRODUCTS = 'fetchListMyProduct'

/** What the code list has counted, newest first, so that a card shows it without a reload. */
export const aEditedStockVoucherData = memberCell<CodeCount[]>('editedStockVoucherData', [])

export const fetchListMyProduct = (query: MyProductQuery): PagedListSource<MyProductRow> => ({
  key: [MY_PRODUCTS, query],
  fetchPage: page => getMyProductList(query, page),
})

export const fetchMyCategories = (memberId: string): FetchSource<FilterChoice[]> => ({
  key: ['myProductCategories', memberId],
  fetch: () => getCategoryMyProduct(memberId),
})

export const fetchMyBrands = (memberId: string): FetchSource<FilterChoice[]> => ({
  key: ['myProductBrands', memberId],
  fetch: () => getBrandMyProduct(memberId),
})

/** After a product was stored or deleted. A pull hands in its list's own reload. */
export async function reloadMyProducts(reloadList = () => reloadReads(MY_PRODUCTS)) {
  void reloadStoreFigures()
  await reloadList()
  // The new rows know of the codes that were sold since they were counted.
  resetCell(aEditedStockVoucherData)
}

/** Changes the loaded rows under every filter. */
function changeRows(change: (rows: MyProductRow[]) => MyProductRow[]) {
  queryClient.setQueriesData<InfiniteData<PagedResponse<MyProductRow>>>(
    {queryKey: [MY_PRODUCTS]},
    list =>
      list && {...list, pages: list.pages.map(page => ({...page, data: change(page.data ?? [])}))},
  )
}

/** Not exclusive: deleting twice does no harm, and the next deletion need not wait for this one. */
const deleteProductTask: Task<[variationId: string]> =
  ({hasMemberLeft}) =>
  async variationId => {
    const answer = await fetchDeleteProduct(variationId)
    if (hasMemberLeft()) return
    if (agreed(answer)) changeRows(rows => rows.filter(row => row.variation_id !== variationId))
    else showSnackbar(failureMessage(answer, SHORT_FAILURE))
    await reloadMyProducts()
  }

export const DoDeleteProduct = () => useTask(deleteProductTask)

const updatePartialTask: ExclusiveTask<[variationId: string, change: PartialChange]> =
  ({hasMemberLeft}) =>
  async (variationId, change) => {
    const answer = await updatePartial(variationId, change)
    if (hasMemberLeft()) return
    if (!agreed(answer)) {
      showSnackbar(failureMessage(answer, SHORT_FAILURE))
      if (outcomeOf(answer) === 'unknown') void reloadMyProducts()
      return
    }

    if (answer.message) showSnackbar(answer.message)
    changeRows(rows =>
      rows.map(row =>
        row.variation_id === variationId ? withChange(row, change, answer.data) : row,
      ),
    )
    // A load that is on its way would bring the old value back.
    if (queryClient.isFetching({queryKey: [MY_PRODUCTS]})) void reloadMyProducts()
    else if ('stock' in change) void reloadStoreFigures()
    return true
  }

export const DoUpdatePartial = () => useExclusiveTask('updatePartial', updatePartialTask)
