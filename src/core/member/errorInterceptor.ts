import type {HttpFailure} from '../api/http'
import {readCell} from '../state/cells'
import {getProfile} from './api'
import {aCustomer, sIsSignedIn, sToken} from './cells'
import {refuseSession} from './session'

/** Runs after every failed request, and ends the session if the server no longer accepts it. */
export function errorInterceptor(failure: HttpFailure, endsSession: boolean) {
  const {response, request} = failure
  const status = response?.status
  const token = request.headers.Authorization
  const wasRefused = (status === 401 || status === 403) && isCurrentSession(token)
  if (!endsSession) {
    // With `apiClient`, a 401 or 403 may concern only this one request.
    if (wasRefused && token) void askProfile(token)
    return Promise.reject(failure)
  }

  if (status === 400 || status === 404) return Promise.reject(response)
  // This request came from `apiClientIntercepted`. For the few calls that use it, a 401 or 403
  // always means that the session has ended.
  if (wasRefused) refuseSession()
  return {ok: false, response} as const
}

let isAskingProfile = false

/**
 * Call it after a refused request. If the server refuses to send the profile too, the session has
 * ended.
 */
async function askProfile(token: string) {
  // Asking for the profile once is enough, even if several requests were refused at the same time.
  if (isAskingProfile) return
  isAskingProfile = true
  await getProfile(token)
  isAskingProfile = false
}

/** A refusal may arrive late, after somebody else has signed in. It must not end their session. */
function isCurrentSession(refusedToken: string | undefined) {
  if (!readCell(sIsSignedIn)) return false
  // Either cell can lack the token: `sToken` during a sign-in, `aCustomer` after a failed read of
  // the storage.
  return (
    refusedToken !== '' && [readCell(aCustomer)?.token, readCell(sToken)].includes(refusedToken)
  )
}
