import {skipToken, useQuery} from '@tanstack/react-query'

import {isVerdict, type Answer, type ApiResponse} from '../api/envelope'
import {answerOf} from './answerOf'
import {refetchNow, refetchAfterRunning, queryClient} from './queryClient'
import {readKey, useLiveKey} from './useLiveKey'

/** Describes a request whose answer is not a paged list. Pass it to `useFetched`. */
export type FetchSource<Data> = {
  /**
   * The name of the request, then all that its answer depends on. A state cell in the key is
   * replaced by its current value.
   */
  key: readonly [identifier: string, ...unknown[]]
  fetch: () => Promise<Answer<Data>>
  /** A screen that opens within this time shows the cached answer without a new request. */
  freshForMs?: number
  /** Treats a refusal like a lost connection: earlier data stays on screen. */
  failsOnRefusal?: boolean
  /**
   * Deletes the cached answer once no page shows it: an old price, for example, must not appear
   * again.
   */
  endsWithPage?: boolean
  /** A false `status` is a refusal, even with rows. By default, rows make the answer a success. */
  refusesWithRows?: boolean
}

export type Fetched<Data> = {
  /**
   * The `data` of the last answer, or undefined if that was a refusal. A failed reload doesn't
   * change it.
   */
  data: Data | undefined
  /** The `data` of the last answer, if the server refused the request. */
  refusedData?: Data
  /**
   * - "ready": the server accepted the request, perhaps without sending any `data`;
   * - "refused": the server refused the request;
   * - "failed": no answer came, or the server was busy or failing;
   * - "idle": there is no source.
   */
  status: 'idle' | 'loading' | 'failed' | 'refused' | 'ready'
  message: string | undefined
  /** The latest load has failed. `data` may still be there, from an earlier load. */
  hasFailed: boolean
  isFetching: boolean
  reload: () => void
}

const NO_KEY = ['nothing']

const keepingOf = (source?: FetchSource<unknown>) =>
  source?.endsWithPage ? {gcTime: 0} : undefined

/** If the source's key changes, an answer for the old key never reaches the screen. */
export function useFetched<Data>(source: FetchSource<Data> | undefined): Fetched<Data> {
  const queryKey = useLiveKey(source?.key ?? NO_KEY)
  const {
    data: answer,
    error,
    isFetching,
  } = useQuery(
    {
      queryKey,
      queryFn: source ? () => loadAnswer(source) : skipToken,
      staleTime: source?.freshForMs,
      ...keepingOf(source),
    },
    queryClient,
  )
  const hasFailed = Boolean(error) && !isFetching
  const whileNoAnswer = hasFailed ? 'failed' : 'loading'
  const verdict = answer?.status ? 'ready' : 'refused'

  return {
    data: answer?.status ? (answer.data ?? undefined) : undefined,
    refusedData: answer?.status ? undefined : (answer?.data ?? undefined),
    status: !source ? 'idle' : answer ? verdict : whileNoAnswer,
    message: (error ?? answer)?.message || undefined,
    hasFailed,
    isFetching,
    reload: () => {
      if (source) void refetchAfterRunning({queryKey, exact: true})
    },
  }
}

/**
 * Loads an answer before a screen needs it. Without a `freshForMs` in the source, the screen would
 * request it again.
 */
export function preloadFetched<Data>(source: FetchSource<Data>) {
  return queryClient.prefetchQuery({
    queryKey: readKey(source.key),
    queryFn: () => loadAnswer(source),
  })
}

/**
 * Call it after a write that changes the source's data. Loads the data again if a screen shows it,
 * else drops it.
 */
export function reloadFetched<Data>(source: FetchSource<Data>) {
  const filter = {queryKey: readKey(source.key), exact: true}
  queryClient.removeQueries({...filter, type: 'inactive'})
  return refetchNow(filter)
}

/** Returns the cached data, or loads it from the server. */
export async function currentData<Data>(
  source: FetchSource<Data>,
  isOutdated = false,
): Promise<Data | undefined> {
  const queryKey = readKey(source.key)
  const isHeld = !isOutdated && queryClient.getQueryState(queryKey)?.status === 'success'
  const asking = queryClient.fetchQuery({
    queryKey,
    queryFn: () => loadAnswer(source),
    staleTime: isHeld ? Infinity : 0,
    ...keepingOf(source),
  })
  const answer = await asking.catch(() => undefined)
  return answer?.status ? (answer.data ?? undefined) : undefined
}

/** How long ago the cached answer came; 0 when there is none. */
export function ageOfAnswerMs<Data>(source: FetchSource<Data>) {
  const answeredAt = queryClient.getQueryState(readKey(source.key))?.dataUpdatedAt
  return answeredAt ? Date.now() - answeredAt : 0
}

/** A list can come with a false `status` and still be a success (see `refusesWithRows`). */
const hasRows = ({data}: ApiResponse) => Array.isArray(data) && data.length > 0

async function loadAnswer<Data>(source: FetchSource<Data>): Promise<ApiResponse<Data>> {
  const answer = await answerOf(source, () => source.fetch())
  if (!isVerdict(answer)) throw new Error(answer?.errorStatus ? answer.message : undefined)
  const isYes = answer.status || (!source.refusesWithRows && hasRows(answer))
  if (source.failsOnRefusal && !isYes) throw new Error(answer.message)
  return {...answer, status: isYes}
}
