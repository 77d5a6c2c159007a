import {each, optionalText, record, sometimes} from '@/core/api/shape'
import {apiClient} from '@/core/api/clients'
import {SIGNIN, SIGNIN_GOOGLE} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {customerShape} from '@/core/member/types'

export type SignInField = {email: string; password: string}

/**
 * `action` is "login" or "register". With "login", the other fields are the member's. "register"
 * means that the server doesn't know the Google account.
 */
const verdictShape = record({
  ...each(sometimes(optionalText), 'member_code', 'name', 'id', 'token'),
  action: optionalText,
})

/**
 * Keeps the server's reason for a refusal. `googleSignInTask` shows that reason only if the answer
 * has `data`, so any `data` becomes an object here, even an empty list.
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
