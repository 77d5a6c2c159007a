import type {HttpFailure} from '../api/http'
import {readCell} from '../state/cells'
import {getProfile} from './api'
import {aCustomer, sIsSignedIn, sToken} from './cells'
import {refuseSession} from './session'

/**
 * The app's one automatic sign-out, run for every failed request. A refusal of `apiClientIntercepted`
 * ends the session. Any other call may be refused for a reason of its own, so the profile is asked.
 *
 * With that client, a 400 or 404 fails with the answer itself; every other failure ends in a record
 * without a status, whose `response` lets `send` tell a refusal from a lost reply.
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

/** Its own refusal ends the session. A page has many calls that can lead here: one question will do. */
async function askProfile(token: string) {
  if (isAskingProfile) return
  isAskingProfile = true
  await getProfile(token)
  isAskingProfile = false
}

/** A late refusal of a guest's or an earlier member's request says nothing about this session. */
function isCurrentSession(refusedToken: string | undefined) {
  if (!readCell(sIsSignedIn)) return false
  // During sign-in only the record has the token; with an unreadable record, only the session.
  return (
    refusedToken !== '' && [readCell(aCustomer)?.token, readCell(sToken)].includes(refusedToken)
  )
}
