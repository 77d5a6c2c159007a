import type {NavigationAction, NavigationState, Router} from '@react-navigation/native'

/**
 * A browser's Back and Forward bring back whole states, also those from before a sign-in or a
 * log-out. The root refuses these: the last member's screens must not return for the next person.
 */
export const stayInPresentStack = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const next = original.getStateForAction(state, action, options)
    const isFromHistory = action.type === 'RESET' && next?.stale === false
    // A copy counts as a change, which puts the address right again.
    return isFromHistory && next.routes[0]?.key !== state.routes[0]?.key ? {...state} : next
  },
})
