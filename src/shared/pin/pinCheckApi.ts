import {apiClient} from '@/core/api/clients'
import {MP_PIN, MP_PIN_RESET} from '@/core/api/endpoints'
import {send} from '@/core/api/send'

export const checkPinCoin = (token: string, pin: string) =>
  send(apiClient, {path: MP_PIN, form: {pin}, token, onFailure: 'serverBody'})

/** Requests the e-mail with which the member gets a new PIN. */
export const forgotPIN = (token: string) => send(apiClient, {path: MP_PIN_RESET, token})
