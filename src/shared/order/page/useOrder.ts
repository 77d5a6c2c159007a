import {useOnForeground} from '@/core/hooks/useOnForeground'
import {useFetched} from '@/core/query/useFetched'

import {reloadOrder, timelineSource, type OrderSource} from '../orderReads'

/** An order with its timeline. Both load again when the member is back from another app. */
export function useOrder<Order>(source: OrderSource<Order>) {
  const order = useFetched(source)
  const timeline = useFetched(timelineSource(source.orderId))
  const reload = () => void reloadOrder(source)

  useOnForeground(reload)

  return {...order, timeline: timeline.data ?? [], reload}
}
