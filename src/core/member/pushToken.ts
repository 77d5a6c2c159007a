import {push} from '@/platform/push/push'

import {asyncStorage} from '../storage/asyncStorage'
import type {TaskStore} from '../tasks/runTask'
import {aUserFcmToken} from './cells'

export const requestFcmPermission = () => push.requestPermission()
export const getFCMToken = () => push.getToken()

/** This phone's push token. The permission is asked for only when no token is known yet. */
export async function retrieveFcmToken({set, snapshot}: Pick<TaskStore, 'set' | 'snapshot'>) {
  const token =
    snapshot(aUserFcmToken) || (await asyncStorage.get('FCM_TOKEN')) || (await requestNewToken())
  if (token) set(aUserFcmToken, token)
  return token
}

async function requestNewToken() {
  if (!(await requestFcmPermission())) return undefined
  const token = await getFCMToken()
  asyncStorage.set('FCM_TOKEN', token)
  return token
}
