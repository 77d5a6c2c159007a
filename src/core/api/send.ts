import type {AxiosRequestConfig} from 'axios'

import type {ApiClient} from './clients'
import type {ApiResponse, PagedResponse} from './envelope'
import {buildForm, buildUrl, encodeFields, type FormFields, type PlainFields} from './requestParts'

export type ApiRequest = {
  path: string
  query?: PlainFields
  /** At most one of the three bodies. A request with a body is a POST. */
  form?: FormFields
  urlEncoded?: PlainFields
  jsonText?: string
  /** For a POST without a body. */
  method?: 'POST'
  /** Left out: the session's current token. `null`: no `Authorization` header at all. */
  token?: string | null
  /**
   * What a failed request gives back:
   * - "nothing" (the default);
   * - "serverBody": the server's error body, or nothing when there is none;
   * - "serverBodyOrFailure": the server's error body, or a refusal with the HTTP layer's words.
   */
  onFailure?: 'nothing' | 'serverBody' | 'serverBodyOrFailure'
  /** Takes every 2xx status as a success, not just 200. */
  acceptsAnySuccess?: boolean
}

/** Sends one request and turns whatever happens into a value. Never throws, never sends twice. */
export async function send<Data = unknown, Extra = unknown>(
  client: ApiClient,
  request: ApiRequest,
): Promise<(ApiResponse<Data> & Partial<Extra>) | undefined> {
  const {envelope} = await exchange(client, request)
  return envelope as (ApiResponse<Data> & Partial<Extra>) | undefined
}

/** Like `send`, for the page of a list named in `query.page`; adds the number of the next one. */
export async function sendPaged<Row, Extra = unknown>(
  client: ApiClient,
  request: ApiRequest & {query: {page: number | string}},
): Promise<(PagedResponse<Row> & Partial<Extra>) | undefined> {
  const {envelope, failed} = await exchange(client, request)
  const page = envelope && !failed ? {...envelope, page: Number(request.query.page) + 1} : envelope
  return page as (PagedResponse<Row> & Partial<Extra>) | undefined
}

type Outcome = {envelope?: ApiResponse; failed?: boolean}

async function exchange(client: ApiClient, request: ApiRequest): Promise<Outcome> {
  try {
    const form = request.form && (await buildForm(request.form))
    const {status, data} = await client.request(toConfig(request, form))
    return status === 200 || request.acceptsAnySuccess ? {envelope: asEnvelope(data)} : {}
  } catch (failure) {
    return {envelope: failureEnvelope(failure, request), failed: true}
  }
}

function toConfig(request: ApiRequest, form?: FormData): AxiosRequestConfig {
  const body = bodyOf(request, form)
  const isPost = Boolean(body ?? request.method)
  return {
    method: isPost ? 'POST' : 'GET',
    url: buildUrl(request.path, request.query),
    data: body?.data,
    headers: {
      ...(isPost && {Accept: 'application/json'}),
      ...(body && {'Content-Type': body.contentType}),
      ...(request.token !== undefined && {Authorization: request.token}),
    },
  }
}

function bodyOf({urlEncoded, jsonText}: ApiRequest, form?: FormData) {
  // The HTTP layer adds the form's boundary.
  if (form) return {data: form, contentType: 'multipart/form-data'}
  if (urlEncoded) {
    return {data: encodeFields(urlEncoded), contentType: 'application/x-www-form-urlencoded'}
  }
  if (jsonText !== undefined) return {data: jsonText, contentType: 'text/plain'}
}

/** A body that is no record (half a JSON text, a proxy's error page) is no answer. */
const asEnvelope = (body: unknown) =>
  typeof body === 'object' && body !== null ? (body as ApiResponse) : undefined

/** The plain client fails with an error that holds the answer, the other with the answer itself. */
type Failure = {message?: string; data?: unknown; response?: {data?: unknown}}

function failureEnvelope(failure: unknown, {onFailure = 'nothing'}: ApiRequest) {
  if (onFailure === 'nothing') return undefined
  const {message, data, response} = failure as Failure
  const serverBody = asEnvelope(response?.data ?? data)
  if (serverBody || onFailure === 'serverBody') return serverBody
  return {status: false, message, data: null}
}
