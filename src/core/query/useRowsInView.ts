import {hashKey} from '@tanstack/react-query'
import {useEffect, useEffectEvent} from 'react'

import type {PagedList} from './usePagedList'

/**
 * For a list of which only some rows are shown. That there are none is known at its end: before, a
 * page without any asks for the next one, and the list still counts as loading.
 */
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

/** A server that overlooks the page's number would be asked for ever. */
function hasRepeatedPage<Row, Extra>({pages}: PagedList<Row, Extra>) {
  const [earlier, last] = pages.slice(-2)
  return last !== undefined && hashKey([earlier?.data]) === hashKey([last.data])
}
