import {HttpFailure} from '../api/http'
import {readCell} from '../state/cells'
import {waitAtMost} from '../timing'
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
  const wasRefused = status === 401 || status === 403
  if (!endsSession) {
    return wasRefused && token ? doubtSession(failure, token) : Promise.reject(failure)
  }

  if (status === 400 || status === 404) return Promise.reject(response)
  if (wasRefused && isCurrentSession(token)) refuseSession()
  return {ok: false, response} as const
}

const PROFILE_LIMIT_MS = 5000

/** A page has many calls that can lead to this question. One at a time will do. */
let asking: Promise<void> | undefined

/**
 * The profile's own refusal ends the session. A write waits for it: if the session has ended, the write is
 * answered when the member is back, like all that was on its way. Words such as "sign in again" would be
 * wrong by then.
 */
async function doubtSession(failure: HttpFailure, token: string): Promise<never> {
  const {message, request, response} = failure
  if (isCurrentSession(token)) {
    asking ??= getProfile(token).then(() => void (asking = undefined))
    if (request.method === 'POST') await waitAtMost(PROFILE_LIMIT_MS, asking)
  }
  if (!response || isCurrentSession(token)) throw failure
  throw new HttpFailure(message, request, {...response, data: {status: false}})
}

/** A late refusal of a guest's or an earlier member's request says nothing about this session. */
function isCurrentSession(refusedToken: string | undefined) {
  if (!readCell(sIsSignedIn)) return false
  if (refusedToken === undefined) return true
  // During sign-in only the record has the token; with an unreadable record, only the session.
  return (
    refusedToken !== '' && [readCell(aCustomer)?.token, readCell(sToken)].includes(refusedToken)
  )
}
