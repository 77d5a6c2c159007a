import {TransactionStatus} from '@/shared/order/records'

import type {dataDetail, detailTransaction} from './transactionDetailApi'

const SHORTEST_REVIEW = 5

/** A link and a QR code are of use only until they are paid. An account's number stays. */
export const showsPaymentBlock = (order: detailTransaction) =>
  order.status_code === TransactionStatus.waiting ||
  !['deeplink', 'qrcode'].includes(order.link_type)

/** The server holds an item's actions back with any other review status. */
export const offersActions = (item: dataDetail) => ['0', '1'].includes(item.review_status_code)

export const awaitsReview = (item: dataDetail) => item.review_status_code === '0'

export const canSendReview = (description: string) => description.length >= SHORTEST_REVIEW
