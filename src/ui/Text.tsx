import type {ComponentProps} from 'react'
import {Text as NativeText, StyleSheet, type TextStyle} from 'react-native'

import {pressOnEnter} from './browserManners'
import {usePressGuard} from './buttons/usePressGuard'
import {isGiven, splitShorthands, type Shorthands} from './shorthands'
import {fontType, type TextType} from './theme/fonts'

const STYLE_KEYS = [
  'paddingVertical',
  'paddingHorizontal',
  'marginVertical',
  'marginHorizontal',
  'marginTop',
  'marginRight',
] as const
const styleKeys = new Set(STYLE_KEYS)

const SPACES = {xs: 2, s: 4, m: 6, l: 8, xl: 10}
type Space = keyof typeof SPACES | number
const lengthOf = (space?: Space) => (typeof space === 'string' ? SPACES[space] : space)

export type TextProps = ComponentProps<typeof NativeText> &
  Shorthands<TextStyle, (typeof STYLE_KEYS)[number]> & {
    type?: TextType
    /** Fills the free width of its row, and breaks into lines there. */
    wrap?: boolean
    center?: boolean
    right?: boolean
    uppercase?: boolean
    underline?: boolean
    lineThrough?: boolean
    verticalSpace?: Space
    horizontalSpace?: Space
  }

/** React Native's `Text`, with the theme's text presets and the most common styles as props. */
export function Text({
  type = 'fs16fw400Black50',
  wrap,
  center,
  right,
  uppercase,
  underline,
  lineThrough,
  verticalSpace,
  horizontalSpace,
  testID = 'customText',
  style,
  ...props
}: TextProps) {
  // Turns the React Compiler off here: remembering a dozen values for each text costs more than a
  // render.
  'use no memo'
  const {shorthands, others} = splitShorthands(props, styleKeys)

  // Most texts can't be pressed, so they skip the code for presses.
  const Plain = props.onPress ? PressableText : NativeText
  return (
    <Plain
      {...others}
      testID={testID}
      style={[
        presetStyle(type),
        wrap && styles.wrap,
        center && styles.center,
        right && styles.right,
        uppercase && styles.uppercase,
        underline && styles.underline,
        lineThrough && styles.lineThrough,
        isGiven(verticalSpace) && {paddingVertical: lengthOf(verticalSpace)},
        isGiven(horizontalSpace) && {paddingHorizontal: lengthOf(horizontalSpace)},
        shorthands,
        style,
      ]}
    />
  )
}

export function PressableText({onPress, ...props}: ComponentProps<typeof NativeText>) {
  const counts = usePressGuard()
  return (
    <NativeText
      {...pressOnEnter}
      {...props}
      onPress={onPress && (event => counts(event) && onPress(event))}
    />
  )
}

const presets: Partial<Record<TextType, TextStyle>> = {}

/**
 * In a browser, texts of one preset share a CSS class. Making a class takes a moment, so it is made
 * only when a text needs it.
 */
const presetStyle = (type: TextType) =>
  (presets[type] ??= StyleSheet.create({preset: fontType[type]}).preset)

const styles = StyleSheet.create({
  // `minWidth` lets a browser break a long number. Otherwise the number would push what follows out
  // of the row.
  wrap: {flex: 1, flexWrap: 'wrap', minWidth: 0},
  center: {textAlign: 'center'},
  right: {textAlign: 'right'},
  uppercase: {textTransform: 'uppercase'},
  underline: {textDecorationLine: 'underline'},
  lineThrough: {textDecorationLine: 'line-through'},
})
