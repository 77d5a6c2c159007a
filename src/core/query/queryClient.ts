import {QueryClient} from '@tanstack/react-query'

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

/** Asks again for everything in use whose last request failed. */
export const retryFailedRequests = () =>
  queryClient.refetchQueries({type: 'active', predicate: ({state}) => state.status === 'error'})

type CachedPages = {pages: unknown[]; pageParams: unknown[]}

const firstPageOf = ({pages, pageParams}: CachedPages) => ({
  pages: pages.slice(0, 1),
  pageParams: pageParams.slice(0, 1),
})

// A list that nobody looks at keeps its first page only. The next visit starts at the top, and
// would otherwise ask again for every page that was ever scrolled through, one after the other.
queryClient.getQueryCache().subscribe(({type, query}) => {
  if (type !== 'observerRemoved' || query.getObserversCount() > 0) return
  const cached: Partial<CachedPages> | undefined = query.state.data
  if ((cached?.pages?.length ?? 0) > 1) query.setState({data: firstPageOf(cached as CachedPages)})
})

/**
 * Loads all lists with this identifier again from page 1. Those on screen keep their first page
 * until the new one is there, so a reload that fails leaves something to look at.
 */
export async function reloadLists(identifier: string) {
  const queryKey = [identifier]
  queryClient.removeQueries({queryKey, type: 'inactive'})
  await queryClient.cancelQueries({queryKey})
  queryClient.setQueriesData<CachedPages>({queryKey}, cached => cached && firstPageOf(cached))
  await queryClient.refetchQueries({queryKey})
}
