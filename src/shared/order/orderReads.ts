import {apiClient} from '@/core/api/clients'
import {MEMBER_TRASACTION_STATUS} from '@/core/api/endpoints'
import {agreed, type Answer} from '@/core/api/envelope'
import {send} from '@/core/api/send'
import {list} from '@/core/api/shape'
import {reloadFetched, type FetchSource} from '@/core/query/useFetched'

import {timelineEntryShape, type statusTransaction} from './records'

/** An order's own read, which also says whose timeline belongs to it. */
export type OrderSource<Order> = FetchSource<Order> & {orderId: string}

export const fetchTransactionStatus = (orderId: string) =>
  send(apiClient, {
    path: MEMBER_TRASACTION_STATUS,
    query: {id: orderId},
    expects: list(timelineEntryShape),
  })

/** One order as one side sees it. A load that brings no order leaves the one that is held. */
export const orderSource = <Order>(
  side: 'buyer' | 'store',
  orderId: string,
  fetchOrders: () => Promise<Answer<Order[]>>,
): OrderSource<Order> => ({
  orderId,
  key: ['order', side, orderId],
  failsOnRefusal: true,
  endsWithPage: true,
  async fetch() {
    const answer = await fetchOrders()
    const order = answer?.data?.[0]
    if (order) return {status: true, data: order}
    return agreed(answer) ? undefined : answer && {...answer, data: null}
  },
})

export const timelineSource = (orderId: string): FetchSource<statusTransaction[]> => ({
  key: ['orderTimeline', orderId],
  fetch: () => fetchTransactionStatus(orderId),
})

/** Loads an order and its timeline again. What was asked for before this call no longer counts. */
export async function reloadOrder<Order>(source: OrderSource<Order>) {
  await Promise.all([reloadFetched(source), reloadFetched(timelineSource(source.orderId))])
}
