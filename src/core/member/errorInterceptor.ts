import type {HttpFailure} from '../api/http'
import {readCell} from '../state/cells'
import {getProfile} from './api'
import {aCustomer, sIsSignedIn, sToken} from './cells'
import {refuseSession} from './session'

/**
 * The app's one automatic sign-out, run for every failed request of `apiClientIntercepted`.
 * A 400 or 404 fails with the answer itself; every other failure ends in a record without a status,
 * whose `response` lets `send` tell a refusal from a lost reply.
 */
export function errorInterceptor({response, request}: HttpFailure) {
  const status = response?.status
  if (status === 400 || status === 404) return Promise.reject(response)

  if (isRefusal(status) && isCurrentSession(request.headers.Authorization)) refuseSession()
  return {ok: false, response} as const
}

let isAskingProfile = false

/**
 * Any other call may be refused for a reason of its own, and the profile's refusal tells whether the
 * session has ended. A page has many such calls, so one question at a time will do.
 */
export async function doubtSession({response, request}: HttpFailure) {
  const token = request.headers.Authorization
  if (isAskingProfile || !token || !isRefusal(response?.status) || !isCurrentSession(token)) return
  isAskingProfile = true
  await getProfile(token)
  isAskingProfile = false
}

const isRefusal = (status?: number) => status === 401 || status === 403

/** A late refusal of a guest's or an earlier member's request says nothing about this session. */
function isCurrentSession(refusedToken: string | undefined) {
  if (!readCell(sIsSignedIn)) return false
  if (refusedToken === undefined) return true
  // During sign-in only the record has the token; with an unreadable record, only the session.
  return (
    refusedToken !== '' && [readCell(aCustomer)?.token, readCell(sToken)].includes(refusedToken)
  )
}
