import {TransactionStatus} from '@/shared/order/records'

import type {dataDetail, detailTransaction} from './transactionDetailApi'

const SHORTEST_REVIEW = 5

/** After payment, a link or QR code is useless and hidden. An account number stays visible. */
export const showsPaymentBlock = (order: detailTransaction) =>
  order.status_code === TransactionStatus.waiting ||
  !['deeplink', 'qrcode'].includes(order.link_type)

/** "0": the buyer has not reviewed the item yet. "1": they have. Other values give no buttons. */
export const offersActions = (item: dataDetail) => ['0', '1'].includes(item.review_status_code)

export const awaitsReview = (item: dataDetail) => item.review_status_code === '0'

export const canSendReview = (description: string) => description.length >= SHORTEST_REVIEW
