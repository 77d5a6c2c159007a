import {hashKey, notifyManager, QueryClient, type QueryFilters} from '@tanstack/react-query'

import {waitAtMost} from '../timing'

// Answers reach the screen at once. The default is a timer, which would run after other waiting
// work.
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
 * function when they are back: it shows their old data.
 */
export function putServerCacheAway() {
  const shown = queryClient.getQueriesData({type: 'active'})
  resetServerCache()

  return () => {
    shown.forEach(([key, answer]) => queryClient.setQueryData(key, newer => newer ?? answer))
    void queryClient.invalidateQueries()
  }
}

/** Repeats the failed requests whose data a screen still lacks. */
export const retryFailedRequests = () =>
  queryClient.refetchQueries({
    type: 'active',
    // A list that has some pages is left alone: all of them would load again.
    predicate: ({state}) => state.status === 'error' && state.data === undefined,
  })

type CachedPages = {pages: unknown[]; pageParams: unknown[]}

const hasLaterPages = (cached: unknown): cached is CachedPages =>
  ((cached as Partial<CachedPages> | undefined)?.pages?.length ?? 0) > 1

const firstPageOf = ({pages, pageParams}: CachedPages) => ({
  pages: pages.slice(0, 1),
  pageParams: pageParams.slice(0, 1),
})

// A list that leaves the screen keeps only its first page, since opening it reloads every cached
// page.
queryClient.getQueryCache().subscribe(({type, query}) => {
  if (type !== 'observerRemoved' || query.getObserversCount() > 0) return
  if (hasLaterPages(query.state.data)) query.setState({data: firstPageOf(query.state.data)})
})

/**
 * Reloads the matching queries after a write. A running load is cancelled, since its answer may be
 * outdated.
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
 * Keys of the queries whose last load took longer than `PATIENCE_MS`, so that a new one was
 * started. The new one may take as long as it needs.
 */
const givenUp = new Set<string>()

type Asked = QueryFilters & {queryKey: readonly unknown[]}

/** Without the predicate, the functions below could call each other for ever. */
const runningLoads = (filters: Asked): QueryFilters => ({
  ...filters,
  fetchStatus: 'fetching',
  predicate: query => !query.isDisabled(),
})

/**
 * Lets a running load end before it reloads. Otherwise, frequent push messages would cancel every
 * load.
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
  // Without `givenUp`, a slow server's answer might never be shown.
  await (givenUp.delete(id) ? ending : waitAtMost(PATIENCE_MS, ending))
  nextRounds.delete(id)
  // Without this, a list's next page could be cancelled while it loads.
  if (hasEnded) return refetchAfterRunning(filters)
  givenUp.add(id)
  return queryClient.invalidateQueries(filters)
}

/** Call it after a write. Reloads all data whose query key begins with these values. */
export function reloadReads(identifier: string, ...rest: unknown[]) {
  const queryKey = [identifier, ...rest]
  queryClient.removeQueries({queryKey, type: 'inactive'})
  queryClient.setQueriesData({queryKey}, (cached: unknown) =>
    hasLaterPages(cached) ? firstPageOf(cached) : undefined,
  )
  return refetchNow({queryKey})
}
