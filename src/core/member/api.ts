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
import type {UploadFile} from '../api/envelope'
import {send} from '../api/send'
import {DeviceInfo} from '../DeviceInfo'
import type {
  DashboardData,
  HubMemberProfile,
  OwnStoreProfile,
  Profile,
  UnreviewedTransaction,
} from './types'

export const getProfile = (token: string) =>
  send<Profile>(apiClientIntercepted, {path: PROFILE, token})

export const getStoreProfileSettings = (token: string) =>
  send<OwnStoreProfile>(apiClient, {path: STORE_PROFILE, token, onFailure: 'serverBodyOrFailure'})

export const getMemberProfileByToken = ({token}: {token: string}) =>
  send<HubMemberProfile>(apiClientIntercepted, {
    path: TIMELINE_PROFILE_BY_TOKEN,
    token,
    onFailure: 'serverBodyOrFailure',
  })

export const getDashboard = (token: string) => send<DashboardData>(apiClient, {path: MEMBER, token})

export const getListReview = ({token}: {token: string}) =>
  send<UnreviewedTransaction[]>(apiClient, {
    path: MEMBER_UNREVIEW_TRANSACTION,
    token,
    onFailure: 'serverBody',
  })

export const changeAvatar = ({token, photo}: {token: string; photo: UploadFile}) =>
  send<Profile>(apiClient, {path: PROFILE_UPDATE_AVATAR, form: {photo}, token})

type PushRegistration = {token: string; fcmToken: string}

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
