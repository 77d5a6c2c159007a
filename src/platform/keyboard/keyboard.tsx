import type {PropsWithChildren} from 'react'

// A browser makes room for the on-screen keyboard by itself, so `KeyboardRoot` adds nothing. It
// doesn't tell a page that the keyboard is open, so `useIsKeyboardOpen` always returns false.

export function KeyboardRoot({children}: PropsWithChildren) {
  return <>{children}</>
}

export const useIsKeyboardOpen = (): boolean => false
