import {useOnSight} from '@/core/hooks/useOnSight'
import {useFetched} from '@/core/query/useFetched'

import {timelineSource, type OrderSource} from '../orderReads'

/**
 * An order with its timeline. Both load again when the member returns to the page or to the app, or
 * opens a notification about the order.
 */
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
