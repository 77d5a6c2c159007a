import type {InfiniteData} from '@tanstack/react-query'

import {
  agreed,
  failureMessage,
  isVerdict,
  outcomeOf,
  SHORT_FAILURE,
  type Answer,
  type PagedResponse,
} from '@/core/api/envelope'
import {sendOnce} from '@/core/api/sendOnce'
import {queryClient, refetchNow, reloadReads} from '@/core/query/queryClient'
import {refetchPages} from '@/core/query/useCatchUp'
import type {FetchSource} from '@/core/query/useFetched'
import type {PagedListSource} from '@/core/query/usePagedList'
import {showSnackbar} from '@/core/snackbar'
import {memberCell, resetCell} from '@/core/state/cells'
import {runsHaveEnded, sIsAnyRunning} from '@/core/tasks/runs'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {reloadStoreFigures} from '@/features/seller-store/dashboard/storeDashboardState'

import {fetchDetailProduct} from '../editor/addProductApi'
import {GOODS_WRITES} from '../state'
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
import {holdsEdit, withEdit, type CodeCount} from './rules'

const MY_PRODUCTS = 'fetchListMyProduct'
const DELETION = `${GOODS_WRITES}/delete`
const QUICK_EDIT = `${GOODS_WRITES}/quickEdit`
const CHANGED = {status: true, message: 'Produk berhasil diubah'}
const CHANGE_UNKNOWN = `${SHORT_FAILURE} Periksa kembali daftar produk.`

/**
 * New counts of unsold voucher codes, latest first. Product cards show them instead of the loaded
 * stock.
 */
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

/** Call it after a product was saved or deleted. `reloadList` lets a list show its own spinner. */
export async function reloadMyProducts(reloadList = () => reloadReads(MY_PRODUCTS)) {
  void reloadStoreFigures()
  await reloadList()
  // Without this, the product cards would keep showing an older stock.
  resetCell(aEditedStockVoucherData)
}

/** Loads the rows again after goods may have been sold. The list keeps its scroll position. */
export async function refetchMyProducts(source: PagedListSource<MyProductRow>) {
  // A late answer to a quick edit would otherwise replace the newer stock in these rows.
  await runsHaveEnded(QUICK_EDIT)
  await refetchPages(source)
  // The counts of codes are now older than the rows, unless the load has failed.
  if (queryClient.getQueryState(source.key)?.status === 'success') {
    resetCell(aEditedStockVoucherData)
  }
}

/** Cancels running loads, and loads all pages of the list on screen again. */
const reloadAllPages = () => refetchNow({queryKey: [MY_PRODUCTS], type: 'active'})

/** Changes the rows of every loaded list, whatever its filters. */
function changeRows(change: (rows: MyProductRow[]) => MyProductRow[]) {
  queryClient.setQueriesData<InfiniteData<PagedResponse<MyProductRow>>>(
    {queryKey: [MY_PRODUCTS]},
    list =>
      list && {...list, pages: list.pages.map(page => ({...page, data: change(page.data ?? [])}))},
  )
}

const tellFailure = (answer: Answer) =>
  showSnackbar(
    failureMessage(answer, outcomeOf(answer) === 'unknown' ? CHANGE_UNKNOWN : SHORT_FAILURE),
  )

const isGone = (answer: Answer) => isVerdict(answer) && !answer.status

const deleteProductTask: ExclusiveTask<[variationId: string]> =
  ({hasMemberLeft}) =>
  async variationId => {
    const answer = await sendOnce<unknown>({
      isUnanswered: false,
      send: () => fetchDeleteProduct(variationId),
      async find() {
        const product = await fetchDetailProduct(variationId)
        return isGone(product) ? {status: true} : undefined
      },
    })
    if (hasMemberLeft()) return
    if (agreed(answer)) changeRows(rows => rows.filter(row => row.variation_id !== variationId))
    else tellFailure(answer)
    await reloadMyProducts()
    return agreed(answer)
  }

export const sIsDeletingProduct = sIsAnyRunning(DELETION)

/** Each variation has its own key, so the seller can delete the next one at once. */
export const DoDeleteProduct = (variationId: string) =>
  useExclusiveTask(`${DELETION}/${variationId}`, deleteProductTask)

const updatePartialTask: ExclusiveTask<[variationId: string, change: PartialChange]> =
  ({hasMemberLeft}) =>
  async (variationId, change) => {
    const answer = await sendOnce({
      isUnanswered: false,
      send: () => updatePartial(variationId, change),
      async find() {
        const product = await fetchDetailProduct(variationId)
        return holdsEdit(product?.data, variationId, change) ? CHANGED : undefined
      },
    })
    if (hasMemberLeft()) return
    if (!agreed(answer)) {
      tellFailure(answer)
      // The refusal may have a reason that the row doesn't show yet, such as a locked price.
      const reload = reloadMyProducts()
      if (outcomeOf(answer) === 'unknown') await reload
      return
    }

    if (answer.message) showSnackbar(answer.message)
    changeRows(rows =>
      rows.map(row =>
        row.variation_id === variationId ? withEdit(row, change, answer.data) : row,
      ),
    )
    // A load that is already running could bring back the old value.
    const isFetching = queryClient.isFetching({queryKey: [MY_PRODUCTS]}) > 0
    // `CHANGED` doesn't say how long the new price is locked.
    if (isFetching || answer === CHANGED) void reloadMyProducts(reloadAllPages)
    else if ('stock' in change) void reloadStoreFigures()
    return true
  }

export const DoUpdatePartial = () => useExclusiveTask(QUICK_EDIT, updatePartialTask)
