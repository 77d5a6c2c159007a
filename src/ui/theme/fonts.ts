/*
 * Builds the table of text presets once, at import. Each entry of `PRESET_COLORS` pairs a size and
 * weight with a list of colour words, and `presetsOf` turns it into one named style per word, with
 * the size scaled to the screen.
 */
import {PixelRatio, Platform} from 'react-native'

import {colors, type ColorKey} from './colors'
import {display} from './metrics'
import {COLOR_OF_PRESET, COLOR_OF_WORD, PRESET_COLORS, type TextType} from './textPresetTable'

export {colors, type TextType}

/** Each weight is a font of its own, so a style sets `fontFamily` and never `fontWeight`. */
export const fontFamily = {
  weight300: 'Rajdhani-Light',
  weight400: 'Rajdhani-Regular',
  weight500: 'Rajdhani-Medium',
  weight600: 'Rajdhani-SemiBold',
  weight700: 'Rajdhani-Bold',
  weight800: 'Rajdhani-Bold',
} as const

const DESIGN_WIDTH = 375

/** Scales a font size of the design to this screen. */
export function normalize(size: number) {
  const scaled = size * (display.screenWidth / DESIGN_WIDTH)
  // Snapping to a device pixel first can change the result: 16 on a column 430 wide is 18.35,
  // which at scale 2 snaps to 18.5 and rounds to 19, not 18.
  const rounded = Math.round(PixelRatio.roundToNearestPixel(scaled))
  return Platform.OS === 'ios' ? rounded : rounded - 2
}

type TextPreset = Readonly<{
  fontSize: number
  fontFamily: string
  color: string
  fontStyle?: 'italic'
  textDecorationLine?: 'line-through'
}>

const DECORATIONS: Partial<Record<string, Partial<TextPreset>>> = {
  fs14fw400Error: {fontStyle: 'italic'},
  fs16fw400RedStrike: {textDecorationLine: 'line-through'},
}

function colorOf(name: string, word: string) {
  const sameName = (word.charAt(0).toLowerCase() + word.slice(1)) as ColorKey
  // An entry for the whole preset name wins over one for the word. Without either, `DarkGrey`
  // means the colour `darkGrey`.
  return colors[COLOR_OF_PRESET[name] ?? COLOR_OF_WORD[word] ?? sameName]
}

function presetsOf([font, words]: [string, readonly string[]]) {
  // "fs14fw600" splits into "14" and "600".
  const [size, weight] = font.slice('fs'.length).split('fw')
  const face = {
    fontSize: normalize(Number(size)),
    fontFamily: fontFamily[`weight${weight}` as keyof typeof fontFamily],
  }
  return words.map(word => {
    const name = font + word
    // Decorations are spread last, so they could override the shared values.
    return [name, {...face, color: colorOf(name, word), ...DECORATIONS[name]}]
  })
}

/** The text presets, named "fs" + size + "fw" + weight + colour word. */
export const fontType: Readonly<Record<TextType, TextPreset>> = Object.fromEntries(
  Object.entries(PRESET_COLORS).flatMap(presetsOf),
)
