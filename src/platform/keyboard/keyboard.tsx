import type {PropsWithChildren} from 'react'

// A browser makes room for the on-screen keyboard by itself, and doesn't tell when it is open.

export function KeyboardRoot({children}: PropsWithChildren) {
  return <>{children}</>
}

export const useIsKeyboardOpen = (): boolean => false
