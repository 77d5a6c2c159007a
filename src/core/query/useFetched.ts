import {skipToken, useQuery} from '@tanstack/react-query'

import {failureMessage, type Answer} from '../api/envelope'
import {queryClient} from './queryClient'
import {readKey, useLiveKey} from './useLiveKey'

/** One unpaged answer as plain data, to hand to `useFetched`. */
export type FetchSource<Data> = {
  /** An identifier, then all that the answer depends on. A cell stands for its live value. */
  key: readonly [identifier: string, ...unknown[]]
  fetch: () => Promise<Answer<Data>>
  /** For this long a new reader takes the kept answer without asking again. */
  freshForMs?: number
}

export type Fetched<Data> = {
  /** The last `data` that came for this key. An answer without any leaves it as it was. */
  data: Data | undefined
  /** "ready" whenever there is `data`; "idle" without a source. */
  status: 'idle' | 'loading' | 'failed' | 'ready'
  isFetching: boolean
  reload: () => void
}

const NO_KEY = ['nothing']

/**
 * Asks when it is first drawn and whenever the key changes; without a source it asks nothing. An
 * answer for an earlier key never reaches the screen.
 */
export function useFetched<Data>(source: FetchSource<Data> | undefined): Fetched<Data> {
  const {data, isError, isFetching, refetch} = useQuery(
    {
      queryKey: useLiveKey(source?.key ?? NO_KEY),
      queryFn: source ? () => loadData(source) : skipToken,
      staleTime: source?.freshForMs,
    },
    queryClient,
  )
  const whileNoData = isError && !isFetching ? 'failed' : 'loading'

  return {
    data,
    status: !source ? 'idle' : data === undefined ? whileNoData : 'ready',
    isFetching,
    reload: () => {
      if (source) void refetch()
    },
  }
}

/** Asks before a screen needs the answer. The source should have a `freshForMs`. */
export function preloadFetched<Data>(source: FetchSource<Data>) {
  return queryClient.prefetchQuery({queryKey: readKey(source.key), queryFn: () => loadData(source)})
}

async function loadData<Data>(source: FetchSource<Data>): Promise<Data> {
  const answer = await source.fetch()
  if (answer?.data === undefined || answer.data === null) throw new Error(failureMessage(answer))
  return answer.data
}
