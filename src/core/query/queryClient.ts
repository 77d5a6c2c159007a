import {hashKey, notifyManager, QueryClient, type QueryFilters} from '@tanstack/react-query'

import {waitAtMost} from '../timing'

// Components are told of an answer in a microtask, so that they draw it at once. The default is a
// timer, which would run after other waiting work.
notifyManager.setScheduler(queueMicrotask)

/** The app's cache of server answers. `useFetched` and `usePagedList` read from it. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      // A failed load is shown as failed at once, and the member can try again.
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

/**
 * Like `resetServerCache`, for a member whose session the server has ended. Call the returned
 * function if the same member signs in again: the screens then show their old data until it has
 * loaded anew.
 */
export function putServerCacheAway() {
  const shown = queryClient.getQueriesData({type: 'active'})
  resetServerCache()

  return () => {
    shown.forEach(([key, answer]) => queryClient.setQueryData(key, newer => newer ?? answer))
    void queryClient.invalidateQueries()
  }
}

/**
 * Repeats the failed requests whose data a screen still lacks. A list that has some pages is left
 * alone, since all its pages would load again.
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

// A list that leaves the screen keeps only its first page in the cache. Otherwise, all pages that
// were ever scrolled through would load again when the list is opened.
queryClient.getQueryCache().subscribe(({type, query}) => {
  if (type !== 'observerRemoved' || query.getObserversCount() > 0) return
  if (hasLaterPages(query.state.data)) query.setState({data: firstPageOf(query.state.data)})
})

/**
 * Call it after a write, to load the matching queries again. A load that is still running is
 * cancelled, since its answer may be older than the write.
 */
export function refetchNow(filters: QueryFilters) {
  const asked: QueryFilters = {...filters, predicate: query => !query.isDisabled()}
  void queryClient.cancelQueries(asked, {silent: true, revert: false})
  return queryClient.refetchQueries(asked)
}

/** For each key, the one load that begins when the running load has ended. */
const nextRounds = new Map<string, Promise<void>>()

/** How long `refetchAfterRunning` waits for a running load. After that, it starts a new one. */
const PATIENCE_MS = 5000
/**
 * The keys whose load took longer than `PATIENCE_MS` and was replaced. The new load may take as
 * long as it likes: otherwise, the answer of a slow server would never be shown.
 */
const givenUp = new Set<string>()

type Asked = QueryFilters & {queryKey: readonly unknown[]}

/**
 * The running loads that `refetchQueries` can wait for. `isDisabled()` is true for the others, such
 * as the first load of a screen that has been closed.
 */
const runningLoads = (filters: Asked): QueryFilters => ({
  ...filters,
  fetchStatus: 'fetching',
  predicate: query => !query.isDisabled(),
})

/**
 * Loads the matching queries again, for example after a push message. It first waits for a load
 * that is already running: if every message cancelled that load, no answer might ever be shown.
 */
export function refetchAfterRunning(filters: Asked): Promise<void> {
  if (queryClient.isFetching(runningLoads(filters)) === 0)
    return queryClient.invalidateQueries(filters)
  const id = hashKey([filters])
  const round = nextRounds.get(id) ?? refetchNextRound(filters, id)
  nextRounds.set(id, round)
  return round
}

async function refetchNextRound(filters: Asked, id: string) {
  let hasEnded = false
  const running = queryClient.refetchQueries(runningLoads(filters), {cancelRefetch: false})
  const ending = running.then(() => {
    hasEnded = true
  })
  await (givenUp.delete(id) ? ending : waitAtMost(PATIENCE_MS, ending))
  nextRounds.delete(id)
  // A list may have begun to load its next page in the meantime, so this looks for running loads
  // again.
  if (hasEnded) return refetchAfterRunning(filters)
  givenUp.add(id)
  return queryClient.invalidateQueries(filters)
}

/**
 * Call it after a write. It reloads all data whose query key begins with the given values. Lists
 * start again from page 1. The old data stays on screen until a new answer arrives.
 */
export function reloadReads(identifier: string, ...rest: unknown[]) {
  const queryKey = [identifier, ...rest]
  queryClient.removeQueries({queryKey, type: 'inactive'})
  queryClient.setQueriesData({queryKey}, (cached: unknown) =>
    hasLaterPages(cached) ? firstPageOf(cached) : undefined,
  )
  return refetchNow({queryKey})
}
