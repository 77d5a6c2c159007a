import type {PropsWithChildren} from 'react'

/** A browser makes room for its keyboard by itself. */
export function KeyboardRoom({children}: PropsWithChildren) {
  return <>{children}</>
}
