import {Text} from '../Text'
import type {TextType} from '../theme/fonts'
import {spacings} from '../theme/metrics'
import {View} from '../View'
import {drawNodes, isBlank, type RenderNode} from './drawNodes'
import {parseHtml, type HtmlNode} from './parseHtml'
import {isBlock} from './tags'

export type {RenderNode}

type Props = {
  html: string
  /** The text preset, where the HTML sets no style of its own. */
  type?: TextType
  renderNode?: RenderNode
  /** Only this many paragraphs are drawn, for a preview that is cut off anyway. */
  maxParagraphs?: number
}

/** Shows HTML of members or the server as the app's own texts, so nothing in it can run or load. */
export function HtmlView({html, type = 'fs14fw400White', renderNode, maxParagraphs}: Props) {
  const paragraphs = paragraphsOf(parseHtml(html)).slice(0, maxParagraphs)

  return (
    <View gap={spacings.space6} testID="htmlViewTI">
      {paragraphs.map((nodes, index) => (
        <Text key={index} type={type} style={alignmentOf(nodes)}>
          {drawNodes(nodes, renderNode)}
        </Text>
      ))}
    </View>
  )
}

/**
 * Each outermost block tag, such as `<div>`, is a paragraph, and so is whatever lies between two of
 * them.
 */
function paragraphsOf(nodes: HtmlNode[]) {
  const paragraphs: HtmlNode[][] = [[]]
  for (const node of nodes) {
    if (typeof node !== 'string' && isBlock(node.name)) paragraphs.push([node], [])
    else paragraphs.at(-1)?.push(node)
  }
  return paragraphs.filter(paragraph => !paragraph.every(isBlank))
}

/**
 * The alignment set by a tag such as `<p style="text-align: center">`. React Native ignores
 * alignment on nested texts, so the outermost one needs it.
 */
const alignmentOf = ([first]: HtmlNode[]) =>
  typeof first === 'object' && isBlock(first.name) && {textAlign: first.style?.textAlign}
