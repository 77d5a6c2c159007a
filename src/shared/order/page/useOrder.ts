import {useOnSight} from '@/core/hooks/useOnSight'
import {useFetched} from '@/core/query/useFetched'

import {timelineSource, type OrderSource} from '../orderReads'

/** Loads an order with its timeline, and both again whenever the member returns to the page. */
export function useOrder<Order>(source: OrderSource<Order>) {
  const order = useFetched(source)
  const timeline = useFetched(timelineSource(source.orderId))

  function reload() {
    order.reload()
    timeline.reload()
  }
  useOnSight(reload)

  return {...order, timeline: timeline.data ?? [], reload}
}
