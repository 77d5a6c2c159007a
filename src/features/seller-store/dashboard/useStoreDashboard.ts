import {aStoreProfileByToken} from '@/core/member/cells'
import {useFetched} from '@/core/query/useFetched'
import {useCellValue} from '@/core/state/useCell'
import {useOnOrderPush} from '@/features/orders/useOnOrdersChanged'

import {storeDashboardSource, storeFiguresSource} from './storeDashboardState'

/** The two reads that either dashboard rests on: the store's record and its all-time figures. */
export function useStoreDashboard() {
  const store = useFetched(storeDashboardSource)
  const figures = useFetched(storeFiguresSource())
  const ownProfile = useCellValue(aStoreProfileByToken)

  function reload() {
    store.reload()
    figures.reload()
  }

  // An order that comes in or is confirmed changes the counters and the balance.
  useOnOrderPush(reload)

  return {
    store,
    figures,
    /** An empty name stays empty: only a missing one is made up for. */
    name: store.data?.member_store_name ?? (ownProfile?.store_name || 'My Store'),
    /** Of the public page. The member's own record of the store mostly knows it first. */
    slug: store.data?.member_store_url || ownProfile?.store_url,
    isFetching: store.isFetching || figures.isFetching,
    hasFailed: store.hasFailed || figures.hasFailed,
    reload,
  }
}
