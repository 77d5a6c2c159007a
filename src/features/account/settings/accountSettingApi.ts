/*
 * Builds the requests for changing the password and updating the profile, and sends both with the
 * member's token. Only the update names an expected shape, because its answer is stored as the
 * profile.
 */
import {apiClient} from '@/core/api/clients'
import {PROFILE_UPDATE, PROFILE_UPDATE_PASSWORD} from '@/core/api/endpoints'
import type {UploadFile} from '@/core/api/envelope'
import {send} from '@/core/api/send'
import {profileShape} from '@/core/member/types'

type PasswordChange = {
  token: string
  oldPassword: string
  newPassword: string
  newRePassword: string
}

export const changePassword = ({token, oldPassword, newPassword, newRePassword}: PasswordChange) =>
  send(apiClient, {
    path: PROFILE_UPDATE_PASSWORD,
    form: {oldpass: oldPassword, newpass: newPassword, renewpass: newRePassword},
    token,
    onFailure: 'outcome',
  })

type ProfileUpdate = {
  token: string
  gender: string
  address: string
  /**
   * An absent picture is left out of the form altogether, so an update without new pictures
   * carries just gender and address.
   */
  photo?: UploadFile
  cover?: UploadFile
}

export const updateProfile = ({token, gender, address, photo, cover}: ProfileUpdate) =>
  send(apiClient, {
    path: PROFILE_UPDATE,
    form: {gender, address, ...(photo && {photo}), ...(cover && {cover})},
    token,
    expects: profileShape,
  })
