import type {PropsWithChildren} from 'react'

// A browser makes room for its keyboard by itself, and tells the page nothing of it.

export function KeyboardRoot({children}: PropsWithChildren) {
  return <>{children}</>
}

export const useIsKeyboardOpen = (): boolean => false
