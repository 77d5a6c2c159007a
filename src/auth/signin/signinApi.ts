import {each, optionalText, record, sometimes} from '@/core/api/shape'
import {apiClient} from '@/core/api/clients'
import {SIGNIN, SIGNIN_GOOGLE} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {customerShape} from '@/core/member/types'

export type SignInField = {email: string; password: string}

const verdictShape = record({
  ...each(sometimes(optionalText), 'member_code', 'name', 'id', 'token'),
  /** "login", or "register" for a Google account that the server doesn't know. */
  action: optionalText,
})

/**
 * Reads `data` of a wrong shape as `{}`. Without `data`, the sign-in would show a general error,
 * not the server's message.
 */
const googleVerdictShape: typeof verdictShape = {
  read: (sent, misfits) => (sent ? (verdictShape.read(sent, misfits) ?? {}) : undefined),
}

export const defaultSiginFieldValue: SignInField = {email: '', password: ''}

export const postSignin = ({email, password}: SignInField) =>
  send(apiClient, {
    path: SIGNIN,
    urlEncoded: {email, password},
    token: null,
    onFailure: 'serverBodyOrFailure',
    expects: customerShape,
  })

export const postSigninGoogle = (code: string) =>
  send(apiClient, {
    path: SIGNIN_GOOGLE,
    urlEncoded: {code},
    token: null,
    expects: googleVerdictShape,
  })
