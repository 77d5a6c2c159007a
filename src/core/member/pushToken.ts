import {push} from '@/platform/push/push'

import {onApiAnswer} from '../api/clients'
import {readCell, resetCell} from '../state/cells'
import {asyncStorage} from '../storage/asyncStorage'
import type {TaskStore} from '../tasks/runTask'
import {aUserFcmToken, sIsSignedIn} from './cells'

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
  await deletion
  const token = await getFCMToken()
  asyncStorage.set('FCM_TOKEN', token)
  return token
}

/** Stored while the token of a member who has left still lives, since there was no connection. */
const DELETION_IS_OWED = '@PUSH_TOKEN_DELETION'

let deletion = Promise.resolve()

/** Nobody is signed in any more: what is sent to the member must no longer reach this phone. */
export function givePushTokenUp() {
  resetCell(aUserFcmToken)
  asyncStorage.sets([[DELETION_IS_OWED, 'true']])
  deletion = deleteToken()
}

/** For the start, as the last run may have ended without a connection. */
export async function finishGivingUp() {
  if (await asyncStorage.get(DELETION_IS_OWED)) deletion = deleteToken()
}

async function deleteToken() {
  try {
    await push.deleteToken()
    asyncStorage.remove(DELETION_IS_OWED)
  } catch {
    const stopListening = onApiAnswer(() => {
      stopListening()
      // By then it may be the next member's.
      if (!readCell(sIsSignedIn)) deletion = deleteToken()
    })
  }
}
