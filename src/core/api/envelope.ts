export type ApiResponse<Data = unknown> = {
  status: boolean
  message?: string
  /** The server's explanation for an empty list. */
  reason?: string
  data?: Data | null
  /** Set by `send` when the request failed: the HTTP status, or 0 when no reply came. */
  errorStatus?: number
  /** Nobody knows whether the request was carried out: `outcomeOf` gives "unknown". */
  isUncertain?: boolean
}

/** One page of a list. `page` is the number of the next page; without it, the list ends. */
export type PagedResponse<Row> = ApiResponse<Row[]> & {page?: number}

/**
 * What an API function returns: the server's answer, or undefined when none came or it was
 * unreadable.
 */
export type Answer<Data = unknown> = ApiResponse<Data> | undefined

export type UploadFile = {uri: string; name: string; type: string}

export const GENERAL_FAILURE = 'Maaf, terjadi kesalahan. Silahkan coba lagi nanti.'
/** The hub and the seller's pages show this in place of `GENERAL_FAILURE`. */
export const SHORT_FAILURE = 'Maaf, terjadi kesalahan.'

/** Whether an answer came and it reports a success. */
export const agreed = <Envelope extends ApiResponse>(
  answer: Envelope | undefined,
): answer is Envelope & {status: true} => Boolean(answer?.status)

/**
 * How a write has ended. After "unknown", don't say that it failed: the server may have made the
 * change.
 */
export function outcomeOf(answer: Answer): 'agreed' | 'refused' | 'unknown' {
  if (!answer || answer.isUncertain) return 'unknown'
  return answer.status ? 'agreed' : 'refused'
}

/**
 * The HTTP errors by which the server refuses. Its 404s are missing, since `send` reads them as
 * empty answers.
 */
const VERDICT_STATUSES = [400, 409, 422]

/**
 * Whether the server has accepted or refused the request, rather than being busy or failing. Check
 * this before a refusal closes a page or deletes data.
 */
export function isVerdict<Envelope extends ApiResponse>(
  answer: Envelope | undefined,
): answer is Envelope & {isUncertain?: false} {
  if (!answer || answer.isUncertain) return false
  return answer.errorStatus === undefined || VERDICT_STATUSES.includes(answer.errorStatus)
}

/**
 * For lists: a refusal without an `errorStatus` counts as an empty list, since the server may
 * refuse when there are no rows.
 */
export function asList<Envelope extends ApiResponse>(answer: Envelope | undefined) {
  if (!isVerdict(answer) || (answer.errorStatus !== undefined && !answer.data)) return answer
  return {...answer, status: true, data: answer.data ?? []}
}

/** What to tell the member after a failure, or after a success that lacks the needed data. */
export const failureMessage = (answer: Answer, fallback = GENERAL_FAILURE) =>
  // The message of a success may be "Berhasil" ("succeeded"). `reason` is set only if the message
  // explains why data is missing.
  (agreed(answer) ? answer.reason : answer?.message) || fallback

/**
 * What to tell the member after a failed write. `writeFailure(answer, 'Postingan', 'dihapus')` gives
 * "Postingan belum dihapus." and the server's words, which may say only that it is busy.
 */
export function writeFailure(answer: Answer, subject: string, done: string) {
  const isUnknown = outcomeOf(answer) === 'unknown'
  const undone = `${subject} ${isUnknown ? 'mungkin belum' : 'belum'} ${done}.`
  const advice = isUnknown ? 'Silakan periksa kembali.' : 'Silakan coba lagi.'
  return `${undone} ${failureMessage(answer, advice)}`
}
