import type {ReactNode} from 'react'

export type FocusScopeProps = {
  /** A tab that was left stays in the page, where a stack's lower screens are hidden. */
  isTab?: boolean
  /** Stands in the title of a browser's page while the screen is in front. */
  title?: string
  children: ReactNode
}

/** Keeps the keyboard's focus, and the page's title, with the screen in front. A phone does so by itself. */
export const FocusScope = ({children}: FocusScopeProps) => children
