import {TransactionStatus} from '@/shared/order/records'

import type {dataDetail, detailTransaction} from './transactionDetailApi'

const SHORTEST_REVIEW = 5

/**
 * A link or a QR code only serves to pay, so it disappears after the payment. An account number
 * stays as one of the order's details.
 */
export const showsPaymentBlock = (order: detailTransaction) =>
  order.status_code === TransactionStatus.waiting ||
  !['deeplink', 'qrcode'].includes(order.link_type)

/**
 * "0" means that the buyer has not reviewed the item yet, "1" that they have. If the value is
 * missing or unknown, the item gets no buttons.
 */
export const offersActions = (item: dataDetail) => ['0', '1'].includes(item.review_status_code)

export const awaitsReview = (item: dataDetail) => item.review_status_code === '0'

export const canSendReview = (description: string) => description.length >= SHORTEST_REVIEW
