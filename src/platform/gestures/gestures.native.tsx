import type {PropsWithChildren} from 'react'
import {GestureHandlerRootView} from 'react-native-gesture-handler'

/** Loading this file starts the gesture system; the root view lets it see every touch. */
export function GestureRoot({children}: PropsWithChildren) {
  return <GestureHandlerRootView>{children}</GestureHandlerRootView>
}
