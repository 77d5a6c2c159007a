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
  getPathFromState(state) {
    const address = addressOf(destinationInFront(state))
    writeOfTab(LAST_SEEN, readCell(sMemberCode) + address)
    return address
  },
  getStateFromPath(address) {
    if (readCell(aStartStack) === 'IntroductionStack' && !readLocal('INTRODUCTION'))
      return undefined
    return stateFor(ownStack(), isFromSomebodyElse() ? undefined : destinationOf(address))
  },
  // An address stands for a whole state, never for a step from the present one.
  getActionFromState: () => undefined,
}

/** Who saw which address last. All tabs share one stored state, and one session. */
const LAST_SEEN = 'LAST_SEEN'

function wasSomebodyElses(address: string) {
  const lastSeen = readOfTab(LAST_SEEN)
  return Boolean(lastSeen?.endsWith(address)) && lastSeen !== readCell(sMemberCode) + address
}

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

/** A reload finds more than the address tells, such as a page's title, in the stored state. */
function destinationOf(address: string): Destination | undefined {
  const asked = destinationAt(address)
  if (address === '/') return asked

  const stored = readStoredState()
  const last = destinationInFront(stored)
  const isStored = addressOf(last) === address
  const isOwn = stored?.routes[0]?.name === ownStack() && stored.member === readCell(sMemberCode)
  if (isStored && isOwn) return last
  // The session ended there, and whoever signs in next must not land on that member's screen.
  const isMembers = asked?.params && isForMembersOnly(routeMap, asked.name)
  return isMembers && (isStored || wasSomebodyElses(address)) ? {name: 'Signin'} : asked
}

function readStoredState(): (InitialState & {member?: string}) | undefined {
  try {
    return JSON.parse(readLocal('@NAVIGATION_STATE') ?? '') ?? undefined
  } catch {
    return undefined
  }
}
