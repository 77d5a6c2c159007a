import {hashKey} from '@tanstack/react-query'
import {useEffect, useEffectEvent} from 'react'

import type {PagedList} from './usePagedList'

/** For a filtered list: while no loaded row passes the filter, more pages are loaded. */
export function useRowsInView<Row, Extra>(
  list: PagedList<Row, Extra>,
  rows: Row[],
): PagedList<Row, Extra> {
  const {hasNextPage, isFetching, nextPageFailed, fetchNextPage} = list
  const mayFollow = rows.length === 0 && hasNextPage && !hasRepeatedPage(list)
  const askOn = useEffectEvent(fetchNextPage)

  useEffect(() => {
    if (mayFollow && !isFetching && !nextPageFailed) askOn()
  }, [mayFollow, isFetching, nextPageFailed])

  if (!mayFollow) return {...list, rows}
  return {
    ...list,
    rows,
    status: nextPageFailed ? 'failed' : 'loading',
    isFetchingNextPage: false,
    nextPageFailed: false,
  }
}

/**
 * A server that ignores the page number repeats the same page, and the requests would never end.
 */
function hasRepeatedPage<Row, Extra>({pages}: PagedList<Row, Extra>) {
  const [earlier, last] = pages.slice(-2)
  return last !== undefined && hashKey([earlier?.data]) === hashKey([last.data])
}
