import {apiClient} from '@/core/api/clients'
import {SIGNIN, SIGNIN_GOOGLE} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import type {Customer} from '@/core/member/types'

export type SignInField = {email: string; password: string}

/** With "login" it is the member's record too; "register" says that the account is unknown. */
type GoogleVerdict = Partial<Customer> & {action?: string}

export const defaultSiginFieldValue: SignInField = {email: '', password: ''}

export const postSignin = ({email, password}: SignInField) =>
  send<Partial<Customer>>(apiClient, {
    path: SIGNIN,
    urlEncoded: {email, password},
    token: null,
    onFailure: 'serverBodyOrFailure',
  })

export const postSigninGoogle = (code: string) =>
  send<GoogleVerdict>(apiClient, {path: SIGNIN_GOOGLE, urlEncoded: {code}, token: null})
