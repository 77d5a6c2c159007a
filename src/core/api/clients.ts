import {createListeners} from '@/platform/common/listeners'
import {device} from '@/platform/device/device'

import {DeviceInfo} from '../DeviceInfo'
import {CORE_API} from '../environment'
import {exchangeHttp, type HttpFailure, type HttpReply, type HttpRequest} from './http'

const TIMEOUT_MS = 30_000

export const defaultHeaders = {
  'Cache-Control': 'no-cache',
  'Content-Type': 'application/json',
  ...(device.canSetUserAgent && {'User-Agent': `Nuvexa/${DeviceInfo.USER_AGENT}`}),
}

export type ClientRequest = Partial<Pick<HttpRequest, 'method' | 'body' | 'timeoutMs'>> & {
  /** Below the API's address, with its query. */
  path: string
  /** They replace the default ones; null takes one away. */
  headers?: Record<string, string | null>
}

/** What the error hook may put in the place of a failure. */
export type Intercepted = {ok: false; response?: HttpReply}

export type ApiClient = {request: (request: ClientRequest) => Promise<HttpReply | Intercepted>}

const answers = createListeners<void>()

/** Tells of every answer of the API, an HTTP error too: each proves that the network works. */
export const onApiAnswer = answers.add

let currentToken = ''

/**
 * The token of the requests that name none of their own. Only the session sets it: a request that
 * is still going out in the name of a member who has left must not bring that token back.
 */
export function setCurrentToken(token: string) {
  currentToken = token
}

const heldAnswers = new Map<string | undefined, Promise<void>>()

/**
 * The answers to this token's writes wait for the promise. A member whose session was refused may
 * come back, and must then learn that a payment or a post went through, or they would repeat it.
 */
export function holdAnswers(token: string, until: Promise<void>) {
  heldAnswers.set(token, until)
  void until.then(() => heldAnswers.delete(token))
}

function headersOf({headers, body}: ClientRequest) {
  const all = {
    Accept: 'application/json, text/plain, */*',
    ...defaultHeaders,
    Authorization: currentToken,
    ...headers,
    // The HTTP layer names a form's type itself, since it chooses the boundary.
    ...(typeof body !== 'string' && {'Content-Type': null}),
  }
  const given = Object.entries(all).filter(([, value]) => typeof value === 'string')
  return Object.fromEntries(given) as Record<string, string>
}

async function request(asked: ClientRequest) {
  const {path, method = 'GET', body, timeoutMs = TIMEOUT_MS} = asked
  const headers = headersOf(asked)
  try {
    const reply = await exchangeHttp({method, url: CORE_API + path, headers, body, timeoutMs})
    answers.tell()
    return reply
  } catch (failure) {
    if ((failure as HttpFailure).response) answers.tell()
    throw failure
  } finally {
    if (method === 'POST') await heldAnswers.get(headers.Authorization)
  }
}

type ErrorHook = (failure: HttpFailure, endsSession: boolean) => Intercepted | Promise<never>

let errorHook: ErrorHook = failure => Promise.reject(failure)

/** The hook needs the session, which needs the clients: it is handed in at start. */
export function registerErrorHook(hook: ErrorHook) {
  errorHook = hook
}

const createClient = (endsSession: boolean): ApiClient => ({
  request: asked => request(asked).catch(failure => errorHook(failure, endsSession)),
})

/** The client of nearly every call. */
export const apiClient = createClient(false)

/** The client of the few calls whose refusal ends the session (see `errorInterceptor`). */
export const apiClientIntercepted = createClient(true)
