/*
 * Describes one row of the store's order list and requests a page of such rows. The list's paging
 * calls it with the filter and a page number.
 */
import {apiClient} from '@/core/api/clients'
import {STORE_DASHBOARD_TRANSACTION_LIST} from '@/core/api/endpoints'
import {sendPaged} from '@/core/api/send'
import {each, id, number, record, text, type Shaped} from '@/core/api/shape'

const PAGE_SIZE = 10

/**
 * `total_page` comes with the rows; paging reads it from a page's first row, so an empty page ends
 * the list.
 */
const rowShape = record({
  id_pesanan: id,
  ...each(text, 'id_order', 'product', 'status_code', 'member_name'),
  ...each(text, 'payment_method_name', 'created'),
  price: number,
  total_page: number,
})
export type SellerTransactionRow = Shaped<typeof rowShape>

/** Dates are "DD-MM-YYYY". Absent fields are not sent, but an empty `search` is. */
export type SellerOrderFilter = {
  status?: string
  search?: string
  startdate?: string
  enddate?: string
}

export function getSellerTransaction(
  {status, search, startdate, enddate}: SellerOrderFilter,
  page: number,
) {
  // Tests for undefined, not for falsy values, because an empty `search` must pass.
  const given = Object.entries({status, search, startdate, enddate}).filter(
    ([, value]) => value !== undefined,
  )
  return sendPaged(apiClient, {
    path: STORE_DASHBOARD_TRANSACTION_LIST,
    query: {page, limit: PAGE_SIZE, ...Object.fromEntries(given)},
    rows: rowShape,
  })
}
