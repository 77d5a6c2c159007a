import {setCurrentToken} from '../api/clients'
import {resetServerCache} from '../query/queryClient'
import {readCell, resetCell, resetMemberCells, writeCell} from '../state/cells'
import {asyncStorage} from '../storage/asyncStorage'
import {
  beginAbsence,
  BELONGING_KEYS,
  endAbsence,
  isAway,
  isOtherSessionStored,
  returnFromAbsence,
} from './absence'
import {aCustomer, aUserType, aWasRefused, sToken} from './cells'
import {deletePushToken} from './pushToken'
import type {Customer} from './types'

function resetMemberData() {
  resetMemberCells()
  resetServerCache()
  endAbsence()
}

/**
 * Call it when the server has accepted a sign-in. The screens still see a guest until
 * `activateSession`.
 */
export function beginSession(customer: Customer) {
  setCurrentToken(customer.token)
  // Another browser tab may have left somebody else's data in the storage.
  asyncStorage.removes([...BELONGING_KEYS, 'FCM_TOKEN'])
  if (isAway(customer)) returnFromAbsence()
  else resetMemberData()

  writeCell(aCustomer, customer)
  asyncStorage.sets([
    ['INTRODUCTION', 'AfterAuthStack'],
    ['CUSTOMER', JSON.stringify(customer)],
    ['TOKEN', customer.token],
  ])
}

/** Signs the member in: from now on, every request carries this token. */
export function activateSession(token: string) {
  setCurrentToken(token)
  resetCell(aWasRefused)
  writeCell(aUserType, {type: 'user', token})
  endAbsence()
}

/** For a member who logs out: deletes what the phone knows of them, in memory and in storage. */
export function endSession() {
  setCurrentToken('')
  resetMemberData()
  forgetStoredSession()
}

/**
 * Call it when the server has ended the session. `beginAbsence` keeps the member's data, in case
 * they sign in again.
 */
export function refuseSession() {
  // During a sign-in, only `aCustomer` has the token.
  const token = readCell(sToken) || (readCell(aCustomer)?.token ?? '')
  beginAbsence(token, readCell(aCustomer)?.member_code)
  setCurrentToken('')
  resetCell(aUserType)
  resetCell(aCustomer)
  writeCell(aWasRefused, true)
  if (!isOtherSessionStored(token)) forgetStoredSession()
}

function forgetStoredSession() {
  deletePushToken()
  asyncStorage.removes(Object.values(asyncStorage.name).filter(key => key !== 'INTRODUCTION'))
  asyncStorage.set('INTRODUCTION', 'BeforeAuthStack')
}
