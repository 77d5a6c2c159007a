import type {PropsWithChildren} from 'react'
import {KeyboardProvider, useKeyboardState} from 'react-native-keyboard-controller'

/** Lets screens, sheets and dialogs make room for the keyboard frame by frame (`KeyboardRoom`). */
export function KeyboardRoot({children}: PropsWithChildren) {
  return <KeyboardProvider>{children}</KeyboardProvider>
}

/**
 * True as soon as the keyboard starts to rise, so that the layout changes with it and doesn't jump
 * afterwards.
 */
export const useIsKeyboardOpen = () => useKeyboardState(state => state.isVisible)
