import {agreed, failureMessage} from '@/core/api/envelope'
import {queryClient, reloadReads} from '@/core/query/queryClient'
import {useFetched, type FetchSource} from '@/core/query/useFetched'
import type {PagedListSource} from '@/core/query/usePagedList'
import {showSnackbar} from '@/core/snackbar'
import {memberCell, readCell, resetCell} from '@/core/state/cells'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {
  fetchSearchVoucherQuery,
  fetchTotalVoucher,
  manageReasonVoucher,
  type SellerVoucherCode,
  type VoucherCount,
} from './voucherCodeApi'
import {aVoucherPinVerification} from '../state'

const COUNT = 'getTotalVoucherSeller'
const LIST = 'fetchListVoucherSeller'

/** Outlives the screen: the next visit begins with the last search. */
export const aFilterSearchVoucher = memberCell('filterSearchVoucher', '')

const getTotalVoucherSeller = (variationId: string): FetchSource<VoucherCount> => ({
  key: [COUNT, variationId],
  async fetch() {
    const answer = await fetchTotalVoucher(readCell(aVoucherPinVerification), variationId)
    return agreed(answer) && !answer.data ? undefined : answer
  },
  failsOnRefusal: true,
})

/**
 * How many codes of a stored variation are for sale; without an id nothing is asked. All who count
 * one variation share the answer, so a form under the code list follows what is done there.
 */
export function useVoucherCount(variationId: string | undefined) {
  const fetched = useFetched(variationId ? getTotalVoucherSeller(variationId) : undefined)
  return {...fetched, count: fetched.data?.total_voucher}
}

export const fetchListVoucherSeller = (
  variationId: string,
  search: string,
): PagedListSource<SellerVoucherCode> => ({
  key: [LIST, variationId, search],
  fetchPage: page =>
    fetchSearchVoucherQuery(readCell(aVoucherPinVerification), page, variationId, search),
})

export const reloadCodeStock = () => Promise.all([reloadReads(LIST), reloadReads(COUNT)])

/** Forgets the PIN, and the codes that were read with it. */
export function lockCodeStock() {
  resetCell(aVoucherPinVerification)
  queryClient.removeQueries({queryKey: [LIST]})
}

const manageReasonVoucherTask: ExclusiveTask<[codeId: string, reason: string]> =
  ({snapshot, hasMemberLeft}) =>
  async (id, reason) => {
    const answer = await manageReasonVoucher({pin: snapshot(aVoucherPinVerification), id, reason})
    if (hasMemberLeft()) return
    if (!agreed(answer)) showSnackbar(failureMessage(answer))
    // Also after a failure: the code may have been sold meanwhile, or only the reply was lost.
    void reloadCodeStock()
    return agreed(answer)
  }

export const DoManageReasonVoucher = () =>
  useExclusiveTask('withdrawVoucher', manageReasonVoucherTask)
