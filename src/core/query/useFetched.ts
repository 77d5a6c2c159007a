import {skipToken, useQuery} from '@tanstack/react-query'

import {isVerdict, type Answer, type ApiResponse} from '../api/envelope'
import {askAnew, askOnceMore, queryClient} from './queryClient'
import {readKey, useLiveKey} from './useLiveKey'

/** One unpaged answer as plain data, to hand to `useFetched`. */
export type FetchSource<Data> = {
  /** An identifier, then all that the answer depends on. A cell stands for its live value. */
  key: readonly [identifier: string, ...unknown[]]
  fetch: () => Promise<Answer<Data>>
  /** For this long a new reader takes the kept answer without asking again. */
  freshForMs?: number
  /** A no counts as a failed load, and so leaves the last yes on screen. */
  failsOnRefusal?: boolean
  /**
   * The answer goes with the last page that shows it. For what the member acts on (a price, a
   * status, a stored form): other answers are kept for some minutes, and a page that is opened again
   * begins with them while it asks anew.
   */
  endsWithPage?: boolean
  /** A no counts also where rows come with it, as the bill does with a cancelled payment. */
  refusesWithRows?: boolean
}

export type Fetched<Data> = {
  /** The `data` of the last answer for this key, if that was a yes. A failed reload leaves it. */
  data: Data | undefined
  /** What came with the last answer, if that was a no. */
  refusedData?: Data
  /**
   * - "ready": the server said yes, perhaps without any `data`;
   * - "refused": it said no to the question (`isVerdict`);
   * - "failed": no answer has come, or the server was busy, erred or did not know the session;
   * - "idle": there is no source.
   */
  status: 'idle' | 'loading' | 'failed' | 'refused' | 'ready'
  /** The server's own words in its last reply, if it had any. */
  message: string | undefined
  /** The latest load has failed, also when `data` still holds an earlier answer. */
  hasFailed: boolean
  isFetching: boolean
  reload: () => void
}

const NO_KEY = ['nothing']

const keepingOf = (source?: FetchSource<unknown>) =>
  source?.endsWithPage ? {gcTime: 0} : undefined

/**
 * Asks when it is first drawn and whenever the key changes; without a source it asks nothing. An
 * answer for an earlier key never reaches the screen.
 */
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
      if (source) void askOnceMore({queryKey, exact: true})
    },
  }
}

/** Asks before a screen needs the answer. The source should have a `freshForMs`. */
export function preloadFetched<Data>(source: FetchSource<Data>) {
  return queryClient.prefetchQuery({
    queryKey: readKey(source.key),
    queryFn: () => loadAnswer(source),
  })
}

/**
 * After a write: asks again for this one answer, and drops a reply that is still on its way. Ends once an
 * answer is there that is younger than the call.
 */
export function reloadFetched<Data>(source: FetchSource<Data>) {
  const filter = {queryKey: readKey(source.key), exact: true}
  queryClient.removeQueries({...filter, type: 'inactive'})
  return askAnew(filter)
}

/**
 * What a screen shows under this key, asked for again when its last load has failed or the screen has
 * gone, or while it is in doubt for another reason. For a write that must not go by an old answer.
 * Nothing when none comes.
 */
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

/** How long ago the kept answer came; 0 when there is none. */
export function ageOfAnswerMs<Data>(source: FetchSource<Data>) {
  const answeredAt = queryClient.getQueryState(readKey(source.key))?.dataUpdatedAt
  return answeredAt ? Date.now() - answeredAt : 0
}

/** They are an answer, also beside a `status` that says no. */
const hasRows = ({data}: ApiResponse) => Array.isArray(data) && data.length > 0

async function loadAnswer<Data>(source: FetchSource<Data>): Promise<ApiResponse<Data>> {
  const answer = await source.fetch()
  if (!isVerdict(answer)) throw new Error(answer?.errorStatus ? answer.message : undefined)
  const isYes = answer.status || (!source.refusesWithRows && hasRows(answer))
  if (source.failsOnRefusal && !isYes) throw new Error(answer.message)
  return {...answer, status: isYes}
}
