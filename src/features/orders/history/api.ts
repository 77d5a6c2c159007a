/*
 * Reads the order history page by page, 15 rows at a time, for the list and its filter.
 */
import {apiClient} from '@/core/api/clients'
import {MEMBER_TRASACTION} from '@/core/api/endpoints'
import {sendPaged} from '@/core/api/send'
import {each, id, record, text, type Shaped} from '@/core/api/shape'

const PAGE_SIZE = 15

const historyItemShape = record({
  id_pesanan: id,
  ...each(text, 'id_transaksi', 'status_code', 'status', 'product'),
  ...each(text, 'tanggal_pesanan', 'tanggal_expired', 'payment_method_name', 'price_text'),
})

export type TransactionHistoryItem = Shaped<typeof historyItemShape>

/** The dates are "DD-MM-YYYY". An empty text or status 0 means no filter. */
export type HistoryFilter = {search: string; startdate: string; enddate: string; status: number}

/**
 * The filter's keys go into the query under their own names, so renaming a field of
 * `HistoryFilter` changes the request. Empty filters are sent too, not left out.
 */
export const fetchTransactions = ({page, ...filter}: HistoryFilter & {page: number}) =>
  sendPaged(apiClient, {
    path: MEMBER_TRASACTION,
    query: {page, limit: PAGE_SIZE, ...filter},
    rows: historyItemShape,
  })
