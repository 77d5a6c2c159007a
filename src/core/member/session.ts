import {setCurrentToken} from '../api/clients'
import {resetServerCache} from '../query/queryClient'
import {readCell, resetCell, resetMemberCells, writeCell} from '../state/cells'
import {asyncStorage} from '../storage/asyncStorage'
import {
  beginAbsence,
  BELONGINGS,
  endAbsence,
  isAway,
  isOtherSessionStored,
  returnFromAbsence,
} from './absence'
import {aCustomer, aUserFcmToken, aUserType, aWasRefused, sToken} from './cells'
import {givePushTokenUp} from './pushToken'
import type {Customer} from './types'

/** The one reset of all that belongs to a member. */
function resetMemberData() {
  resetMemberCells()
  resetServerCache()
  endAbsence()
}

/**
 * Takes in the member that the server has just accepted, and stores the session for the next run.
 * The screens see a guest until `activateSession`, which gives the member's records time to load.
 * A member whose session was refused finds everything as they left it, and any other one nothing.
 */
export function beginSession(customer: Customer) {
  setCurrentToken(customer.token)
  // In another tab of the browser, somebody else may have signed in and not out.
  asyncStorage.removes(BELONGINGS)
  if (isAway(customer)) returnFromAbsence()
  else resetMemberData()

  writeCell(aCustomer, customer)
  asyncStorage.sets([
    ['INTRODUCTION', 'AfterAuthStack'],
    ['CUSTOMER', JSON.stringify(customer)],
    ['TOKEN', customer.token],
  ])
}

/** From here on the screens see a member, and every request goes out in the member's name. */
export function activateSession(token: string) {
  setCurrentToken(token)
  resetCell(aWasRefused)
  writeCell(aUserType, {type: 'user', token})
  endAbsence()
}

/** The log-out: back to a guest, in memory and in storage. */
export function endSession() {
  setCurrentToken('')
  resetMemberData()
  forgetStoredSession()
}

/** The server has ended the session. A guest finds as little as after a log-out. */
export function refuseSession() {
  // During a sign-in only the record has it.
  const token = readCell(sToken) || (readCell(aCustomer)?.token ?? '')
  beginAbsence(token, readCell(aCustomer)?.member_code)
  setCurrentToken('')
  resetCell(aUserType)
  resetCell(aCustomer)
  writeCell(aWasRefused, true)
  if (isOtherSessionStored(token)) resetCell(aUserFcmToken)
  else forgetStoredSession()
}

function forgetStoredSession() {
  givePushTokenUp()
  asyncStorage.removes(Object.values(asyncStorage.name).filter(key => key !== 'INTRODUCTION'))
  asyncStorage.set('INTRODUCTION', 'BeforeAuthStack')
}
