/*
 * Holds the values of the sign-in form and the two tasks that sign a member in, by e-mail or by
 * Google. Both tasks ask the server first and hand a customer with a token to `startSignIn`, which
 * opens the session. The form reaches them through `DoSignIn` and `DoSignInGoogle`, whose
 * `execute` takes the destination.
 */
import {agreed, failureMessage, GENERAL_FAILURE} from '@/core/api/envelope'
import type {Customer} from '@/core/member/types'
import {openRoute} from '@/core/navigation/openRoute'
import type {SigninParams} from '@/core/navigation/routes'
import {showSnackbar} from '@/core/snackbar'
import {derived, memberCell} from '@/core/state/cells'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'
import {googleSignIn} from '@/platform/googleSignIn/googleSignIn'

import {isLongEnough} from '../rules'
import {defaultSiginFieldValue, postSignin, postSigninGoogle} from './signinApi'
import {getFCMToken, startSignIn} from './signInStart'

const GOOGLE_FAILURE = 'Terjadi kesalahan'

/**
 * The values of every sign-in form. A member cell, so that it is emptied whenever a session begins
 * or ends.
 */
export const aSignInField = memberCell('signInField', defaultSiginFieldValue)

/** True while "Masuk" is disabled. */
export const aBtnSignUpState = derived(get => {
  const {email, password} = get(aSignInField)
  // Only lengths are checked here: an address of 5 characters keeps the button disabled, one of 6
  // doesn't. The server judges the rest.
  return !(email.length > 5 && isLongEnough(password))
})

/**
 * The fields of a Google verdict are optional, so the token decides whether a record counts as a
 * customer. A missing record or an empty token doesn't.
 */
const isCustomer = (record?: Partial<Customer> | null): record is Customer => Boolean(record?.token)

type SignInTask = ExclusiveTask<[destination?: SigninParams]>

export const signInTask: SignInTask =
  ({snapshot}) =>
  async destination => {
    const answer = await postSignin(snapshot(aSignInField))
    // An agreed answer without a customer also ends in the snackbar, with the server's message if
    // it sent one.
    if (agreed(answer) && isCustomer(answer.data)) await startSignIn(answer.data, destination)
    else showSnackbar(answer?.message || GENERAL_FAILURE)
  }

/**
 * A missing answer becomes a failed one without data, so the task below can read its fields
 * without a null check.
 */
export const fetchSigninGoogle = async ({code}: {code: string}) =>
  (await postSigninGoogle(code)) ?? {status: false, data: null}

export const googleSignInTask: SignInTask = () => async destination => {
  const google = await googleSignIn.signIn()
  if (google.outcome !== 'signedIn') return

  const {serverAuthCode, name, email} = google.account
  const answer = await fetchSigninGoogle({code: serverAuthCode})
  // This comes before the check of `status` because an answer without data gets the general text,
  // while a refusal that has data, even `{}`, can show the server's message.
  if (!answer.data) return showSnackbar(GOOGLE_FAILURE)
  if (!answer.status) return showSnackbar(failureMessage(answer, GOOGLE_FAILURE))

  const action = answer.data.action?.toLowerCase()
  // An account that the server doesn't know takes its name and address along to the registration.
  // The next line then ends the task, as it does for a missing or unknown action.
  if (action === 'register') openRoute('Register', {name, email, isGoogle: true})
  if (action !== 'login') return
  if (isCustomer(answer.data)) await startSignIn(answer.data, destination, 'google')
  else showSnackbar(GOOGLE_FAILURE)
}

export const DoSignIn = () => useExclusiveTask('signIn', signInTask)
export const DoSignInGoogle = () => useExclusiveTask('signInGoogle', googleSignInTask)

/** @offered Unused for now: the sign-in runs the task without this hook. */
export const DoGetFCMToken = () => useTask(getFCMToken, {secret: true})
