import {SHORT_FAILURE, type Answer} from '@/core/api/envelope'
import {queryClient} from '@/core/query/queryClient'
import {showSnackbar} from '@/core/snackbar'
import {orderSource, reloadOrder} from '@/shared/order/orderReads'
import {TransactionStatus} from '@/shared/order/records'

import {forgetDeliveries} from './deliveredLines'
import {holdsItsCodes} from './rules'
import {
  fetchTransactionDetail,
  type SellerOrderLineItem,
  type SellerOrderRecord,
} from './sellerTransactionApi'

/** The store's order of this number, for `useOrder`. */
export const storeOrder = (orderId: string) =>
  orderSource('store', orderId, async () => {
    const answer = await fetchTransactionDetail(orderId)
    const lines = answer?.data?.flatMap(order => order.data_detail) ?? []
    const movedOn = lines.filter(line => line.status_code !== TransactionStatus.processing)
    forgetDeliveries(movedOn.map(line => line.transaction_detail_id))
    return answer
  })

const heldOrder = (orderId: string) =>
  queryClient.getQueryState<Answer<SellerOrderRecord>>(storeOrder(orderId).key)

/**
 * Whether a line is as its page shows it. That is only in doubt where the page could not load again,
 * as after a change whose answer was lost: then the order is asked for first.
 */
export async function isStillSo(orderId: string, shown: SellerOrderLineItem) {
  if (heldOrder(orderId)?.status !== 'error') return true

  await reloadOrder(storeOrder(orderId))
  const order = heldOrder(orderId)
  if (order?.status === 'error') {
    showSnackbar(SHORT_FAILURE)
    return false
  }
  const id = shown.transaction_detail_id
  const line = order?.data?.data?.data_detail.find(one => one.transaction_detail_id === id)
  return line?.status_code === shown.status_code && holdsItsCodes(line) === holdsItsCodes(shown)
}
