import type {ReactNode} from 'react'

export type FocusScopeProps = {
  /** True for a main tab, which the keyboard must not reach while another tab is selected. */
  isTab?: boolean
  /** The title of the browser's page while the screen is in front. */
  title?: string
  children: ReactNode
}

/**
 * Does nothing on a phone. In a browser, `FocusScope.web.tsx` keeps the focus on the screen in
 * front and sets the page's title.
 */
export const FocusScope = ({children}: FocusScopeProps) => children
