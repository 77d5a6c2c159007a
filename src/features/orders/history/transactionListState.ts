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
  /** The text in the search field. It becomes `orderId` when the member searches. */
  typedOrderId: string
  orderId: string
  days: {from: Day; end: Day} | null
  /** Shows the button that clears all filters: true once the member has set one on this page. */
  isFiltered: boolean
}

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

/** Loads the list again from its first page. Use it when the member asks for a reload. */
export const reloadTransactions = () => reloadReads(LIST)

/**
 * For a reload that the member didn't ask for: loads all pages again, and keeps the scroll
 * position.
 */
export const refetchTransactions = () => refetchPages({key: [LIST]})

type LoadedList = InfiniteData<PagedResponse<TransactionHistoryItem>>

/** Whether a loaded history, with any filter, still shows this order as waiting for payment. */
export const isListedAsWaiting = (orderId: string) =>
  queryClient
    .getQueriesData<LoadedList>({queryKey: [LIST]})
    .flatMap(([, list]) => list?.pages ?? [])
    .flatMap(page => page.data ?? [])
    .some(row => row.id_pesanan === orderId && row.status_code === TransactionStatus.waiting)

/**
 * Opens the history with a status as its only filter. `statusIndex` is a position in `ListStatus`.
 */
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

/**
 * Runs whenever the search field loses the focus. An empty field changes nothing: only
 * `clearFilter` ends a search.
 */
export function filterByOrderId() {
  const orderId = readCell(aTypedOrderId)
  if (orderId) narrow({orderId})
}

export const filterByDates = (from: Day, end: Day) => narrow({days: {from, end}})

export const clearFilter = () => resetCell(aHistoryNarrowing)
