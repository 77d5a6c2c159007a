import {setCurrentToken} from '../api/clients'
import {resetServerCache} from '../query/queryClient'
import {resetMemberCells, writeCell} from '../state/cells'
import {asyncStorage} from '../storage/asyncStorage'
import {aCustomer, aUserType} from './cells'
import type {Customer} from './types'

/** The one reset of all that belongs to a member: cells, cached lists and the clients' token. */
function resetMemberData(nextToken: string) {
  setCurrentToken(nextToken)
  resetMemberCells()
  resetServerCache()
}

/**
 * Takes in the member that the server has just accepted, and stores the session for the next run.
 * The screens see a guest until `activateSession`, which gives the member's records time to load.
 */
export function beginSession(customer: Customer) {
  resetMemberData(customer.token)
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
  writeCell(aUserType, {type: 'user', token})
}

/** Back to a guest, in memory and in storage. Serves the log-out and the refused session. */
export function endSession() {
  resetMemberData('')
  asyncStorage.removes(Object.values(asyncStorage.name).filter(key => key !== 'INTRODUCTION'))
  asyncStorage.set('INTRODUCTION', 'BeforeAuthStack')
}
