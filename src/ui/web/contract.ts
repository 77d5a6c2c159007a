import type {Ref} from 'react'

export type WebPageHandle = {
  /** Goes one step back in the page's own history. Returns false when there is none. */
  stepBack: () => boolean
}

/** The address of a web page may hold the member's token: never log or store it. */
export type WebPageProps = {
  address: string
  /** What screen readers call the page. */
  title: string
  /**
   * JavaScript that runs after each page has loaded. Only for phones: a browser doesn't let the app
   * run scripts in the page's iframe.
   */
  script?: string
  /** JavaScript that runs before a page's content loads. Only for phones, like `script`. */
  earlyScript?: string
  /** Called before the page loads another web address. On a phone, returning false prevents it. */
  onLoadRequest?: (address: string) => boolean
  /** Called when the page has gone to another address, be it by a link, a form or a step back. */
  onAddressChange?: (address: string) => void
  /** Called with each text that the page posts, if the page has the same origin as `address`. */
  onMessage?: (text: string) => void
  ref?: Ref<WebPageHandle>
}

export type PageViewProps = WebPageProps & {onLoaded: () => void; onFailed: () => void}

export const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase()
