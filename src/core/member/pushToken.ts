import {push} from '@/platform/push/push'

import {onApiAnswer} from '../api/clients'
import {agreed} from '../api/envelope'
import {readCell, watchMember} from '../state/cells'
import {asyncStorage} from '../storage/asyncStorage'
import {updateFCMToken, type PushRegistration} from './api'
import {sIsSignedIn, sToken} from './cells'

export const requestFcmPermission = () => push.requestPermission()
export const getFCMToken = () => push.getToken()

/** This phone's push token, for a new session. Asks the member to allow notifications. */
export async function retrieveFcmToken() {
  if (!(await requestFcmPermission())) return undefined
  await deletion
  // The push service fails without a connection, and on phones that lack it.
  return getFCMToken().catch(() => undefined)
}

/** Sends the push token to the server, and stores it once the server has accepted it. */
export async function registerPushToken(registration: PushRegistration) {
  const hasMemberLeft = watchMember()
  const answer = await updateFCMToken(registration)
  if (agreed(answer) && !hasMemberLeft()) asyncStorage.set('FCM_TOKEN', registration.fcmToken)
  return answer
}

/**
 * Call it when the app starts with a member: the server may not have got the push token at the
 * sign-in, or the push service may have replaced it since.
 */
export async function registerMissingToken() {
  const hasMemberLeft = watchMember()
  const token = readCell(sToken)
  if (!(await push.isPermitted())) return

  const accepted = await asyncStorage.get('FCM_TOKEN')
  const fcmToken = await getFCMToken().catch(() => undefined)
  if (!fcmToken || fcmToken === accepted || hasMemberLeft()) return
  await registerPushToken({token, fcmToken})
}

/**
 * Stored from the sign-out until the push service has deleted the member's token, which needs a
 * connection.
 */
const DELETION_IS_OWED = '@PUSH_TOKEN_DELETION'

let deletion = Promise.resolve()

/** Call it when a session ends, so that messages to the member no longer reach this phone. */
export function deletePushToken() {
  asyncStorage.sets([[DELETION_IS_OWED, 'true']])
  deletion = deleteToken()
}

/** Call it when the app starts: deletes a push token that could not be deleted at the sign-out. */
export async function retryTokenDeletion() {
  if (await asyncStorage.get(DELETION_IS_OWED)) deletion = deleteToken()
}

async function deleteToken() {
  try {
    await push.deleteToken()
    asyncStorage.remove(DELETION_IS_OWED)
  } catch {
    const stopListening = onApiAnswer(() => {
      stopListening()
      // If somebody has signed in meanwhile, the push token is theirs and must stay.
      if (!readCell(sIsSignedIn)) deletion = deleteToken()
    })
  }
}
