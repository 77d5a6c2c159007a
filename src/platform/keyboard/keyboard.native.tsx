import type {PropsWithChildren} from 'react'
import {KeyboardProvider, useKeyboardState} from 'react-native-keyboard-controller'

/** Follows the keyboard frame by frame, also in the windows of sheets and dialogs. */
export function KeyboardRoot({children}: PropsWithChildren) {
  return <KeyboardProvider>{children}</KeyboardProvider>
}

/** True from the moment it starts to rise, so that what gives way to it does not jump afterwards. */
export const useIsKeyboardOpen = () => useKeyboardState(state => state.isVisible)
