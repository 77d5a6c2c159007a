import {reportError} from '../reportError'
import type {ApiClient, ClientRequest} from './clients'
import type {ApiResponse, PagedResponse} from './envelope'
import {HttpFailure, type HttpReply} from './http'
import {
  failureOf,
  readErrorEnvelope,
  readNothingThere,
  readSuccessEnvelope,
  type Expectations,
} from './readEnvelope'
import {
  buildForm,
  buildUrl,
  carriesFile,
  encodeFields,
  type FormFields,
  type PlainFields,
} from './requestParts'
import {list, type Shape, type Shaped} from './shape'

/** A product with twenty variations uploads up to sixty pictures at once. */
const UPLOAD_TIMEOUT_MS = 300_000

export type ApiRequest = {
  path: string
  query?: PlainFields
  /**
   * The body: at most one of `form`, `urlEncoded` and `jsonText`. A request with a body is a POST.
   */
  form?: FormFields
  urlEncoded?: PlainFields
  jsonText?: string
  /** For a POST without a body. */
  method?: 'POST'
  /** By default, the session's current token. `null`: no `Authorization` header. */
  token?: string | null
  /**
   * What a failed request returns:
   * - "nothing" (the default): undefined;
   * - "serverBody": the server's error body, for a page that shows its message;
   * - "serverBodyOrFailure": the same, or a message for the member when no reply came;
   * - "outcome": for a write, an answer that tells a refusal from an unknown outcome.
   */
  onFailure?: 'nothing' | 'serverBody' | 'serverBodyOrFailure' | 'outcome'
  /** By default 30 seconds, or five minutes for a form that contains a file. */
  timeoutMs?: number
  /** Takes every 2xx status as a success, not just 200. */
  acceptsAnySuccess?: boolean
} & Pick<Expectations, 'refusesByEmptyList'>

/**
 * Never throws: a failed request returns what `onFailure` chooses. Never sends a request again,
 * since the server may have carried it out.
 */
export async function send<Data extends Shape<unknown>>(
  client: ApiClient,
  request: ApiRequest & {expects?: Data},
) {
  const answer = await exchange(client, request)
  return answer as ApiResponse<Shaped<Data>> | undefined
}

/**
 * Like `send`, for the page `query.page` of a list. The result's `page` is the next page's number.
 */
export async function sendPaged<Row extends Shape<unknown>>(
  client: ApiClient,
  request: ApiRequest & {query: {page: number | string}; rows: Row},
) {
  const answer = await exchange(client, {...request, expects: list(request.rows)})
  const page = answer && {...answer, page: Number(request.query.page) + 1}
  return page as PagedResponse<Shaped<Row>> | undefined
}

type ShapedRequest = ApiRequest & Expectations

async function exchange(client: ApiClient, request: ShapedRequest) {
  const wantsOutcome = request.onFailure === 'outcome'
  try {
    const form = request.form && (await buildForm(request.form))
    const reply = await client.request(toClientRequest(request, form))
    // The client `apiClientIntercepted` returns most failures instead of throwing them. For these,
    // the result is undefined unless the request's `onFailure` is "outcome".
    if ('ok' in reply) return wantsOutcome ? failureEnvelope(reply, request) : undefined

    const isSuccess = reply.status === 200 || request.acceptsAnySuccess
    const envelope = isSuccess ? readSuccessEnvelope(reply.data, request) : undefined
    return envelope ?? (wantsOutcome ? failureOf(reply) : undefined)
  } catch (failure) {
    // A client rejects with an `HttpFailure` or with a reply. Any other error is a bug, or a picked
    // file that can't be read any more.
    const isUnexpected = failure instanceof Error && !(failure instanceof HttpFailure)
    if (isUnexpected) reportError(failure, `A request to ${request.path.split('?')[0]}`)
    return failureEnvelope(failure as Failure, request)
  }
}

function toClientRequest(request: ApiRequest, form?: FormData): ClientRequest {
  const body = bodyOf(request, form)
  const isPost = Boolean(body ?? request.method)
  return {
    method: isPost ? 'POST' : 'GET',
    path: buildUrl(request.path, request.query),
    body: body?.data,
    timeoutMs: request.timeoutMs ?? uploadTimeout(request),
    headers: {
      ...(isPost && {Accept: 'application/json'}),
      ...(body && {'Content-Type': body.contentType}),
      ...(request.token !== undefined && {Authorization: request.token}),
    },
  }
}

const uploadTimeout = ({form}: ApiRequest) =>
  form && carriesFile(form) ? UPLOAD_TIMEOUT_MS : undefined

function bodyOf({urlEncoded, jsonText}: ApiRequest, form?: FormData) {
  if (form) return {data: form, contentType: 'multipart/form-data'}
  if (urlEncoded) {
    return {data: encodeFields(urlEncoded), contentType: 'application/x-www-form-urlencoded'}
  }
  if (jsonText !== undefined) return {data: jsonText, contentType: 'text/plain'}
}

/**
 * `apiClient` rejects with an error that holds the reply, `apiClientIntercepted` with the reply
 * itself.
 */
type Failure = Partial<HttpReply> & {response?: HttpReply}

/** Replaces the message of the HTTP layer, which is English and meant for developers. */
export const NO_REPLY = 'Server tidak dapat dihubungi. Periksa koneksi internetmu, lalu coba lagi.'

function failureEnvelope(failure: Failure, request: ShapedRequest): ApiResponse | undefined {
  const {status, data, response} = failure
  const reply = response ?? (status ? {status, data} : undefined)
  const nothingThere = reply?.status === 404 && readNothingThere(reply.data)
  if (nothingThere) return readSuccessEnvelope(nothingThere, request)

  const {onFailure = 'nothing'} = request
  if (onFailure === 'nothing') return undefined

  const serverBody = reply && readErrorEnvelope(reply, request)
  if (serverBody || onFailure === 'serverBody') return serverBody

  const message = reply || onFailure === 'outcome' ? undefined : NO_REPLY
  return {...failureOf(reply), message, data: null}
}
