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
  /** Relative to `CORE_API`, with the query. */
  path: string
  /** A header that is named here replaces the default one, and null removes it. */
  headers?: Record<string, string | null>
}

/**
 * `apiClientIntercepted` returns this after most failed requests. After a 400 or 404, it rejects.
 */
export type Intercepted = {ok: false; response?: HttpReply}

export type ApiClient = {request: (request: ClientRequest) => Promise<HttpReply | Intercepted>}

const answers = createListeners<void>()

/**
 * Calls the listener at every answer of the API, HTTP errors included: each proves that the network
 * works.
 */
export const onApiAnswer = answers.add

let currentToken = ''

/**
 * Only `session.ts` may call this: other callers could set the token of a member who has signed
 * out.
 */
export function setCurrentToken(token: string) {
  currentToken = token
}

const heldAnswers = new Map<string | undefined, Promise<void>>()

/** Keeps the answers to an ended session's POST requests for the member's return. */
export function holdAnswers(token: string, until: Promise<void>) {
  heldAnswers.set(token, until)
  void until.then(() => heldAnswers.delete(token))
}

const runningWrites = new Set<Promise<unknown>>()

/** Resolves when the POST requests that are running now have ended. */
export const runningWritesHaveEnded = () => Promise.allSettled(runningWrites)

function headersOf({headers, body}: ClientRequest) {
  const all = {
    Accept: 'application/json, text/plain, */*',
    ...defaultHeaders,
    Authorization: currentToken,
    ...headers,
    // The HTTP layer writes the `Content-Type` of a form itself, since it chooses the boundary that
    // the header contains.
    ...(typeof body !== 'string' && {'Content-Type': null}),
  }
  const given = Object.entries(all).filter(([, value]) => typeof value === 'string')
  return Object.fromEntries(given) as Record<string, string>
}

async function request(asked: ClientRequest) {
  const {path, method = 'GET', body, timeoutMs = TIMEOUT_MS} = asked
  const headers = headersOf(asked)
  const exchange = exchangeHttp({method, url: CORE_API + path, headers, body, timeoutMs})
  if (method === 'POST') runningWrites.add(exchange)
  try {
    const reply = await exchange
    answers.tell()
    return reply
  } catch (failure) {
    if ((failure as HttpFailure).response) answers.tell()
    throw failure
  } finally {
    runningWrites.delete(exchange)
    // If the session has ended, the answer waits for the next sign-in, so that the member sees
    // whether a payment has worked.
    if (method === 'POST') await heldAnswers.get(headers.Authorization)
  }
}

type ErrorHook = (failure: HttpFailure, endsSession: boolean) => Intercepted | Promise<never>

let errorHook: ErrorHook = failure => Promise.reject(failure)

/**
 * Sets the hook that runs after each failed request. It can't be imported here: it uses the session
 * code, which imports this file.
 */
export function registerErrorHook(hook: ErrorHook) {
  errorHook = hook
}

const createClient = (endsSession: boolean): ApiClient => ({
  request: asked => request(asked).catch(failure => errorHook(failure, endsSession)),
})

/** The client of nearly every call. A refused call doesn't end the session by itself. */
export const apiClient = createClient(false)

/** The client of the few calls whose refusal ends the session (see `errorInterceptor`). */
export const apiClientIntercepted = createClient(true)
