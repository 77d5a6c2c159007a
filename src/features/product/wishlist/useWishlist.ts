import {useState} from 'react'

import {GENERAL_FAILURE} from '@/core/api/envelope'
import {useDebounce} from '@/core/hooks/useDebounce'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {useOnReconnect} from '@/core/hooks/useOnReconnect'
import {showSnackbar} from '@/core/snackbar'
import {useCellValue} from '@/core/state/useCell'
import {useTaskResult} from '@/core/tasks/useTaskResult'
import {UNPAGED, type ListViewProps} from '@/ui/list/ListView'

import {DoFetchWishList} from './screenState'
import type {WishlistRecord} from './wishlistApi'
import {aWishlist} from './wishlistState'

const PULL_INDICATOR_MS = 500

/** Loads the wishlist when its screen opens. */
export function useWishlist(): ListViewProps<WishlistRecord>['list'] {
  const entries = useCellValue(aWishlist)
  const load = DoFetchWishList()
  const [isOpening, setOpening] = useState(true)
  const [isRefreshing, setRefreshing] = useState(false)
  const indicator = useDebounce()

  // Whether the wishlist has ever been loaded. If so, the rows stay on screen when a reload fails.
  const [isKnown, setKnown] = useState(false)
  if (!isKnown && (load.data || entries.length > 0)) setKnown(true)

  useTaskResult(load, hasLoaded => {
    if (!hasLoaded && isKnown) showSnackbar(GENERAL_FAILURE)
  })

  useMountEffect(() => {
    void load.execute().then(() => setOpening(false))
  })

  function reload() {
    setRefreshing(true)
    indicator.schedule(() => setRefreshing(false), PULL_INDICATOR_MS)
    return load.execute()
  }

  // `ListView` shows this only while there are no rows.
  const status = isOpening || load.loading ? 'loading' : isKnown ? 'ready' : 'failed'
  useOnReconnect(() => status === 'failed' && reload())

  return {
    ...UNPAGED,
    rows: isOpening ? [] : entries,
    status,
    isRefreshing,
    reload,
  }
}
