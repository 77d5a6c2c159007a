import {notifyManager, QueryClient} from '@tanstack/react-query'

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

/** Asks again for everything in use whose last request failed. */
export const retryFailedRequests = () =>
  queryClient.refetchQueries({type: 'active', predicate: ({state}) => state.status === 'error'})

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
 * Loads all reads with this identifier again, lists from page 1. Those on screen keep their answer
 * or first page until the new one is there, so a reload that fails leaves something to look at.
 */
export async function reloadReads(identifier: string) {
  const queryKey = [identifier]
  queryClient.removeQueries({queryKey, type: 'inactive'})
  await queryClient.cancelQueries({queryKey})
  queryClient.setQueriesData({queryKey}, (cached: unknown) =>
    hasLaterPages(cached) ? firstPageOf(cached) : undefined,
  )
  await queryClient.refetchQueries({queryKey})
}
