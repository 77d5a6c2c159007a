import type {InitialState, LinkingOptions} from '@react-navigation/native'

import {sMemberCode} from '@/core/member/cells'
import {ownStack} from '@/core/navigation/openRoute'
import {isForMembersOnly} from '@/core/navigation/routeMap'
import type {Destination, RouteParams} from '@/core/navigation/routes'
import {readCell} from '@/core/state/cells'
import {readLocal, readTabValue, writeTabValue} from '@/platform/keyValueStore/localValues'

import {routeMap} from '../routeMap'
import {aStartStack} from '../startStack'
import {addressOf, destinationAt, destinationInFront, stateFor} from './addresses'

/** Writes the URL of each screen into the address bar, and opens the screen that a URL names. */
export const linkingOptions: LinkingOptions<RouteParams> = {
  prefixes: [],
  getPathFromState: state => addressOf(destinationInFront(state)),
  getStateFromPath(address) {
    if (readCell(aStartStack) === 'IntroductionStack' && !readLocal('INTRODUCTION'))
      return undefined
    return stateFor(ownStack(), isFromSomebodyElse() ? undefined : destinationOf(address))
  },
  // A URL always gives a whole navigation state, never an action on the present one.
  getActionFromState: () => undefined,
}

const LAST_STATE = 'LAST_STATE'

type RecordedState = InitialState & {member?: string}

/** Saved for this browser tab only, since each tab shows its own screens. */
export const recordForReload = (state: InitialState) =>
  writeTabValue(LAST_STATE, JSON.stringify({...state, member: readCell(sMemberCode)}))

let openedBy: string | undefined

/**
 * Whether somebody has signed in or out since the page was loaded. An older URL, reached with Back,
 * may then name a page of the previous member.
 */
function isFromSomebodyElse() {
  const present = readCell(sMemberCode)
  openedBy ??= present
  return present !== openedBy
}

/**
 * The screen that the URL names. After a reload, the saved state adds what the URL leaves out, such
 * as a title.
 */
function destinationOf(address: string): Destination | undefined {
  const asked = destinationAt(address)
  if (address === '/') return asked

  const recorded = readRecordedState()
  const last = destinationInFront(recorded)
  if (addressOf(last) !== address) return asked
  if (recorded?.routes[0]?.name === ownStack() && recorded.member === readCell(sMemberCode))
    return last
  // This URL is from an earlier session. The sign-in form must not open it afterwards: whoever
  // signs in next would land on the earlier member's page, such as an order.
  return asked?.params && isForMembersOnly(routeMap, asked.name) ? {name: 'Signin'} : asked
}

function readRecordedState(): RecordedState | undefined {
  try {
    return JSON.parse(readTabValue(LAST_STATE) ?? '') ?? undefined
  } catch {
    return undefined
  }
}
