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
    // Back may lead to a URL of the previous member. Then the home opens instead.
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
 * True if somebody has signed in or out since the page was loaded: the browser's history may then
 * have another member's URLs.
 */
function isFromSomebodyElse() {
  const present = readCell(sMemberCode)
  openedBy ??= present
  return present !== openedBy
}

/**
 * The screen that the URL names. After a reload, the saved navigation state adds parameters that
 * the URL lacks.
 */
function destinationOf(address: string): Destination | undefined {
  const asked = destinationAt(address)
  if (address === '/') return asked

  const recorded = readRecordedState()
  const last = destinationInFront(recorded)
  if (addressOf(last) !== address) return asked
  if (recorded?.routes[0]?.name === ownStack() && recorded.member === readCell(sMemberCode))
    return last
  // This URL is from an earlier session, whose page must not open after the next sign-in.
  return asked?.params && isForMembersOnly(routeMap, asked.name) ? {name: 'Signin'} : asked
}

function readRecordedState(): RecordedState | undefined {
  try {
    return JSON.parse(readTabValue(LAST_STATE) ?? '') ?? undefined
  } catch {
    return undefined
  }
}
