import type {HttpFailure} from '../api/http'
import {readCell} from '../state/cells'
import {getProfile} from './api'
import {aCustomer, sIsSignedIn, sToken} from './cells'
import {refuseSession} from './session'

/**
 * Runs after every failed request. This is the only place where the app ends a session by itself:
 * when `apiClientIntercepted` is answered 401 or 403. Other requests may be refused for reasons of
 * their own, so the app then asks for the profile, and ends the session if that is refused too.
 *
 * For `apiClientIntercepted`, a 400 or 404 rejects with the reply itself. Any other failure
 * resolves to `{ok: false, response}`, from which `send` tells a refusal from a lost reply.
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
 * If the profile is refused too, that ends the session. A page may have several requests refused at
 * once, for which one check is enough.
 */
async function askProfile(token: string) {
  if (isAskingProfile) return
  isAskingProfile = true
  await getProfile(token)
  isAskingProfile = false
}

/** A late refusal of a guest's or an earlier member's request says nothing about this session. */
function isCurrentSession(refusedToken: string | undefined) {
  if (!readCell(sIsSignedIn)) return false
  // During a sign-in, only `aCustomer` has the token. If the last run's `CUSTOMER` record could not
  // be read from storage, only `sToken` has it.
  return (
    refusedToken !== '' && [readCell(aCustomer)?.token, readCell(sToken)].includes(refusedToken)
  )
}
