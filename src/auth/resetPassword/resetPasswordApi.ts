/*
 * Asks the server, without a token, to reset the password for an e-mail address.
 */
import {apiClient} from '@/core/api/clients'
import {RESET_PASSWORD} from '@/core/api/endpoints'
import type {ApiResponse} from '@/core/api/envelope'
import {send} from '@/core/api/send'

export const postResetPassword = (email: string) =>
  send(apiClient, {path: RESET_PASSWORD, urlEncoded: {email}, token: null, onFailure: 'serverBody'})

/**
 * Turns a missing answer into a refusal, so callers have a single kind of failure to handle.
 */
export const fetchResetPassword = async ({email}: {email: string}): Promise<ApiResponse> =>
  (await postResetPassword(email)) ?? {status: false}
