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

/**
 * The open screens are recorded for this browser tab alone, since each tab shows its own. The rest
 * of the storage, with the session, is shared by all tabs.
 */
export const recordForReload = (state: InitialState) =>
  writeTabValue(LAST_STATE, JSON.stringify({...state, member: readCell(sMemberCode)}))

let openedBy: string | undefined

/**
 * Whether somebody has signed in or out since the start. After the start, a URL is only read when
 * Back or Forward leads to a page from before the start, which may show the previous member's
 * records.
 */
function isFromSomebodyElse() {
  const present = readCell(sMemberCode)
  openedBy ??= present
  return present !== openedBy
}

/**
 * The screen that the URL names. If the recorded screens end with a screen of the same URL, that
 * one is opened as it was recorded, since a URL lacks some parameters, such as a title.
 */
function destinationOf(address: string): Destination | undefined {
  const asked = destinationAt(address)
  if (address === '/') return asked

  const recorded = readRecordedState()
  const last = destinationInFront(recorded)
  if (addressOf(last) !== address) return asked
  if (recorded?.routes[0]?.name === ownStack() && recorded.member === readCell(sMemberCode))
    return last
  // The recorded state is of another member, or of a session that has ended. A guest who asks for a
  // members' page gets the sign-in, without a `prevRoute`. Otherwise the next member to sign in
  // would land on a page of the previous one, such as an order.
  return asked?.params && isForMembersOnly(routeMap, asked.name) ? {name: 'Signin'} : asked
}

function readRecordedState(): RecordedState | undefined {
  try {
    return JSON.parse(readTabValue(LAST_STATE) ?? '') ?? undefined
  } catch {
    return undefined
  }
}
