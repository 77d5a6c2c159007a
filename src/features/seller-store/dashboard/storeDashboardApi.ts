import {apiClient} from '@/core/api/clients'
import {STORE_DASHBOARD, STORE_DASHBOARD_TRANSACTION} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {each, number, optionalText, record, text, type Shaped} from '@/core/api/shape'

const dashboardShape = record({
  member_store_name: optionalText,
  ...each(text, 'member_store_photo', 'member_store_url', 'member_store_base_url'),
  member_store_saldo: number,
  /** The sum of the withdrawals that are not paid out yet. */
  member_store_withdraw_total: number,
})

const figuresShape = record({
  ...each(number, 'pesanan_baru', 'menunggu_respon', 'diproses', 'komplain'),
  ...each(number, 'produk_aktif', 'produk_habis', 'rating', 'pendapatan_all'),
  ...each(text, 'pendapatan_all_text', 'pendapatan_perbulan_text'),
  ...each(text, 'product_sold_text', 'persentase_sukses'),
})

export type storeDashboardDetail = Shaped<typeof dashboardShape>
export type storeDashboardTransactionDetail = Shaped<typeof figuresShape>

/** The name, photo, public link and balance of the member's own store. */
export const getStoreDashboard = () =>
  send(apiClient, {path: STORE_DASHBOARD, expects: dashboardShape})

/** The figures of the member's own store for a month ("2024-03"), or for all time (""). */
export const getStoreDashboardTransaction = (filterdate: string) =>
  send(apiClient, {path: STORE_DASHBOARD_TRANSACTION, query: {filterdate}, expects: figuresShape})
