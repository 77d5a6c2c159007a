import type {InitialState, LinkingOptions} from '@react-navigation/native'

import {sMemberCode} from '@/core/member/cells'
import {ownStack} from '@/core/navigation/openRoute'
import {isForMembersOnly} from '@/core/navigation/routeMap'
import type {Destination, RouteParams} from '@/core/navigation/routes'
import {readCell} from '@/core/state/cells'
import {readLocal, readOfTab, writeOfTab} from '@/platform/keyValueStore/localValues'

import {routeMap} from '../routeMap'
import {aStartStack} from '../startStack'
import {addressOf, destinationAt, destinationInFront, stateFor} from './addresses'

/** Keeps the address bar and the screen in step. */
export const linkingOptions: LinkingOptions<RouteParams> = {
  prefixes: [],
  getPathFromState: state => addressOf(destinationInFront(state)),
  getStateFromPath(address) {
    if (readCell(aStartStack) === 'IntroductionStack' && !readLocal('INTRODUCTION'))
      return undefined
    return stateFor(ownStack(), isFromSomebodyElse() ? undefined : destinationOf(address))
  },
  // An address stands for a whole state, never for a step from the present one.
  getActionFromState: () => undefined,
}

const LAST_STATE = 'LAST_STATE'

type RecordedState = InitialState & {member?: string}

/** Each tab has a state of its own, while all share one storage and one session. */
export const recordForReload = (state: InitialState) =>
  writeOfTab(LAST_STATE, JSON.stringify({...state, member: readCell(sMemberCode)}))

let openedBy: string | undefined

/**
 * After the start, only Back and Forward to what was there before it ask for an address. Once somebody
 * else has signed in, those screens were another person's.
 */
function isFromSomebodyElse() {
  const present = readCell(sMemberCode)
  openedBy ??= present
  return present !== openedBy
}

/** A reload finds more than the address tells, such as a page's title, in the recorded state. */
function destinationOf(address: string): Destination | undefined {
  const asked = destinationAt(address)
  if (address === '/') return asked

  const recorded = readRecordedState()
  const last = destinationInFront(recorded)
  if (addressOf(last) !== address) return asked
  if (recorded?.routes[0]?.name === ownStack() && recorded.member === readCell(sMemberCode))
    return last
  // It was another member's, or the session has ended there: whoever signs in next must not land on it.
  return asked?.params && isForMembersOnly(routeMap, asked.name) ? {name: 'Signin'} : asked
}

function readRecordedState(): RecordedState | undefined {
  try {
    return JSON.parse(readOfTab(LAST_STATE) ?? '') ?? undefined
  } catch {
    return undefined
  }
}
