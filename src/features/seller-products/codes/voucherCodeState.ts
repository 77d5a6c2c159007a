import {agreed, failureMessage, outcomeOf, SHORT_FAILURE} from '@/core/api/envelope'
import {sendOnce} from '@/core/api/sendOnce'
import {queryClient, reloadReads} from '@/core/query/queryClient'
import {useFetched, type FetchSource} from '@/core/query/useFetched'
import type {PagedListSource} from '@/core/query/usePagedList'
import {showSnackbar} from '@/core/snackbar'
import {memberCell, readCell, resetCell, setterForCurrentMember} from '@/core/state/cells'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {reloadStoreFigures} from '@/features/seller-store/dashboard/storeDashboardState'

import {aEditedStockVoucherData} from '../list/myProductState'
import {aVoucherPinVerification, GOODS_WRITES} from '../state'
import {
  fetchSearchVoucherQuery,
  fetchTotalVoucher,
  isWithdrawn,
  manageReasonVoucher,
  type SellerVoucherCode,
  type VoucherCount,
} from './voucherCodeApi'

const WITHDRAWAL_UNKNOWN = `${SHORT_FAILURE} Periksa kembali List Kode Voucher.`

const COUNT = 'getTotalVoucherSeller'
const LIST = 'fetchListVoucherSeller'

/** The search text of the code list. It is kept when the list closes. */
export const aFilterSearchVoucher = memberCell('filterSearchVoucher', '')

/** The latest count request of each variation. Only its answer reaches the product list. */
const lastCountOf = new Map<string, Promise<unknown>>()

/** Loads the number of unsold codes, which the product list then shows as the stock. */
async function countCodes(variationId: string) {
  const set = setterForCurrentMember()
  const request = fetchTotalVoucher(readCell(aVoucherPinVerification), variationId)
  lastCountOf.set(variationId, request)
  const answer = await request
  if (!agreed(answer) || !answer.data) return undefined

  const counted = {id: Number(variationId), value: answer.data.total_voucher}
  if (lastCountOf.get(variationId) === request) {
    set(aEditedStockVoucherData, older => [counted, ...older])
  }
  return answer
}

const getTotalVoucherSeller = (variationId: string): FetchSource<VoucherCount> => ({
  key: [COUNT, variationId],
  fetch: () => countCodes(variationId),
})

/** Loads how many codes of a variation are for sale. A new variation has no id and no count. */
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

/** Reloads the codes and the store's figures, which count the products that are running out. */
export const reloadCodeStock = () =>
  Promise.all([reloadReads(LIST), reloadReads(COUNT), reloadStoreFigures()])

/** Forgets the PIN, and the codes that were read with it. */
export function lockCodeStock() {
  resetCell(aVoucherPinVerification)
  queryClient.removeQueries({queryKey: [LIST]})
}

type Withdrawal = [variationId: string, code: SellerVoucherCode, reason: string]

const manageReasonVoucherTask: ExclusiveTask<Withdrawal> =
  ({snapshot, hasMemberLeft}) =>
  async (variationId, {id, voucher_value: value}, reason) => {
    const pin = snapshot(aVoucherPinVerification)
    const answer = await sendOnce<unknown>({
      isUnanswered: false,
      send: () => manageReasonVoucher({pin, id, reason}),
      async find() {
        const found = await fetchSearchVoucherQuery(pin, 1, variationId, value)
        const isDone = found?.data?.some(code => code.id === id && isWithdrawn(code))
        return isDone ? {status: true} : undefined
      },
    })
    if (hasMemberLeft()) return
    const isUnknown = outcomeOf(answer) === 'unknown'
    if (!agreed(answer)) {
      showSnackbar(failureMessage(answer, isUnknown ? WITHDRAWAL_UNKNOWN : SHORT_FAILURE))
    }
    // Reload after a failure too: the code may have been sold meanwhile, or only the answer was
    // lost.
    const reload = reloadCodeStock()
    if (isUnknown) await reload
    return agreed(answer)
  }

export const DoManageReasonVoucher = () =>
  useExclusiveTask(`${GOODS_WRITES}/withdrawCode`, manageReasonVoucherTask)
