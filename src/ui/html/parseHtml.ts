import type {TextStyle} from 'react-native'

import {readHtml} from './readHtml'
import {inlineStyleOf, isAllowed, isHidden, type Tag} from './tags'

/** What is kept of an element. */
export type HtmlElement = {
  name: Tag
  /** Bold, italic, underline, strike-through and alignment, read from the `style` attribute. */
  style?: TextStyle | null
  /** Set only for a link to an http or https address. */
  href?: string
  children: HtmlNode[]
}

export type HtmlNode = HtmlElement | string

/**
 * Tags nested deeper than this are ignored, since thousands of levels would overflow the stack.
 * Their text is kept.
 */
const MAX_DEPTH = 16
const WEB_ADDRESS = /^https?:\/\/\S+$/i

/** Reads an HTML fragment, however broken it is. `tags.ts` lists the elements that are kept. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlNode[] = []
  /**
   * For each open tag, the list to which its content is added; null if its content is not shown.
   */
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
      // The parser reports an entity, such as `&amp;`, as a separate text, so texts are joined.
      if (typeof last === 'string') siblings?.splice(-1, 1, last + text)
      else siblings?.push(text)
    },
    onclosetag() {
      // When the HTML is cut off inside a tag, the parser also closes a tag that it has never
      // opened.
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
