import {create, type AxiosError, type AxiosInstance} from 'axios'

import {createListeners} from '@/platform/common/listeners'
import {device} from '@/platform/device/device'

import {DeviceInfo} from '../DeviceInfo'
import {CORE_API} from '../environment'

const TIMEOUT_MS = 30_000

export const defaultHeaders = {
  'Cache-Control': 'no-cache',
  'Content-Type': 'application/json',
  ...(device.canSetUserAgent && {'User-Agent': `Nuvexa/${DeviceInfo.USER_AGENT}`}),
}

const answers = createListeners<void>()

/** Tells of every answer of the API, an HTTP error too: each proves that the network works. */
export const onApiAnswer = answers.add

function createClient() {
  const client = create({baseURL: CORE_API, timeout: TIMEOUT_MS, headers: defaultHeaders})
  client.interceptors.response.use(
    response => {
      answers.tell()
      return response
    },
    (failure: AxiosError) => {
      if (failure.response) answers.tell()
      throw failure
    },
  )
  return client
}

export type ApiClient = AxiosInstance

/** The client of nearly every call. */
export const apiClient = createClient()

/** The client of the few calls whose refusal ends the session (see `errorInterceptor`). */
export const apiClientIntercepted = createClient()

type ErrorHook = (failure: AxiosError) => unknown

let errorHook: ErrorHook = failure => Promise.reject(failure)
apiClientIntercepted.interceptors.response.use(null, failure => errorHook(failure))

/** The hook needs the session, which needs the clients: it is handed in at start. */
export function registerErrorHook(hook: ErrorHook) {
  errorHook = hook
}

/**
 * The token of the requests that name none of their own. Only the session sets it: a request that
 * is still going out in the name of a member who has left must not bring that token back.
 */
export function setCurrentToken(token: string | undefined) {
  for (const client of [apiClient, apiClientIntercepted]) {
    client.defaults.headers.common.Authorization = token
  }
}
