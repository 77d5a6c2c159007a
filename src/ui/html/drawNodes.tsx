import {Fragment, type ReactNode} from 'react'
import {Text} from 'react-native'

import {openURL} from '@/core/openURL'

import {PressableText} from '../Text'
import type {HtmlElement, HtmlNode} from './parseHtml'
import {isBlock, TAG_STYLES} from './tags'

/**
 * Lets a screen draw some HTML elements itself. For the others, it returns undefined, and
 * `HtmlView` draws them.
 */
export type RenderNode = (node: HtmlElement, children: ReactNode) => ReactNode

/** White space between the children of these tags only formats the source, and is left out. */
const CONTAINERS = /^(ul|ol|table|tr)$/

export const isBlank = (node: HtmlNode) => typeof node === 'string' && node.trim() === ''

/** Draws nodes as nested texts. It keeps typed line breaks: many sellers type plain text. */
export function drawNodes(nodes: HtmlNode[], renderNode?: RenderNode, parent?: HtmlElement) {
  const shown = CONTAINERS.test(parent?.name ?? '') ? nodes.filter(node => !isBlank(node)) : nodes
  const drawn: ReactNode[] = []
  let isAtLineStart = true
  let needsBreak = false
  let items = 0

  for (const [index, node] of shown.entries()) {
    if (typeof node === 'string') {
      if (needsBreak && isBlank(node) && !node.includes('\n')) continue
      drawn.push(needsBreak && !startsWithBreak(node) ? `\n${node.trimStart()}` : node)
      isAtLineStart = /\n[ \t]*$/.test(node)
      needsBreak = false
      continue
    }

    const children = drawNodes(node.children, renderNode, node)
    const callers = renderNode?.(node, children)
    const isOurs = callers === undefined
    const isOurBlock = isOurs && isBlock(node.name)
    const isOurBreak = isOurs && node.name === 'br'
    if (needsBreak || (isOurBlock && !isAtLineStart)) drawn.push('\n')

    if (!isOurs) drawn.push(<Fragment key={index}>{callers}</Fragment>)
    else if (isOurBreak) drawn.push(startsWithBreak(shown[index + 1]) ? '' : '\n')
    else {
      if (node.name === 'li') items += 1
      drawn.push(drawElement(node, index, [leadOf(node, parent, index, items), ...children]))
    }
    isAtLineStart = isOurBreak
    needsBreak = isOurBlock
  }
  return drawn
}

const startsWithBreak = (node?: HtmlNode) => typeof node === 'string' && /^[ \t]*\n/.test(node)

/** What precedes an element's words: a bullet, a number, or the space between table cells. */
function leadOf({name}: HtmlElement, parent: HtmlElement | undefined, index: number, item: number) {
  if (name === 'li') return parent?.name === 'ol' ? `${item}. ` : '• '
  return parent?.name === 'tr' && index > 0 ? '   ' : ''
}

function drawElement({name, style, href}: HtmlElement, key: number, children: ReactNode) {
  if (href) {
    return (
      <PressableText
        key={key}
        role="link"
        onPress={() => void openURL(href)}
        style={[TAG_STYLES[name], style]}
      >
        {children}
      </PressableText>
    )
  }
  return (
    <Text key={key} style={[name !== 'a' && TAG_STYLES[name], style]}>
      {children}
    </Text>
  )
}
