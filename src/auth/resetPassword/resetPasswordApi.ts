import {apiClient} from '@/core/api/clients'
import {RESET_PASSWORD} from '@/core/api/endpoints'
import {send} from '@/core/api/send'

export const postResetPassword = (email: string) =>
  send(apiClient, {path: RESET_PASSWORD, urlEncoded: {email}, token: null, onFailure: 'serverBody'})
