import {apiClient} from '@/core/api/clients'
import {MEMBER_TRASACTION_STATUS} from '@/core/api/endpoints'
import {agreed, GENERAL_FAILURE, type Answer} from '@/core/api/envelope'
import {send} from '@/core/api/send'
import {list} from '@/core/api/shape'
import {currentData, reloadFetched, type FetchSource} from '@/core/query/useFetched'
import {showSnackbar} from '@/core/snackbar'
import {memberCell, readCell, writeCell} from '@/core/state/cells'

import {timelineEntryShape, type OrderItem, type statusTransaction} from './records'

/** How an order is loaded. Its timeline is a separate request, which needs `orderId`. */
export type OrderSource<Order> = FetchSource<Order> & {orderId: string}

export const fetchTransactionStatus = (orderId: string) =>
  send(apiClient, {
    path: MEMBER_TRASACTION_STATUS,
    query: {id: orderId},
    expects: list(timelineEntryShape),
  })

/** One order, as the buyer or the store sees it. */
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
    // A success without an order and a refusal both count as a failed load: the page keeps the
    // order that it has. Only the refusal passes on a message.
    return agreed(answer) ? undefined : answer && {...answer, data: null}
  },
})

export const timelineSource = (orderId: string): FetchSource<statusTransaction[]> => ({
  key: ['orderTimeline', orderId],
  fetch: () => fetchTransactionStatus(orderId),
})

/** Undefined while the order has not loaded, or if it has no such item. */
export const itemIn = <Item extends OrderItem>(
  order: {data_detail: Item[]} | undefined,
  itemId: string,
) => order?.data_detail.find(item => item.transaction_detail_id === itemId)

/** The ids of orders for which a change was sent and no answer came. */
const aUnansweredOrderWrites = memberCell<string[]>('unansweredOrderWrites', [])

/**
 * Call it if a change to the order got no answer. The server may still make it, so `orderNow` then
 * loads the order anew each time.
 */
export const noteUnanswered = ({orderId}: OrderSource<unknown>) =>
  writeCell(aUnansweredOrderWrites, others => [...others, orderId])

/**
 * Returns the order, for an action that depends on its current state. Undefined if the order can't
 * be loaded.
 */
export const orderNow = <Order>(source: OrderSource<Order>) =>
  currentData(source, readCell(aUnansweredOrderWrites).includes(source.orderId))

/**
 * Whether the action of a pressed button is still possible. If not, the member sees the item's new
 * state or a failure message.
 */
export async function checkStillDue<Item extends OrderItem>(
  source: OrderSource<{data_detail: Item[]}>,
  itemId: string,
  isDue: (item: Item) => boolean,
) {
  const item = itemIn(await orderNow(source), itemId)
  if (item && isDue(item)) return true
  if (!item) showSnackbar(GENERAL_FAILURE)
  // The page already shows the order that was just loaded, but its timeline is still the old one.
  else void reloadFetched(timelineSource(source.orderId))
  return false
}

/** Loads an order and its timeline again. The returned promise waits only for the order. */
export function reloadOrder<Order>(source: OrderSource<Order>) {
  const orderReload = reloadFetched(source)
  void reloadFetched(timelineSource(source.orderId))
  return orderReload
}
