import {aStoreProfileByToken} from '@/core/member/cells'
import {useFetched} from '@/core/query/useFetched'
import {useCellValue} from '@/core/state/useCell'
import {useOnOrderPush} from '@/features/orders/useOnOrdersChanged'

import {storeDashboardSource, storeFiguresSource} from './storeDashboardState'

/** Loads the data for both designs of the store's dashboard, the legacy and the revamped one. */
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
    name: store.data?.member_store_name ?? (ownProfile?.store_name || 'My Store'),
    slug: store.data?.member_store_url || ownProfile?.store_url,
    isFetching: store.isFetching || figures.isFetching,
    hasFailed: store.hasFailed || figures.hasFailed,
    reload,
  }
}
