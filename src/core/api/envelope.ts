/** Every answer of the core API. */
export type ApiResponse<Data = unknown> = {
  status: boolean
  message?: string
  /**
   * Set by `send` when a request with `refusesByEmptyList` was answered with words in place of rows. They say
   * why the server refused, even where `status` is true because they may also mean that the work was done.
   */
  reason?: string
  data?: Data | null
  /** Set by `send` when the request failed: the HTTP status, or 0 when no reply came. */
  errorStatus?: number
  /** Set by `send` when the server may have done the work all the same. Ask `outcomeOf`. */
  isUncertain?: boolean
}

/** One page of a list. `page` is the number of the page to ask for next. */
export type PagedResponse<Row> = ApiResponse<Row[]> & {page?: number}

/** What an API function gives back: an envelope, or nothing when no usable answer came. */
export type Answer<Data = unknown> = ApiResponse<Data> | undefined

/** A file on the phone, on its way to the server. */
export type UploadFile = {uri: string; name: string; type: string}

export const GENERAL_FAILURE = 'Maaf, terjadi kesalahan. Silahkan coba lagi nanti.'
/** What the hub and the seller's pages say in its place. */
export const SHORT_FAILURE = 'Maaf, terjadi kesalahan.'

/** Did an answer come, and did the server say yes? */
export const agreed = <Envelope extends ApiResponse>(
  answer: Envelope | undefined,
): answer is Envelope & {status: true} => Boolean(answer?.status)

/**
 * For writes that must not run twice, sent with `onFailure: 'outcome'`. "unknown" (a time-out, a cut
 * connection, a gateway's error, an unreadable reply) may have been carried out: it is no failure.
 */
export function outcomeOf(answer: Answer): 'agreed' | 'refused' | 'unknown' {
  if (!answer || answer.isUncertain) return 'unknown'
  return answer.status ? 'agreed' : 'refused'
}

/**
 * A server that is busy, that errs or that no longer knows the session has not looked at the question. Nor
 * has a gateway with its 404: the server's own is no error by then (`send`).
 */
const VERDICT_STATUSES = [400, 409, 422]

/**
 * Has the server spoken of what was asked, with a yes or a no? Only such a no may end, close, empty or
 * forget something. A question without a verdict has no answer. To learn whether a write was carried
 * out, ask `outcomeOf`: there every refusal is a no.
 */
export function isVerdict<Envelope extends ApiResponse>(
  answer: Envelope | undefined,
): answer is Envelope & {isUncertain?: false} {
  if (!answer || answer.isUncertain) return false
  return answer.errorStatus === undefined || VERDICT_STATUSES.includes(answer.errorStatus)
}

/**
 * For every read of a list: "nothing there" is a yes without rows, also when the server says it with a
 * no, with null or without any `data`. An HTTP error has to bring its list, or it has only refused the
 * question.
 */
export function asList<Envelope extends ApiResponse>(answer: Envelope | undefined) {
  if (!isVerdict(answer) || (answer.errorStatus !== undefined && !answer.data)) return answer
  return {...answer, status: true, data: answer.data ?? []}
}

/** What to tell the member about a failure. The message of a yes is "Berhasil", and only its `reason` helps. */
export const failureMessage = (answer: Answer, fallback = GENERAL_FAILURE) =>
  (agreed(answer) ? answer.reason : answer?.message) || fallback
