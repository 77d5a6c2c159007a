/*
 * Sends the sign-up form without a token, as a guest has no session yet.
 */
import {apiClient} from '@/core/api/clients'
import {SIGNUP} from '@/core/api/endpoints'
import {send} from '@/core/api/send'

export type SignUp = {
  name: string
  email: string
  /** With the country code "62". */
  phone: string
  password: string
  repassword: string
  sso_method?: 'google' | ''
}

/**
 * `provider` is added for a Google sign-up only: an empty or absent `sso_method` spreads into no
 * property.
 */
export const postSignup = ({name, email, phone, password, repassword, sso_method}: SignUp) =>
  send(apiClient, {
    path: SIGNUP,
    form: {name, email, phone, password, repassword, ...(sso_method && {provider: sso_method})},
    token: null,
  })
