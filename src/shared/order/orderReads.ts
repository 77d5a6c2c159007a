import {apiClient} from '@/core/api/clients'
import {MEMBER_TRASACTION_STATUS} from '@/core/api/endpoints'
import {agreed, GENERAL_FAILURE, type Answer} from '@/core/api/envelope'
import {send} from '@/core/api/send'
import {list} from '@/core/api/shape'
import {currentData, reloadFetched, type FetchSource} from '@/core/query/useFetched'
import {showSnackbar} from '@/core/snackbar'
import {memberCell, readCell, writeCell} from '@/core/state/cells'

import {timelineEntryShape, type OrderItem, type statusTransaction} from './records'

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

/** An order's item as it stands in the last load. */
export const itemIn = <Item extends OrderItem>(
  order: {data_detail: Item[]} | undefined,
  itemId: string,
) => order?.data_detail.find(item => item.transaction_detail_id === itemId)

/** The orders with a write that got no answer. */
const aUnansweredOrderWrites = memberCell<string[]>('unansweredOrderWrites', [])

/** A slow server may still carry the write out, long after the order was loaded again. */
export const noteUnanswered = ({orderId}: OrderSource<unknown>) =>
  writeCell(aUnansweredOrderWrites, others => [...others, orderId])

/**
 * The order as the next write finds it. That is in doubt where its page could not load again, and after
 * a write without an answer: then the order is asked for first. Nothing when it can't be had.
 */
export const orderNow = <Order>(source: OrderSource<Order>) =>
  currentData(source, readCell(aUnansweredOrderWrites).includes(source.orderId))

/** Whether what a button offers for an item is still due, by the order as the next write finds it. */
export async function checkStillDue<Item extends OrderItem>(
  source: OrderSource<{data_detail: Item[]}>,
  itemId: string,
  isDue: (item: Item) => boolean,
) {
  const item = itemIn(await orderNow(source), itemId)
  if (item && isDue(item)) return true
  if (!item) showSnackbar(GENERAL_FAILURE)
  // The page learns of the change at this moment, and so must its timeline.
  else void reloadFetched(timelineSource(source.orderId))
  return false
}

/**
 * Loads an order and its timeline again, and waits for the order alone. What was asked for before this
 * call no longer counts.
 */
export function reloadOrder<Order>(source: OrderSource<Order>) {
  const orderReload = reloadFetched(source)
  void reloadFetched(timelineSource(source.orderId))
  return orderReload
}
