/*
 * Sends the log-out request with the token that the caller hands over.
 */
import {apiClient} from '@/core/api/clients'
import {PROFILE_LOGOUT} from '@/core/api/endpoints'
import {send} from '@/core/api/send'

export const getLogout = (token: string) => send(apiClient, {path: PROFILE_LOGOUT, token})
