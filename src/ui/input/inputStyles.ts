/*
 * Turns the look of an input and its focus into style lists for the row, the prefix, the input and
 * the eye. The lists are joined from conditions, and a condition that fails leaves `false` or
 * `undefined`, which React Native skips. A later style wins over an earlier one, so the order
 * within a list decides what prevails.
 */
import {StyleSheet} from 'react-native'

import {noFocusRing} from '../browserManners'
import {colors} from '../theme/colors'
import {fontType} from '../theme/fonts'
import {radius, spacings} from '../theme/metrics'

export type InputLook = {
  disabled?: boolean
  /** Draws "+62" before the text. */
  countryCode?: boolean
  /** Hides the text and draws the eye that shows it. */
  secureTextEntry?: boolean
  /** A visible border that lights up while the field has the focus. */
  borderActive?: boolean
  /**
   * Brings a border of its own, even without `borderActive`.
   */
  transparent?: boolean
  /**
   * Clears the background of the eye alone, not that of the input.
   */
  transparentPasswordViewer?: boolean
  /** The look of the search box in a screen's header. */
  headerContainer?: boolean
  smallPadding?: boolean
  /**
   * Takes the border from the input alone, also while it has the focus. The prefix and the eye
   * keep theirs.
   */
  removeBorder?: boolean
  /**
   * Comes after the disabled look, so it also colours a disabled input.
   */
  backgroundColor?: string
}

/** Makes the "+62", the input and the password's eye look like one box. */
export function inputStyles(look: InputLook, isFocused: boolean) {
  const {countryCode, secureTextEntry, borderActive, backgroundColor} = look
  // The input is rounded only where nothing adjoins it. With `countryCode` alone, the prefix has
  // the round left corners and the input the right ones.
  const corners = [!countryCode && styles.roundLeft, !secureTextEntry && styles.roundRight]
  const border = borderActive && (isFocused ? styles.focusedBorder : styles.border)
  // Without a colour there is no style at all, so the backgrounds set earlier stay.
  const fill = backgroundColor ? {backgroundColor} : undefined

  // Where two parts meet, both drop the edge between them. A focused password field with
  // `borderActive` gets `focusedBorder` without its right edge, and the eye gets the same without
  // its left one, so one line runs around both. The prefix has a border only during focus, which
  // is why the input gives up its left edge only then.
  return {
    row: [styles.row, isFocused && styles.focusedRow, corners],
    fill,
    input: [
      styles.input,
      look.transparent ? [styles.transparent, styles.border] : styles.filled,
      look.smallPadding && styles.smallPadding,
      look.headerContainer && styles.inHeader,
      corners,
      border,
      secureTextEntry && (borderActive || isFocused) && styles.openRight,
      countryCode && isFocused && styles.openLeft,
      look.disabled && styles.disabled,
      fill,
      look.removeBorder && styles.noBorder,
    ],
    prefix: [styles.side, styles.roundLeft, isFocused && border, styles.openRight],
    eye: [
      styles.side,
      styles.roundRight,
      look.transparentPasswordViewer && styles.clear,
      border,
      styles.openLeft,
    ],
  }
}

/**
 * In a browser, `minWidth: 0` lets the input become narrower than its natural width, so that the
 * prefix and the eye still fit in the row.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', borderColor: colors.textField},
  focusedRow: {borderColor: colors.borderActive},
  input: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space10,
    ...noFocusRing,
  },
  filled: {...fontType.fs16fw400White, backgroundColor: colors.backgroundProduct},
  transparent: {...fontType.fs16fw500White, backgroundColor: colors.transparent},
  smallPadding: {paddingHorizontal: spacings.space15, paddingVertical: spacings.space5},
  inHeader: {
    backgroundColor: colors.backgroundImage,
    paddingLeft: spacings.space36,
    paddingVertical: spacings.space5,
  },
  disabled: {
    ...fontType.fs16fw400DarkGrey,
    backgroundColor: colors.textField,
    borderColor: colors.darkGrey,
  },
  side: {
    paddingHorizontal: spacings.space10,
    justifyContent: 'center',
    backgroundColor: colors.textField,
  },
  clear: {backgroundColor: colors.transparent},
  roundLeft: {borderTopLeftRadius: radius.round7, borderBottomLeftRadius: radius.round7},
  roundRight: {borderTopRightRadius: radius.round7, borderBottomRightRadius: radius.round7},
  border: {borderWidth: spacings.space3, borderColor: colors.textField},
  focusedBorder: {borderWidth: spacings.space4, borderColor: colors.borderActive},
  openLeft: {borderLeftWidth: 0},
  openRight: {borderRightWidth: 0},
  noBorder: {borderWidth: 0},
})
