/*
 * Tells whether the app is in front, and reports each change of its state.
 */
import {AppState, type AppStateStatus} from 'react-native'

import type {Unsubscribe} from '../common/listeners'

/** In a browser, a hidden page is "background". */
export const appState = {
  // Names the states that don't count, so a state that is still unknown at the start counts as in
  // front.
  isInFront: () => AppState.currentState !== 'background' && AppState.currentState !== 'inactive',

  subscribe(listener: (state: AppStateStatus) => void): Unsubscribe {
    const subscription = AppState.addEventListener('change', listener)
    return () => subscription.remove()
  },
}
