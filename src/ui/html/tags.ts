import {StyleSheet, type TextStyle} from 'react-native'

import {colors} from '../theme/colors'
import {fontFamily, normalize} from '../theme/fonts'

const bold = {fontFamily: fontFamily.weight700}
const italic = {fontStyle: 'italic'} as const
const underlined = {textDecorationLine: 'underline'} as const
const struck = {textDecorationLine: 'line-through'} as const

/** Tags that begin on a new line. */
const BLOCKS = {
  div: {},
  p: {},
  pre: {},
  blockquote: italic,
  ul: {},
  ol: {},
  li: {},
  table: {},
  tr: {},
  hr: {},
  h1: {...bold, fontSize: normalize(22)},
  h2: {...bold, fontSize: normalize(20)},
  h3: {...bold, fontSize: normalize(18)},
  h4: bold,
  h5: bold,
  h6: bold,
}

/** The allowed tags with their styles. Other tags are dropped, but their content is shown. */
export const TAG_STYLES = StyleSheet.create({
  ...BLOCKS,
  span: {},
  br: {},
  a: {color: colors.primary, ...underlined},
  b: bold,
  strong: bold,
  i: italic,
  em: italic,
  u: underlined,
  s: struck,
  del: struck,
  strike: struck,
  td: {},
  th: bold,
})

export type Tag = keyof typeof TAG_STYLES

/** Tags that are left out together with their content. */
const HIDDEN =
  /^(script|style|title|template|iframe|noscript|object|svg|math|form|select|textarea)$/

export const isAllowed = (name: string): name is Tag => Object.hasOwn(TAG_STYLES, name)
export const isBlock = (name: Tag) => name in BLOCKS
export const isHidden = (name: string) => HIDDEN.test(name)

/**
 * The inline styles that are kept. Colours are dropped, since black words would be invisible on the
 * app's dark background.
 */
const DECLARATIONS: [RegExp, TextStyle][] = [
  [/font-weight:\s*(bold|[6-9]00)/i, bold],
  [/font-style:\s*italic/i, italic],
  [/text-decoration(-line)?:\s*underline/i, underlined],
  [/text-decoration(-line)?:\s*line-through/i, struck],
  [/text-align:\s*center/i, {textAlign: 'center'}],
  [/text-align:\s*right/i, {textAlign: 'right'}],
]

export const inlineStyleOf = (css: string) =>
  StyleSheet.flatten(DECLARATIONS.filter(([rule]) => rule.test(css)).map(([, style]) => style))
