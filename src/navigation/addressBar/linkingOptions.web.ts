import type {LinkingOptions} from '@react-navigation/native'

import {ownStack} from '@/core/navigation/openRoute'
import type {RouteParams} from '@/core/navigation/routes'
import {readCell} from '@/core/state/cells'
import {readLocal} from '@/platform/keyValueStore/localValues'

import {aStartStack} from '../startStack'
import {addressOf, destinationAt, destinationInFront, stateFor} from './addresses'

/** Keeps the address bar and the screen in step. */
export const linkingOptions: LinkingOptions<RouteParams> = {
  prefixes: [],
  getPathFromState: state => addressOf(destinationInFront(state)),
  getStateFromPath(address) {
    if (readCell(aStartStack) === 'IntroductionStack' && !readLocal('INTRODUCTION'))
      return undefined
    return stateFor(ownStack(), destinationBeforeReload(address) ?? destinationAt(address))
  },
  // An address stands for a whole state, never for a step from the present one.
  getActionFromState: () => undefined,
}

/** The stored state still has what the address leaves out, such as a page's title. */
function destinationBeforeReload(address: string) {
  try {
    const last = destinationInFront(JSON.parse(readLocal('@NAVIGATION_STATE') ?? ''))
    return address !== '/' && addressOf(last) === address ? last : undefined
  } catch {
    return undefined
  }
}
