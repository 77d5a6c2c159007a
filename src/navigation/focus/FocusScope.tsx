import type {ReactNode} from 'react'

export type FocusScopeProps = {
  /**
   * Set for a main tab, so that in a browser the keyboard can't reach its controls while another
   * tab is selected.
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
