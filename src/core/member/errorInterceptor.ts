import type {HttpFailure} from '../api/http'
import {readCell} from '../state/cells'
import {getProfile} from './api'
import {aCustomer, sIsSignedIn, sToken} from './cells'
import {refuseSession} from './session'

/**
 * Runs after every failed request, and signs the member out if the server no longer accepts the
 * session. A 401 or 403 to `apiClientIntercepted` is proof enough. With `apiClient`, the request
 * itself may be the reason, so the app loads the profile to find out.
 *
 * For `apiClientIntercepted`, a 400 or 404 rejects with the server's response. Any other failure
 * resolves to `{ok: false, response}`.
 */
export function errorInterceptor(failure: HttpFailure, endsSession: boolean) {
  const {response, request} = failure
  const status = response?.status
  const token = request.headers.Authorization
  const wasRefused = (status === 401 || status === 403) && isCurrentSession(token)
  if (!endsSession) {
    if (wasRefused && token) void askProfile(token)
    return Promise.reject(failure)
  }

  if (status === 400 || status === 404) return Promise.reject(response)
  if (wasRefused) refuseSession()
  return {ok: false, response} as const
}

let isAskingProfile = false

/**
 * Loads the profile after a refused request. If the server refuses that too, the session ends. One
 * check is enough for all requests that were refused at once.
 */
async function askProfile(token: string) {
  if (isAskingProfile) return
  isAskingProfile = true
  await getProfile(token)
  isAskingProfile = false
}

/** A refusal may arrive late, after somebody else has signed in. It must not end their session. */
function isCurrentSession(refusedToken: string | undefined) {
  if (!readCell(sIsSignedIn)) return false
  // During a sign-in, only `aCustomer` has the token. If `CUSTOMER` could not be read from storage
  // when the app started, only `sToken` has it.
  return (
    refusedToken !== '' && [readCell(aCustomer)?.token, readCell(sToken)].includes(refusedToken)
  )
}
