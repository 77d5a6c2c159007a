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
 * Turns `data` that is no record, such as an empty list, into an empty record. Without any `data`,
 * `googleSignInTask` would not show the server's reason for a refusal.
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
