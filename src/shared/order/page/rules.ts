import {dateStringToDate} from '@/core/format/dates'

import {TransactionStatus, type OrderItem} from '../records'

export const isInstantItem = (item: OrderItem) => item.status_product_instant === '1'

export const isKilatItem = (item: OrderItem) => item.status_product_tenmin === '1'

/** The store's deadline for a Proses Kilat item, in milliseconds since the epoch. */
export const kilatEndOf = (item: OrderItem) =>
  dateStringToDate(item.product_kilat_timestamp)?.getTime()

/** The server sends 2 as "2.00". */
export const quantityOf = (item: OrderItem) => parseInt(item.qty, 10) || 0

type WithCodes = Pick<OrderItem, 'status_code' | 'transaction_voucher'>

/** The voucher codes that can be shown. Undefined for an item that has none or was cancelled. */
export function deliveredCodesOf({status_code, transaction_voucher: vouchers}: WithCodes) {
  if (status_code === TransactionStatus.cancelled || !vouchers?.length) return undefined
  return vouchers.map(voucher => voucher.transaction_voucher_value)
}

export const isFree = (feeText: string) => feeText === '' || feeText === '0'
