import {PixelRatio, StyleSheet, type TextStyle} from 'react-native'

import {colors} from '@/ui/theme/colors'
import {fontType, type TextType} from '@/ui/theme/fonts'
import {percentOfWidth, radius, spacings} from '@/ui/theme/metrics'

/** The width of a card in a row that scrolls sideways. */
export const RAIL_CARD_WIDTH = spacings.space132

/** A text preset with a fixed height, so that long, short and empty texts take the same room. */
export type Line = {type: TextType; style: TextStyle & {height: number}}

const LINE_SPACING = 1.3

function line(type: TextType, lines = 1): Line {
  const lineHeight = Math.round(fontType[type].fontSize * LINE_SPACING)
  const height = Math.ceil(lineHeight * lines * PixelRatio.getFontScale())
  return {type, style: StyleSheet.create({line: {lineHeight, height}}).line}
}

const styles = StyleSheet.create({
  card: {backgroundColor: colors.backgroundImage, borderRadius: radius.round8},
  rounder: {borderRadius: radius.round12},
  narrow: {width: RAIL_CARD_WIDTH},
  // The picture has rounded corners of its own. Clipping the whole card would cost time in every
  // frame.
  picture: {
    width: '100%',
    borderTopLeftRadius: radius.round8,
    borderTopRightRadius: radius.round8,
    // Lighter than the card and the screen behind it, so that the picture's place shows while it
    // loads.
    backgroundColor: colors.backgroundPicture,
  },
  square: {aspectRatio: 1},
  upright: {aspectRatio: 158 / 180},
  wide: {
    height: percentOfWidth(43) / 2,
    borderTopLeftRadius: radius.round12,
    borderTopRightRadius: radius.round12,
  },
  tightBody: {padding: spacings.space6, gap: spacings.space1},
  body: {padding: spacings.space8, gap: spacings.space2},
})

// No text preset here is smaller than 12, since Android draws texts 2 points smaller than their
// preset.
const compact = {
  /**
   * Detailed cards show the service labels and the processing time, the others the store's name.
   */
  isDetailed: false,
  card: [styles.card],
  picture: [styles.picture, styles.square],
  body: styles.tightBody,
  name: line('fs14fw700White'),
  brand: line('fs12fw400Black50'),
  store: line('fs12fw400White'),
  oldPrice: line('fs12fw400DarkGrey'),
  price: line('fs14fw700Primary'),
  facts: line('fs12fw400White'),
  tag: line('fs12fw400White'),
}

const brandGrid = {
  ...compact,
  picture: [styles.picture, styles.upright],
  body: styles.body,
  brand: line('fs14fw600DarkGrey'),
  store: line('fs12fw500White'),
  price: line('fs16fw700Primary'),
}

const revamp = {
  ...compact,
  isDetailed: true,
  card: [styles.card, styles.rounder],
  picture: [styles.picture, styles.wide],
  body: styles.body,
  name: line('fs16fw700White', 2),
  brand: line('fs14fw600Black50'),
  oldPrice: line('fs14fw600DarkGrey'),
  price: line('fs16fw700Primary'),
  facts: line('fs14fw600DarkGrey'),
  tag: line('fs14fw700White'),
}

const rail = {...revamp, card: [...revamp.card, styles.narrow]}

export const LOOKS = {compact, brandGrid, revamp, rail}

export type ProductTileVariant = keyof typeof LOOKS
export type Look = (typeof LOOKS)[ProductTileVariant]
