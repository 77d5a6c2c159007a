import {AppState, type AppStateStatus} from 'react-native'
import type {Unsubscribe} from './support/listeners'

/** In a browser, a hidden page is "background". */
export const appState = {
  current: (): AppStateStatus => AppState.currentState,

  subscribe(listener: (state: AppStateStatus) => void): Unsubscribe {
    const subscription = AppState.addEventListener('change', listener)
    return () => subscription.remove()
  },
}
