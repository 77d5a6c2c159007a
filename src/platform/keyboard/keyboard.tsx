import type {PropsWithChildren} from 'react'

// A browser makes room for its keyboard by itself, and doesn't tell the page that it is open.

export function KeyboardRoot({children}: PropsWithChildren) {
  return <>{children}</>
}

export const useIsKeyboardOpen = (): boolean => false
