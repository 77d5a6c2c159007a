import type {InfiniteData} from '@tanstack/react-query'

import type {PagedResponse} from '@/core/api/envelope'
import {toDate, type Day} from '@/core/format/dates'
import {pushRoute} from '@/core/navigation/openRoute'
import {queryClient, reloadReads} from '@/core/query/queryClient'
import type {PagedListSource} from '@/core/query/usePagedList'
import {derived, memberCell, resetCell, writeCell} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {ListStatus, type TransactionStatusOption} from '@/shared/order/orderStatuses'
import {TransactionStatus} from '@/shared/order/records'

import {fetchTransactions, type HistoryFilter, type TransactionHistoryItem} from './api'

const LIST = 'fetchListTransaction'
const ALL_STATUSES: TransactionStatusOption = {label: 'Semua Status', value: 0}

export const aSelectedStatusTrasaction = memberCell('SelectedStatusTrasaction', ALL_STATUSES)
export const aFilterSearchIDOrder = memberCell('filterSearchIDOrder', '')
export const afFilterByDate = memberCellFamily<'from' | 'end', Day | null>(
  'atomFamilyfilterByDate',
  null,
)
/** The member has narrowed the list on the history itself. A preset status does not count. */
export const aIsFiltered = memberCell('isFiltered', false)

export const sHistoryFilter = derived<HistoryFilter>(get => ({
  search: get(aFilterSearchIDOrder),
  startdate: toDate(get(afFilterByDate('from'))),
  enddate: toDate(get(afFilterByDate('end'))),
  status: get(aSelectedStatusTrasaction).value,
}))

/** The applied range in words, or "". */
export const aFilterDateText = derived(get => {
  const {startdate, enddate} = get(sHistoryFilter)
  return startdate && `${startdate} - ${enddate}`
})

export const fetchListTransaction = (
  filter: HistoryFilter,
): PagedListSource<TransactionHistoryItem> => ({
  key: [LIST, filter],
  fetchPage: page => fetchTransactions({...filter, page}),
})

export const reloadTransactions = () => reloadReads(LIST)

type LoadedList = InfiniteData<PagedResponse<TransactionHistoryItem>>

/** Whether a list that is loaded, of any filter, still asks for this order's payment. */
export const isListedAsWaiting = (orderId: string) =>
  queryClient
    .getQueriesData<LoadedList>({queryKey: [LIST]})
    .flatMap(([, list]) => list?.pages ?? [])
    .flatMap(page => page.data ?? [])
    .some(row => row.id_pesanan === orderId && row.status_code === TransactionStatus.waiting)

/** Opens the history on one place of `ListStatus`; 0 lists every order. */
export function openHistory(statusIndex: number) {
  writeCell(aSelectedStatusTrasaction, ListStatus()[statusIndex] ?? ALL_STATUSES)
  pushRoute('Trasaction')
}

export function filterByStatus(option: TransactionStatusOption) {
  writeCell(aSelectedStatusTrasaction, option)
  if (option.value !== ALL_STATUSES.value) writeCell(aIsFiltered, true)
}

/** An empty text leaves the last search in force: only `clearFilter` ends it. */
export function filterByOrderId(search: string) {
  if (!search) return
  writeCell(aFilterSearchIDOrder, search)
  writeCell(aIsFiltered, true)
}

export function filterByDates(from: Day, end: Day) {
  writeCell(afFilterByDate('from'), from)
  writeCell(afFilterByDate('end'), end)
  writeCell(aIsFiltered, true)
}

export function clearFilter() {
  resetCell(aSelectedStatusTrasaction)
  resetCell(aFilterSearchIDOrder)
  resetCell(afFilterByDate('from'))
  resetCell(afFilterByDate('end'))
  resetCell(aIsFiltered)
}
