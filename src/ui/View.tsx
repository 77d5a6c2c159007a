/*
 * Turns style props and a few switches into one style list for a native view. `splitShorthands`
 * parts the style props from the rest, which go to the native view as they are. The list is
 * ordered from weak to strong, so its order decides what wins when two entries set the same
 * property.
 */
import type {ComponentProps} from 'react'
import {View as NativeView, StyleSheet, type ViewStyle} from 'react-native'

import {splitShorthands, type Shorthands} from './shorthands'
import {colors} from './theme/colors'
import {spacings} from './theme/metrics'

// prettier-ignore
const STYLE_KEYS = [
  'width', 'height', 'maxWidth', 'maxHeight', 'backgroundColor',
  'justifyContent', 'alignItems', 'alignSelf', 'alignContent', 'gap',
  'paddingVertical', 'paddingHorizontal', 'paddingRight',
  'marginVertical', 'marginHorizontal', 'marginTop', 'marginBottom', 'marginLeft', 'marginRight',
  'top', 'bottom', 'left', 'right', 'position', 'zIndex', 'elevation',
  'borderRadius', 'borderTopLeftRadius', 'borderTopRightRadius',
  'borderBottomLeftRadius', 'borderBottomRightRadius',
  'borderWidth', 'borderTopWidth', 'borderBottomWidth', 'borderColor', 'borderStyle',
] as const
/**
 * `STYLE_KEYS` feeds both this set and the type `ViewProps`, so a name added there is accepted as
 * a prop and handed to `splitShorthands` too.
 */
const styleKeys = new Set(STYLE_KEYS)

export type ViewProps = ComponentProps<typeof NativeView> &
  Shorthands<ViewStyle, (typeof STYLE_KEYS)[number]> & {
    /** Padding: "plain" none, "small" 4 all around, "normal" 4 horizontally and 8 vertically. */
    size?: 'normal' | 'small' | 'plain'
    /**
     * A white background, which the prop `backgroundColor` or `style` can replace.
     */
    header?: boolean
    flex?: boolean
    /**
     * If several directions are given, `column` beats `rowReverse`, which beats `row`.
     */
    row?: boolean
    rowReverse?: boolean
    column?: boolean
    wrap?: boolean
    /**
     * A line of width 1 along the bottom. Either of the two colour variants draws it too, without
     * `separator`.
     */
    separator?: boolean
    separatorlightGrey?: boolean
    separatorDarkGrey?: boolean
  }

/** React Native's `View`, with the most common styles as props. */
export function View({
  size = 'plain',
  header,
  flex,
  row,
  rowReverse,
  column,
  wrap,
  separator,
  separatorlightGrey,
  separatorDarkGrey,
  testID = 'customView',
  style,
  ...props
}: ViewProps) {
  // Turns the React Compiler off here: the values that it keeps for the next redraw would rarely be
  // of use, since the children are usually new.
  'use no memo'
  const {shorthands, others} = splitShorthands(props, styleKeys)

  // Later entries win. With `size="normal"` and `paddingVertical={0}`, the sides keep their 4 and
  // the vertical padding of 8 becomes 0. The separator comes after the shorthands, so it overrides
  // a `borderBottomWidth` prop; only `style` can still change it.
  return (
    <NativeView
      testID={testID}
      {...others}
      style={[
        header && styles.header,
        size !== 'plain' && styles[size],
        flex && styles.flex,
        row && styles.row,
        rowReverse && styles.rowReverse,
        column && styles.column,
        wrap && styles.wrap,
        shorthands,
        (separator || separatorlightGrey || separatorDarkGrey) && styles.separator,
        separatorlightGrey && styles.separatorlightGrey,
        separatorDarkGrey && styles.separatorDarkGrey,
        style,
      ]}
    />
  )
}

/**
 * The two coloured separators hold no width of their own: they rely on `separator` being applied
 * before them.
 */
const styles = StyleSheet.create({
  header: {backgroundColor: colors.white},
  normal: {paddingHorizontal: spacings.space4, paddingVertical: spacings.space8},
  small: {paddingHorizontal: spacings.space4, paddingVertical: spacings.space4},
  flex: {flex: 1},
  row: {flexDirection: 'row'},
  rowReverse: {flexDirection: 'row-reverse'},
  column: {flexDirection: 'column'},
  wrap: {flexWrap: 'wrap'},
  separator: {borderBottomWidth: 1, borderBottomColor: colors.grey},
  separatorlightGrey: {borderBottomColor: colors.textField},
  separatorDarkGrey: {borderBottomColor: colors.backgroundImage},
})
