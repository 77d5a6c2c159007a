import {useFetched} from '@/core/query/useFetched'
import {useOnOrderPush} from '@/features/orders/useOnOrdersChanged'

import {storeDashboardSource, storeFiguresSource} from './storeDashboardState'

/** The two reads that either dashboard rests on: the store's record and its all-time figures. */
export function useStoreDashboard() {
  const store = useFetched(storeDashboardSource)
  const figures = useFetched(storeFiguresSource())

  function reload() {
    store.reload()
    figures.reload()
  }

  // An order that comes in or is confirmed changes the counters and the balance.
  useOnOrderPush(reload)

  return {
    store,
    figures,
    isFetching: store.isFetching || figures.isFetching,
    hasFailed: store.hasFailed || figures.hasFailed,
    reload,
  }
}
