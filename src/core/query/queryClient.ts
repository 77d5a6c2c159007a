import {hashKey, notifyManager, QueryClient, type QueryFilters} from '@tanstack/react-query'

import {waitAtMost} from '../timing'

// An answer is drawn in the turn in which it came, and not behind whatever waits for the next one.
notifyManager.setScheduler(queueMicrotask)

/** The one server-state cache of the app. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      // A failed page is asked for again by the member, not behind the member's back.
      retry: false,
      networkMode: 'always',
      refetchOnWindowFocus: false,
    },
  },
})

/** Forgets every cached answer. The lists on screen load again from their first page. */
export function resetServerCache() {
  queryClient.removeQueries({type: 'inactive'})
  void queryClient.resetQueries()
}

/** The same; the function that it returns gives the screens back what they showed, and reloads it. */
export function putServerCacheAway() {
  const shown = queryClient.getQueriesData({type: 'active'})
  resetServerCache()

  return () => {
    shown.forEach(([key, answer]) => queryClient.setQueryData(key, newer => newer ?? answer))
    void queryClient.invalidateQueries()
  }
}

/**
 * Asks again for everything in use that never came. What has an answer keeps it: a list whose next page
 * failed would load all others again.
 */
export const retryFailedRequests = () =>
  queryClient.refetchQueries({
    type: 'active',
    predicate: ({state}) => state.status === 'error' && state.data === undefined,
  })

type CachedPages = {pages: unknown[]; pageParams: unknown[]}

const hasLaterPages = (cached: unknown): cached is CachedPages =>
  ((cached as Partial<CachedPages> | undefined)?.pages?.length ?? 0) > 1

const firstPageOf = ({pages, pageParams}: CachedPages) => ({
  pages: pages.slice(0, 1),
  pageParams: pageParams.slice(0, 1),
})

// A list that nobody looks at keeps its first page only. The next visit starts at the top, and
// would otherwise ask again for every page that was ever scrolled through, one after the other.
queryClient.getQueryCache().subscribe(({type, query}) => {
  if (type !== 'observerRemoved' || query.getObserversCount() > 0) return
  if (hasLaterPages(query.state.data)) query.setState({data: firstPageOf(query.state.data)})
})

/**
 * After a write. A load that is on its way may have left before it, so it no longer counts: whoever
 * waits for that one, waits for the new one.
 */
export function askAnew(filters: QueryFilters) {
  const asked: QueryFilters = {...filters, predicate: query => !query.isDisabled()}
  void queryClient.cancelQueries(asked, {silent: true, revert: false})
  return queryClient.refetchQueries(asked)
}

/** The loads that wait for a running one to end, by their key. */
const nextRounds = new Map<string, Promise<void>>()

/** A load that takes longer may hang, and news no longer waits for it. */
const PATIENCE_MS = 5000
/** The load after one that was given up gets all its time, or a slow server would never be heard. */
const givenUp = new Set<string>()

type Asked = QueryFilters & {queryKey: readonly unknown[]}

/** Not a first load that its reader has left: nobody can wait for that, and the next visit asks anew. */
const runningLoads = (filters: Asked): QueryFilters => ({
  ...filters,
  fetchStatus: 'fetching',
  predicate: query => !query.isDisabled(),
})

/**
 * For news that comes by itself, perhaps faster than answers. A load that is on its way ends and shows,
 * and then one more brings all the news until that moment.
 */
export function askOnceMore(filters: Asked): Promise<void> {
  if (queryClient.isFetching(runningLoads(filters)) === 0)
    return queryClient.invalidateQueries(filters)
  const id = hashKey([filters])
  const round = nextRounds.get(id) ?? askNextRound(filters, id)
  nextRounds.set(id, round)
  return round
}

async function askNextRound(filters: Asked, id: string) {
  let hasEnded = false
  const running = queryClient.refetchQueries(runningLoads(filters), {cancelRefetch: false})
  const ending = running.then(() => {
    hasEnded = true
  })
  await (givenUp.delete(id) ? ending : waitAtMost(PATIENCE_MS, ending))
  nextRounds.delete(id)
  // A list's next page may have left meanwhile, and comes first.
  if (hasEnded) return askOnceMore(filters)
  givenUp.add(id)
  return queryClient.invalidateQueries(filters)
}

/**
 * After a write: loads all reads with this identifier again, or with `rest` only those of this key, and
 * lists from page 1. Those on screen keep their answer or first page until the new one is there, so a
 * reload that fails leaves something to look at.
 */
export function reloadReads(identifier: string, ...rest: unknown[]) {
  const queryKey = [identifier, ...rest]
  queryClient.removeQueries({queryKey, type: 'inactive'})
  queryClient.setQueriesData({queryKey}, (cached: unknown) =>
    hasLaterPages(cached) ? firstPageOf(cached) : undefined,
  )
  return askAnew({queryKey})
}
