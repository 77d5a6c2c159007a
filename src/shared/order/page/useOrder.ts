import {useEffect, useEffectEvent} from 'react'

import {useFetched} from '@/core/query/useFetched'
import {appState} from '@/platform/appState/appState'

import {reloadOrder, timelineSource, type OrderSource} from '../orderReads'

/** An order with its timeline. Both load again when the member is back from another app. */
export function useOrder<Order>(source: OrderSource<Order>) {
  const order = useFetched(source)
  const timeline = useFetched(timelineSource(source.orderId))
  const reload = () => void reloadOrder(source)
  const onReturn = useEffectEvent(reload)

  useEffect(() => appState.subscribe(state => state === 'active' && onReturn()), [])

  return {...order, timeline: timeline.data ?? [], reload}
}
