import type {NavigationAction, NavigationState, Router} from '@react-navigation/native'

import {sIsSignedIn} from '@/core/member/cells'
import {isForGuestsOnly} from '@/core/navigation/routeMap'
import type {RouteName} from '@/core/navigation/routes'
import {readCell} from '@/core/state/cells'

import {routeMap} from '../routeMap'

/** After a sign-in or a log-out, a browser's Back must not restore the earlier person's screens. */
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
    // A copy of the state makes React Navigation write the present screen's URL into the address
    // bar again.
    return isBehindSignIn ? {...state} : next
  },
})

const isGuestForm = ({name}: {name: string}) => isForGuestsOnly(routeMap, name as RouteName)
