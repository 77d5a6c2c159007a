import {deliveredCodesOf, quantityOf} from '@/shared/order/page/rules'

import type {SellerOrderLineItem} from './sellerTransactionApi'

/** The server holds a line's actions back with any other review status. */
export const offersActions = (line: SellerOrderLineItem) => line.review_status_code === '0'

export const needsCodes = (line: SellerOrderLineItem) => line.is_voucher_status === '1'

/** One for each piece, and never none. */
export const neededCodeCount = (line: SellerOrderLineItem) => Math.max(1, quantityOf(line))

/** The server shows all of this line's codes, so it has accepted them. */
export const holdsItsCodes = (line: SellerOrderLineItem) =>
  (deliveredCodesOf(line) ?? []).filter(Boolean).length >= neededCodeCount(line)

/** What "Salin Semua" copies: a single code as it is, and " ; A ; B" for several. */
export const joinCodes = (codes: string[]) =>
  codes.map(code => (codes.length > 1 ? ` ; ${code}` : code)).join('')
