import {list} from '../api/shape'
import {apiClient, apiClientIntercepted} from '../api/clients'
import {
  HISTORY,
  MEMBER,
  MEMBER_UNREVIEW_TRANSACTION,
  MEMBER_UPDATE_FCMTOKEN,
  PROFILE,
  PROFILE_UPDATE_AVATAR,
  STORE_PROFILE,
  TIMELINE_PROFILE_BY_TOKEN,
} from '../api/endpoints'
import {asList, type UploadFile} from '../api/envelope'
import {send} from '../api/send'
import {DeviceInfo} from '../DeviceInfo'
import {
  dashboardShape,
  ownHubProfileShape,
  ownStoreShape,
  profileShape,
  unreviewedShape,
} from './types'

export const getProfile = (token: string) =>
  send(apiClientIntercepted, {path: PROFILE, token, expects: profileShape})

export const getStoreProfileSettings = (token: string) =>
  send(apiClient, {
    path: STORE_PROFILE,
    token,
    onFailure: 'serverBodyOrFailure',
    expects: ownStoreShape,
  })

export const getMemberProfileByToken = ({token}: {token: string}) =>
  send(apiClientIntercepted, {
    path: TIMELINE_PROFILE_BY_TOKEN,
    token,
    onFailure: 'serverBodyOrFailure',
    expects: ownHubProfileShape,
  })

export const getDashboard = (token: string) =>
  send(apiClient, {path: MEMBER, token, expects: dashboardShape})

export const getListReview = async ({token}: {token: string}) =>
  asList(
    await send(apiClient, {
      path: MEMBER_UNREVIEW_TRANSACTION,
      token,
      onFailure: 'serverBody',
      expects: list(unreviewedShape),
    }),
  )

export const changeAvatar = ({token, photo}: {token: string; photo: UploadFile}) =>
  send(apiClient, {path: PROFILE_UPDATE_AVATAR, form: {photo}, token, expects: profileShape})

export type PushRegistration = {token: string; fcmToken: string}

export const updateFCMToken = ({token, fcmToken}: PushRegistration) =>
  send(apiClient, {path: MEMBER_UPDATE_FCMTOKEN, form: {token: fcmToken}, token})

export const postLogData = ({token, fcmToken}: PushRegistration) =>
  send(apiClient, {
    path: HISTORY,
    form: {
      fcm_token: fcmToken,
      device: DeviceInfo.DEVICE_ID,
      manufacturer: DeviceInfo.DEVICE_MANUFACTURER,
      brand: DeviceInfo.DEVICE_BRAND,
      model: DeviceInfo.DEVICE_MODEL,
      platform: DeviceInfo.DEVICE_OS,
      version: DeviceInfo.DEVICE_OS_VERSION,
      apps_version: DeviceInfo.APP_VERSION,
    },
    token,
    acceptsAnySuccess: true,
  })
