import {deliveredCodesOf, quantityOf} from '@/shared/order/page/rules'

import type {SellerOrderLineItem} from './sellerTransactionApi'

/** Once the buyer has reviewed an order line, the store can do nothing more with it. */
export const offersActions = (line: SellerOrderLineItem) => line.review_status_code === '0'

export const needsCodes = (line: SellerOrderLineItem) => line.is_voucher_status === '1'

export const neededCodeCount = (line: SellerOrderLineItem) => Math.max(1, quantityOf(line))

/** Whether the server has all voucher codes that the buyer should get for this product. */
export const holdsItsCodes = (line: SellerOrderLineItem) =>
  (deliveredCodesOf(line) ?? []).filter(Boolean).length >= neededCodeCount(line)

/** The text that "Salin Semua" copies, such as " ; A1 ; B2". */
export const joinCodes = (codes: string[]) =>
  codes.map(code => (codes.length > 1 ? ` ; ${code}` : code)).join('')
