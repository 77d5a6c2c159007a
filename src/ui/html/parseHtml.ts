import type {TextStyle} from 'react-native'

import {readHtml} from './readHtml'
import {inlineStyleOf, isAllowed, isHidden, type Tag} from './tags'

/** All that is kept of an element. No other attribute leaves the parser. */
export type HtmlElement = {
  name: Tag
  /** What its `style` attribute says of weight, slant, lines and alignment. */
  style?: TextStyle | null
  /** Only of a link, and only an http or https address. */
  href?: string
  children: HtmlNode[]
}

export type HtmlNode = HtmlElement | string

/** Deeper elements give only their words: a thousand nested tags would overflow the stack. */
const MAX_DEPTH = 16
const WEB_ADDRESS = /^https?:\/\/\S+$/i

/** The allowed elements and the words of a fragment, however broken it is. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlNode[] = []
  /** For each open tag, where its content goes; null inside a tag that shows nothing. */
  const open: (HtmlNode[] | null)[] = [root]

  readHtml(html.replace(/\r\n?/g, '\n'), {
    onopentag(name, attributes) {
      const siblings = open.at(-1)
      if (!siblings || isHidden(name)) open.push(null)
      else if (!isAllowed(name) || open.length > MAX_DEPTH) open.push(siblings)
      else {
        const element = elementOf(name, attributes)
        siblings.push(element)
        open.push(element.children)
      }
    },
    ontext(text) {
      const siblings = open.at(-1)
      const last = siblings?.at(-1)
      // An entity arrives as a text of its own.
      if (typeof last === 'string') siblings?.splice(-1, 1, last + text)
      else siblings?.push(text)
    },
    onclosetag() {
      // A fragment that is cut off inside a tag closes one that was never opened.
      if (open.length > 1) open.pop()
    },
  })
  return root
}

function elementOf(name: Tag, {href = '', style}: Partial<Record<string, string>>): HtmlElement {
  const address = href.trim()
  return {
    name,
    style: style ? inlineStyleOf(style) : undefined,
    href: name === 'a' && WEB_ADDRESS.test(address) ? address : undefined,
    children: [],
  }
}
