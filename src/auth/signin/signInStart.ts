import {GENERAL_FAILURE} from '@/core/api/envelope'
import {postLogData} from '@/core/member/api'
import {isAway} from '@/core/member/absence'
import {aCustomer} from '@/core/member/cells'
import {registerPushToken, retrieveFcmToken} from '@/core/member/pushToken'
import {activateSession, beginSession} from '@/core/member/session'
import {getProfileTask} from '@/core/member/tasks'
import type {Customer} from '@/core/member/types'
import {closeMembersStack, resetRoot, returnToScreens} from '@/core/navigation/openRoute'
import type {SigninParams} from '@/core/navigation/routes'
import {queryClient} from '@/core/query/queryClient'
import {showSnackbar} from '@/core/snackbar'
import {readCell, writeCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {runTask, type Task} from '@/core/tasks/runTask'
import {getMemberProfileByTokenTask} from '@/shared/hub/ownProfile'
import {fetchCounter} from '@/shared/notifications/counters'
import {aSearchHistory} from '@/shared/search/searchCells'
import {GetSellerProfileTokenTask} from '@/shared/store/ownStore'

import {serverLogoutHasEnded} from '../logout/logout'

/** Gets this phone's push token and sends it to the server, if the member permits notifications. */
export const getFCMToken: Task<[token: string], unknown> = () => async token => {
  const fcmToken = await retrieveFcmToken()
  // At a log-out, the server forgets the member's push token.
  await serverLogoutHasEnded()
  // A member who was signed out in the meantime must get no messages on this phone.
  const isSignedOut = () => readCell(aCustomer)?.token !== token
  if (!fcmToken || isSignedOut()) return undefined
  const answer = await registerPushToken({token, fcmToken})
  if (!isSignedOut()) await postLogData({token, fcmToken})
  return answer?.data
}

/** The sign-in doesn't wait for these. If one fails, the member's screens work without it. */
const SIDE_LOADS: Task<[token: string], unknown>[] = [
  getFCMToken,
  fetchCounter,
  getMemberProfileByTokenTask,
  GetSellerProfileTokenTask,
]

/** Begins the session of a member whom the server has accepted, and opens their screens. */
export async function startSignIn(
  customer: Customer,
  destination: SigninParams | undefined,
  socialLogin?: 'google',
) {
  const {token} = customer
  const searchedAsGuest = readCell(aSearchHistory)
  const isBack = isAway(customer)
  // A stranger must not see the earlier member's screens.
  const isStranger = !isBack && closeMembersStack()
  if (isStranger) queryClient.clear()
  beginSession(customer)
  if (searchedAsGuest.length > 0) {
    writeCell(aSearchHistory, searchedAsGuest)
    asyncStorage.setObject('SEARCH_HISTORY', searchedAsGuest)
  }

  void Promise.allSettled(SIDE_LOADS.map(load => runTask(load, token)))
  await runTask(getProfileTask, token, true, socialLogin)

  const wasRefused = readCell(aCustomer) !== customer
  if (wasRefused) return showSnackbar(GENERAL_FAILURE)

  // First the session, then the members' stack, so that its screens are never drawn for a guest.
  activateSession(token)
  if (isBack) returnToScreens(destination)
  // `destination` may be a screen of the earlier member, so it doesn't open for somebody else.
  else resetRoot('AfterAuthStack', isStranger ? undefined : destination)
}
