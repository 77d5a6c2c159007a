import type {ReactNode} from 'react'

export type FocusScopeProps = {
  /**
   * Set for a main tab: in a browser, a tab that is not selected could still take the keyboard's
   * focus.
   */
  isTab?: boolean
  /** The title of the browser's page while the screen is in front. */
  title?: string
  children: ReactNode
}

/**
 * In a browser, keeps the keyboard's focus on the screen in front, and names that screen in the
 * page's title. A phone keeps the focus there by itself.
 */
export const FocusScope = ({children}: FocusScopeProps) => children
