import type {Ref} from 'react'

export type WebPageHandle = {
  /** One step back in the page's own history. False when there is none to take. */
  stepBack: () => boolean
}

/** An address may hold the member's token: never log or store one. */
export type WebPageProps = {
  address: string
  /** Names the page for a screen reader. */
  title: string
  /** Runs after each page has loaded. A browser's frame allows none. */
  script?: string
  /** Runs before a page's content loads; not in a browser either. */
  earlyScript?: string
  /**
   * Asked before the page goes elsewhere; false stops it. A frame does not ask, so in a browser it
   * is asked about each address that a page posts, and false withholds that message.
   * What is no web address, such as an e-wallet's link, goes to its app unasked.
   */
  onLoadRequest?: (address: string) => boolean
  /** The page is somewhere else now, by whatever way: a link, a form, a step back. */
  onAddressChange?: (address: string) => void
  /** A text posted by a page of the same origin as `address`. All others are dropped. */
  onMessage?: (text: string) => void
  ref?: Ref<WebPageHandle>
}

export type PageViewProps = WebPageProps & {onLoaded: () => void; onFailed: () => void}

export const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase()
