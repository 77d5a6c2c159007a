import {useOnForeground} from '@/core/hooks/useOnForeground'
import {useOnNotified} from '@/core/navigation/openNotified'
import {useFetched} from '@/core/query/useFetched'

import {reloadOrder, timelineSource, type OrderSource} from '../orderReads'

/** An order with its timeline. Both load again when the member is back from another
 * app, or opens a notification about it. */
export function useOrder<Order>(source: OrderSource<Order>) {
  const order = useFetched(source)
  const timeline = useFetched(timelineSource(source.orderId))
  const reload = () => void reloadOrder(source)

  useOnForeground(reload)
  useOnNotified(reload)

  return {...order, timeline: timeline.data ?? [], reload}
}
