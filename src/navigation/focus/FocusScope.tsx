import type {ReactNode} from 'react'

export type FocusScopeProps = {
  /** A tab that was left stays in the page, where a stack's lower screens are hidden. */
  isTab?: boolean
  children: ReactNode
}

/** Keeps the keyboard's focus with the screen in front. A phone does so by itself. */
export const FocusScope = ({children}: FocusScopeProps) => children
