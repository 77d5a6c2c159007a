import {aStoreProfileByToken} from '@/core/member/cells'
import {useFetched} from '@/core/query/useFetched'
import {useCellValue} from '@/core/state/useCell'
import {useOnOrderPush} from '@/features/orders/useOnOrdersChanged'

import {storeDashboardSource, storeFiguresSource} from './storeDashboardState'

/**
 * What the legacy and the revamped dashboard both show: the store's name, photo, link and balance,
 * and its figures for all time.
 */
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
    /**
     * The fallback is only for a missing name. If the server sends an empty one, it stays empty.
     */
    name: store.data?.member_store_name ?? (ownProfile?.store_name || 'My Store'),
    /**
     * The slug of the store's public page. The member's own store profile has it too, and usually
     * loads first.
     */
    slug: store.data?.member_store_url || ownProfile?.store_url,
    isFetching: store.isFetching || figures.isFetching,
    hasFailed: store.hasFailed || figures.hasFailed,
    reload,
  }
}
