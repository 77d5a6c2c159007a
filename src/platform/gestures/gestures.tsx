import type {PropsWithChildren} from 'react'

/** The gesture library is heavy, and a browser does without it. */
export function GestureRoot({children}: PropsWithChildren) {
  return <>{children}</>
}
