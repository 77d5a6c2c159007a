/*
 * Loads a store's order for the shared order reads and, on each load, drops delivery records that
 * are no longer needed.
 */
import {orderSource} from '@/shared/order/orderReads'
import {TransactionStatus} from '@/shared/order/records'

import {forgetDeliveries} from './deliveredLines'
import {fetchTransactionDetail} from './sellerTransactionApi'

/** Tells `useOrder` how to load an order of the store. */
export const storeOrder = (orderId: string) =>
  orderSource('store', orderId, async () => {
    const answer = await fetchTransactionDetail(orderId)
    const lines = answer?.data?.flatMap(order => order.data_detail) ?? []
    // A line still being processed keeps its record, which guards against a second delivery.
    const movedOn = lines.filter(line => line.status_code !== TransactionStatus.processing)
    forgetDeliveries(movedOn.map(line => line.transaction_detail_id))
    return answer
  })
