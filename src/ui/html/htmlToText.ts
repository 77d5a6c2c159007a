import {parseHtml, type HtmlNode} from './parseHtml'
import {isBlock} from './tags'

/**
 * Marks where a block, such as a paragraph, starts or ends. Several marks become one line break.
 */
const EDGE = '\0'

function wordsOf(node: HtmlNode): string {
  if (typeof node === 'string') return node
  if (node.name === 'br') return '\n'
  const words = node.children.map(wordsOf).join('')
  if (node.name === 'li') return `${EDGE}• ${words}${EDGE}`
  return isBlock(node.name) ? EDGE + words + EDGE : words
}

/** Makes plain text for fields and previews. Paragraphs and line breaks become new lines. */
export const htmlToText = (html: string) =>
  parseHtml(html)
    .map(wordsOf)
    .join('')
    .replace(/\n?\0(?:[ \t\n]*\0)*\n?/g, '\n')
    .replaceAll('\u00A0', ' ')
    .trim()
