import {useFetched} from '@/core/query/useFetched'

import {storeDashboardSource, storeFiguresSource} from './storeDashboardState'

/** The two reads that either dashboard rests on: the store's record and its all-time figures. */
export function useStoreDashboard() {
  const store = useFetched(storeDashboardSource)
  const figures = useFetched(storeFiguresSource())

  return {
    store,
    figures,
    isFetching: store.isFetching || figures.isFetching,
    hasFailed: store.hasFailed || figures.hasFailed,
    reload() {
      store.reload()
      figures.reload()
    },
  }
}
