import {useState} from 'react'

import {useDebounce} from '@/core/hooks/useDebounce'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {useCellValue} from '@/core/state/useCell'
import {UNPAGED, type ListViewProps} from '@/ui/list/ListView'

import {DoFetchWishList} from './screenState'
import type {WishlistRecord} from './wishlistApi'
import {aWishlist} from './wishlistState'

const PULL_INDICATOR_MS = 500

/** Loads the wishlist as its screen opens, and gives it as `ListView` draws it. */
export function useWishlist(): ListViewProps<WishlistRecord>['list'] {
  const entries = useCellValue(aWishlist)
  const load = DoFetchWishList()
  const [isOpening, setOpening] = useState(true)
  const [isRefreshing, setRefreshing] = useState(false)
  const indicator = useDebounce()

  useMountEffect(() => {
    void load.execute().then(() => setOpening(false))
  })

  function reload() {
    setRefreshing(true)
    indicator.schedule(() => setRefreshing(false), PULL_INDICATOR_MS)
    return load.execute()
  }

  return {
    ...UNPAGED,
    rows: isOpening ? [] : entries,
    // Only shows while there are no rows.
    status: isOpening || load.loading ? 'loading' : load.data ? 'ready' : 'failed',
    isRefreshing,
    reload,
  }
}
