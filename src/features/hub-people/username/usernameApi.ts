/*
 * Sends a username to the server for validation. `useUsernameCheck` turns the result into
 * accepted, refused or failed.
 */
import {apiClient} from '@/core/api/clients'
import {PROFILE_FEED_USERNAME_VALIDATION} from '@/core/api/endpoints'
import {send} from '@/core/api/send'

export const postUsernameValidation = ({username}: {username: string}) =>
  send(apiClient, {
    path: PROFILE_FEED_USERNAME_VALIDATION,
    form: {username},
    onFailure: 'outcome',
  })
