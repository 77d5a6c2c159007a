import type {PropsWithChildren} from 'react'
import {KeyboardProvider, useKeyboardState} from 'react-native-keyboard-controller'

/** Lets each `KeyboardRoom` follow the keyboard frame by frame, also in sheets and dialogs. */
export function KeyboardRoot({children}: PropsWithChildren) {
  return <KeyboardProvider>{children}</KeyboardProvider>
}

/**
 * True as soon as the keyboard starts to rise, so that the layout changes with it and doesn't jump
 * afterwards.
 */
export const useIsKeyboardOpen = () => useKeyboardState(state => state.isVisible)
