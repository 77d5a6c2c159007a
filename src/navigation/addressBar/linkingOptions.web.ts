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
 * The open screens are saved for this browser tab only, since each tab shows its own. The rest of
 * the storage, such as the session, is shared by all tabs.
 */
export const recordForReload = (state: InitialState) =>
  writeTabValue(LAST_STATE, JSON.stringify({...state, member: readCell(sMemberCode)}))

let openedBy: string | undefined

/**
 * Whether somebody has signed in or out since this page was loaded. Back and Forward can still lead
 * to an older URL, which may show something that only the previous member may see.
 */
function isFromSomebodyElse() {
  const present = readCell(sMemberCode)
  openedBy ??= present
  return present !== openedBy
}

/**
 * The screen that the URL names. A URL has only ids. If it names the screen that was open before a
 * reload, the other parameters, such as a title, come from the saved state.
 */
function destinationOf(address: string): Destination | undefined {
  const asked = destinationAt(address)
  if (address === '/') return asked

  const recorded = readRecordedState()
  const last = destinationInFront(recorded)
  if (addressOf(last) !== address) return asked
  if (recorded?.routes[0]?.name === ownStack() && recorded.member === readCell(sMemberCode))
    return last
  // The saved screens belong to another member, or to a session that has ended. A guest who asks
  // for a members' page gets the sign-in, without a `prevRoute`. Otherwise the next member to sign
  // in would land on a page of the previous one, such as an order.
  return asked?.params && isForMembersOnly(routeMap, asked.name) ? {name: 'Signin'} : asked
}

function readRecordedState(): RecordedState | undefined {
  try {
    return JSON.parse(readTabValue(LAST_STATE) ?? '') ?? undefined
  } catch {
    return undefined
  }
}
