import {
  hashKey,
  infiniteQueryOptions,
  useInfiniteQuery,
  type UseInfiniteQueryResult,
} from '@tanstack/react-query'
import {useEffect, useRef, useState} from 'react'

import {agreed, asList, GENERAL_FAILURE, type PagedResponse} from '../api/envelope'
import {showSnackbar} from '../snackbar'
import {answerOf} from './answerOf'
import {queryClient, reloadReads} from './queryClient'
import {readKey, useLiveKey} from './useLiveKey'

export type PagedListSource<Row, Extra = unknown> = {
  /** The list's name, then all that its rows depend on. A cell stands for its current value. */
  key: readonly [identifier: string, ...unknown[]]
  fetchPage: (page: number) => Promise<(PagedResponse<Row> & Extra) | undefined>
  /** Whether this page is the last one. By default, the list ends at the first empty page. */
  isLastPage?: (answer: PagedResponse<Row> & Extra, page: number) => boolean
  /** While false, nothing is requested, and the list counts as loading. */
  enabled?: boolean
  /**
   * For this long after a load, a newly opened screen shows the loaded rows without a new request.
   */
  freshForMs?: number
}

export type PagedList<Row, Extra = unknown> = {
  rows: Row[]
  pages: (PagedResponse<Row> & Extra)[]
  /** The state of the first page. For later ones, see `nextPageFailed`. */
  status: 'loading' | 'failed' | 'ready'
  isFetching: boolean
  isFetchingNextPage: boolean
  /** A later page has failed to load. The rows stay, and `fetchNextPage` tries again. */
  nextPageFailed: boolean
  hasNextPage: boolean
  /** Safe to call at any time, even during a load or at the end. */
  fetchNextPage: () => void
  isRefreshing: boolean
  reload: () => Promise<void>
}

/** Loads a paged list. Rows for an earlier key, such as another filter, never reach the screen. */
export function usePagedList<Row, Extra = unknown>(
  source: PagedListSource<Row, Extra>,
): PagedList<Row, Extra> {
  const queryKey = useLiveKey(source.key)
  const [isRefreshing, setIsRefreshing] = useState(false)
  const query = useInfiniteQuery(optionsOf(source, queryKey), queryClient)
  const {data, isError, isFetching, hasNextPage} = query
  const pages = data?.pages ?? NO_PAGES
  const fetchNextPage = useNextPage(query, hashKey(queryKey))

  async function reload() {
    setIsRefreshing(true)
    await reloadReads(source.key[0], ...queryKey.slice(1))
    setIsRefreshing(false)
    if (queryClient.getQueryState(queryKey)?.status === 'error') showSnackbar(GENERAL_FAILURE)
  }

  return {
    rows: useRows(pages),
    pages,
    status: data ? 'ready' : isError && !isFetching ? 'failed' : 'loading',
    isFetching,
    isFetchingNextPage: query.isFetchingNextPage,
    nextPageFailed: query.isFetchNextPageError && !isFetching,
    hasNextPage,
    fetchNextPage,
    isRefreshing,
    reload,
  }
}

/**
 * Loads the first page before a screen needs it. Give the source a `freshForMs`, or the screen will
 * request the page again.
 */
export function preloadList<Row>(source: PagedListSource<Row>) {
  return queryClient.prefetchInfiniteQuery(optionsOf(source, readKey(source.key)))
}

function optionsOf<Row, Extra>(source: PagedListSource<Row, Extra>, queryKey: unknown[]) {
  return infiniteQueryOptions({
    queryKey,
    enabled: source.enabled,
    staleTime: source.freshForMs,
    initialPageParam: 1,
    queryFn: ({pageParam}) => loadPage(source, pageParam),
    getNextPageParam: (answer, _pages, page) =>
      rowsOf(answer).length > 0 && !source.isLastPage?.(answer, page) ? answer.page : undefined,
  })
}

/**
 * Returns a function that loads the next page. Calls during a reload wait, since the list component
 * doesn't repeat them.
 */
function useNextPage(query: UseInfiniteQueryResult, listId: string) {
  const {hasNextPage, isRefetching, isFetchingNextPage, isFetchNextPageError, fetchNextPage} = query
  const waitingListId = useRef<string>(undefined)
  const askingListId = useRef<string>(undefined)

  useEffect(() => {
    if (isRefetching) {
      // A next page that had failed or was cancelled is requested again after the reload.
      waitingListId.current ??= askingListId.current
      return
    }
    if (!isFetchingNextPage && !isFetchNextPageError) askingListId.current = undefined
    if (waitingListId.current === listId && hasNextPage) {
      askingListId.current = listId
      void fetchNextPage(ONCE)
    }
    waitingListId.current = undefined
  }, [isRefetching, isFetchingNextPage, isFetchNextPageError, listId, hasNextPage, fetchNextPage])

  return () => {
    if (isRefetching) waitingListId.current = listId
    else if (hasNextPage) {
      askingListId.current = listId
      void fetchNextPage(ONCE)
    }
  }
}

const ONCE = {cancelRefetch: false}

const NO_PAGES: never[] = []

const rowsOf = <Row>({data}: PagedResponse<Row>) => data ?? []

/** Memoized, so that the rows stay the same array until the pages change. */
function useRows<Row>(pages: PagedResponse<Row>[]) {
  'use memo'
  return pages.flatMap(rowsOf)
}

async function loadPage<Row, Extra>(source: PagedListSource<Row, Extra>, page: number) {
  const answer = asList(await answerOf(source, () => source.fetchPage(page)))
  if (!agreed(answer)) throw new Error(answer?.message ?? GENERAL_FAILURE)
  return answer
}
