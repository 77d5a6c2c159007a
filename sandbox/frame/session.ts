import type {Member} from '../account/member.ts'
import type {Call} from './area.ts'
import {refuse} from './envelope.ts'

export const SESSION_ENDED = 'Sesi kamu telah berakhir. Silakan masuk kembali.'

export const tokenOf = (c: Call) => c.req.header('authorization') ?? ''

/**
 * For requests that guests may send too. Undefined without a token; the token of an ended session
 * is refused.
 */
export function memberOrGuest(c: Call): Member | undefined {
  const token = tokenOf(c)
  if (token === '') return undefined
  return c.var.state.account.sessions.get(token) ?? refuse(SESSION_ENDED, 401)
}

/**
 * The member whose token the request carries. Without a valid token, the request is refused with
 * status 401.
 */
export const requireMember = (c: Call): Member => memberOrGuest(c) ?? refuse(SESSION_ENDED, 401)
