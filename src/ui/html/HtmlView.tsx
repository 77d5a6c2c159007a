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
  /** The preset of all words that nothing else styles. */
  type?: TextType
  renderNode?: RenderNode
  /** For a preview that is cut off anyway: what follows so many is not drawn. */
  maxParagraphs?: number
}

/** HTML that others wrote, as the app's own texts. Nothing in it can run or load anything. */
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

/** Each outermost block is a paragraph, and so is what stands between two of them. */
function paragraphsOf(nodes: HtmlNode[]) {
  const paragraphs: HtmlNode[][] = [[]]
  for (const node of nodes) {
    if (typeof node !== 'string' && isBlock(node.name)) paragraphs.push([node], [])
    else paragraphs.at(-1)?.push(node)
  }
  return paragraphs.filter(paragraph => !paragraph.every(isBlank))
}

/** Only an outermost text can be aligned. */
const alignmentOf = ([first]: HtmlNode[]) =>
  typeof first === 'object' && isBlock(first.name) && {textAlign: first.style?.textAlign}
