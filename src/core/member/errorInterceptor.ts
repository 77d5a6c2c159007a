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
    // With `apiClient`, a 401 or 403 may concern only this request. Asking for the profile shows
    // whether the session has ended.
    if (wasRefused && token) void askProfile(token)
    return Promise.reject(failure)
  }

  if (status === 400 || status === 404) return Promise.reject(response)
  if (wasRefused) refuseSession()
  return {ok: false, response} as const
}

let isAskingProfile = false

/**
 * Tests the session by requesting the profile. If the server refuses, `errorInterceptor` above ends
 * the session.
 */
async function askProfile(token: string) {
  // Asking for the profile once is enough, even if several requests were refused at the same time.
  if (isAskingProfile) return
  isAskingProfile = true
  await getProfile(token)
  isAskingProfile = false
}

/**
 * Whether the refused request was sent in the present session. A late 401 must not end the session
 * of the next member.
 */
function isCurrentSession(refusedToken: string | undefined) {
  if (!readCell(sIsSignedIn)) return false
  // Either cell can lack the token: `sToken` during a sign-in, `aCustomer` after a failed read of
  // the storage.
  return (
    refusedToken !== '' && [readCell(aCustomer)?.token, readCell(sToken)].includes(refusedToken)
  )
}
