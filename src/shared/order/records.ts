import {
  each,
  id,
  list,
  number,
  optional,
  record,
  text,
  type RecordOf,
  type Shaped,
} from '@/core/api/shape'

/**
 * The status of an order and of each of its items. `statusColor`, `orderStatuses`, `buttonRows` and
 * the `DetailTransaction…` components depend on these numbers too, but don't use this constant.
 */
export const TransactionStatus = {
  waiting: '1',
  processing: '2',
  sent: '3',
  done: '4',
  cancelled: '5',
  complained: '6',
} as const

/** The fields of an order's item that the buyer and the store both receive. */
export const orderItemFields = {
  transaction_detail_id: id,
  ...each(text, 'status_code', 'status', 'status_description', 'review_status_code'),
  /** The time left until the item is cancelled or completed by itself, in the server's words. */
  estimated: text,
  ...each(text, 'moderasi_id_transaction', 'store_member_id'),
  ...each(text, 'product', 'brand_name', 'product_image', 'note'),
  ...each(text, 'price_text', 'qty', 'subtotal_text'),
  /**
   * The delivered codes are the goods themselves: never log or store them, or put them in route
   * parameters.
   */
  transaction_voucher: optional(list(record({transaction_voucher_value: text}))),
  ...each(text, 'status_product_instant', 'status_product_tenmin', 'product_kilat_timestamp'),
}
export type OrderItem = RecordOf<typeof orderItemFields>

/** The fields of an order that both the buyer and the store receive. */
export const orderFields = {
  id_pesanan: id,
  ...each(text, 'tanggal_pesanan', 'bank_name'),
  ...each(text, 'total_text', 'voucher_val_text', 'admin_fee_text', 'total_final_text'),
  voucher_val: number,
}
export type Order = RecordOf<typeof orderFields>

export const timelineEntryShape = record(each(text, 'description', 'date', 'time'))
export type statusTransaction = Shaped<typeof timelineEntryShape>
