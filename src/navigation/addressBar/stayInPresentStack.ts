import type {NavigationAction, NavigationState, Router} from '@react-navigation/native'

import {sIsSignedIn} from '@/core/member/cells'
import {isForGuestsOnly} from '@/core/navigation/routeMap'
import type {RouteName} from '@/core/navigation/routes'
import {readCell} from '@/core/state/cells'

import {routeMap} from '../routeMap'

/**
 * A browser's Back and Forward restore whole navigation states. The root navigator refuses those
 * from before a sign-in or a log-out: the next person must not see the last member's screens, and a
 * member who is signed in needs no sign-in form.
 */
export const stayInPresentStack = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const next = original.getStateForAction(state, action, options)
    const isFromHistory = action.type === 'RESET' && next?.stale === false
    const isBehindSignIn =
      isFromHistory &&
      (next.routes[0]?.key !== state.routes[0]?.key ||
        (readCell(sIsSignedIn) && next.routes[0]?.state?.routes.some(isGuestForm)))
    // To refuse, this returns a copy of the current state. React Navigation takes the copy for a
    // change, and writes the URL of the current screen into the address bar again.
    return isBehindSignIn ? {...state} : next
  },
})

const isGuestForm = ({name}: {name: string}) => isForGuestsOnly(routeMap, name as RouteName)
