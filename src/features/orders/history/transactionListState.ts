import type {InfiniteData} from '@tanstack/react-query'

import type {PagedResponse} from '@/core/api/envelope'
import {toDate, type Day} from '@/core/format/dates'
import {pushRoute} from '@/core/navigation/openRoute'
import {queryClient, reloadReads} from '@/core/query/queryClient'
import {refetchPages} from '@/core/query/useCatchUp'
import type {PagedListSource} from '@/core/query/usePagedList'
import {cellField, derived, memberCell, readCell, resetCell, writeCell} from '@/core/state/cells'
import {ListStatus, type TransactionStatusOption} from '@/shared/order/orderStatuses'
import {TransactionStatus} from '@/shared/order/records'

import {fetchTransactions, type HistoryFilter, type TransactionHistoryItem} from './api'

const LIST = 'fetchListTransaction'
const ALL_STATUSES: TransactionStatusOption = {label: 'Semua Status', value: 0}

type HistoryNarrowing = {
  status: TransactionStatusOption
  /** What stands in the search field. It counts once it has been searched for. */
  typedOrderId: string
  orderId: string
  days: {from: Day; end: Day} | null
  /** The member has narrowed the list on the history itself. A preset status does not count. */
  isFiltered: boolean
}

/** All that narrows the history. A reset of this one cell shows every order again. */
export const aHistoryNarrowing = memberCell<HistoryNarrowing>('historyNarrowing', {
  status: ALL_STATUSES,
  typedOrderId: '',
  orderId: '',
  days: null,
  isFiltered: false,
})

export const aSelectedStatusTrasaction = cellField(aHistoryNarrowing, 'status')
export const aTypedOrderId = cellField(aHistoryNarrowing, 'typedOrderId')
export const aFilterByDate = cellField(aHistoryNarrowing, 'days')
export const aIsFiltered = cellField(aHistoryNarrowing, 'isFiltered')
const aFilterSearchIDOrder = cellField(aHistoryNarrowing, 'orderId')

export const sHistoryFilter = derived<HistoryFilter>(get => ({
  search: get(aFilterSearchIDOrder),
  startdate: toDate(get(aFilterByDate)?.from),
  enddate: toDate(get(aFilterByDate)?.end),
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

/** From the first page, as the member asks for it. */
export const reloadTransactions = () => reloadReads(LIST)

/** Below an order's page: the reader finds the place again. */
export const refetchTransactions = () => refetchPages({key: [LIST]})

type LoadedList = InfiniteData<PagedResponse<TransactionHistoryItem>>

/** Whether a list that is loaded, of any filter, still asks for this order's payment. */
export const isListedAsWaiting = (orderId: string) =>
  queryClient
    .getQueriesData<LoadedList>({queryKey: [LIST]})
    .flatMap(([, list]) => list?.pages ?? [])
    .flatMap(page => page.data ?? [])
    .some(row => row.id_pesanan === orderId && row.status_code === TransactionStatus.waiting)

/** Opens the history on one place of `ListStatus`, and without what narrowed it before. */
export function openHistory(statusIndex = ALL_STATUSES.value) {
  clearFilter()
  writeCell(aSelectedStatusTrasaction, ListStatus()[statusIndex] ?? ALL_STATUSES)
  pushRoute('Trasaction')
}

const narrow = (change: Partial<HistoryNarrowing>) =>
  writeCell(aHistoryNarrowing, current => ({...current, ...change, isFiltered: true}))

export function filterByStatus(status: TransactionStatusOption) {
  if (status.value === ALL_STATUSES.value) writeCell(aSelectedStatusTrasaction, status)
  else narrow({status})
}

/** An emptied field leaves the last search in force: only `clearFilter` ends it. */
export function filterByOrderId() {
  const orderId = readCell(aTypedOrderId)
  if (orderId) narrow({orderId})
}

export const filterByDates = (from: Day, end: Day) => narrow({days: {from, end}})

export const clearFilter = () => resetCell(aHistoryNarrowing)
