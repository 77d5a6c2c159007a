/*
 * The requests that give a member a PIN, both sent as a form with the member's token.
 */
import {apiClient} from '@/core/api/clients'
import {MP_PIN_EDIT, MP_PIN_UPDATE} from '@/core/api/endpoints'
import {send} from '@/core/api/send'

/** Sets the member's first PIN. */
export const updatePinCoin = (token: string, pin: string, repin: string) =>
  send(apiClient, {path: MP_PIN_UPDATE, form: {pin, repin}, token, onFailure: 'outcome'})

/**
 * Replaces an existing PIN, so the old one goes along.
 */
export const editPin = (token: string, oldpin: string, pin: string, repin: string) =>
  send(apiClient, {path: MP_PIN_EDIT, form: {oldpin, pin, repin}, token, onFailure: 'outcome'})
