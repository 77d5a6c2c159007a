/*
 * Turns a preset name into the view and label styles of a button. A table of looks is assembled
 * from shared shapes and a few helper functions, then split by name into a map of view styles and
 * a map of text styles. `buttonLook` first exchanges the name if the button is disabled, then
 * reads both maps, each with its own fallback to "primary". The tables are built once, when the
 * module loads, so they hold the colors of that moment.
 */
import {Platform, type TextStyle, type ViewStyle} from 'react-native'

import {colors, type ColorKey} from '../theme/colors'
import {fontType, type TextType} from '../theme/fonts'
import {radius, spacings} from '../theme/metrics'

type Look = {view: ViewStyle; label?: TextStyle}

const base = {borderRadius: radius.round12, alignItems: 'center', justifyContent: 'center'} as const
const small = {...base, padding: spacings.space4}
/**
 * The only shape with a margin: in a column it takes up 35 + 2 * 8 = 51.
 */
const h35 = {...base, height: 35, marginVertical: 8, paddingHorizontal: 10}
const h42 = {...base, height: 42, paddingHorizontal: 15}
const h48 = {...base, height: 48, paddingHorizontal: 15}
const h50 = {...base, height: 50, paddingHorizontal: 20}

/**
 * Also serves each look that names no text type, since `buttonLook` then falls back to the label
 * of "primary".
 */
const smallLabel = {paddingHorizontal: spacings.space8, color: colors.white}

/**
 * Leaves out `shadowColor`, which `glowing` sets to the same color as the fill.
 */
const glow = {
  shadowOffset: {width: 0, height: 1},
  // At full strength, the shadow would glare in a browser. Android ignores it and draws
  // `elevation`.
  shadowOpacity: Platform.OS === 'web' ? 0.3 : 0.8,
  shadowRadius: 8,
  elevation: 12,
}

/**
 * Without a text type, `label` stays undefined, and the look gets no entry in `textPresets`.
 */
const look = (view: ViewStyle, label?: TextType): Look => ({view, label: label && fontType[label]})

const flat = (shape: ViewStyle, fill: ColorKey, label?: TextType) =>
  look({...shape, backgroundColor: colors[fill]}, label)

const glowing = (shape: ViewStyle, fill: ColorKey, label?: TextType) =>
  flat({...shape, ...glow, shadowColor: colors[fill]}, fill, label)

/**
 * The border lies within the fixed height: `h48` with a border of 3 leaves 42 for the content.
 */
const outlined = (shape: ViewStyle, border: ColorKey, borderWidth: number, label?: TextType) =>
  flat({...shape, borderWidth, borderColor: colors[border]}, 'transparent', label)

/**
 * `satisfies` checks each look but keeps the literal keys, from which `LookName` is derived. With
 * a plain `Record<string, Look>` annotation, a misspelt preset would compile. The number in a name
 * need not be the height: the button40 looks are built on `h42`.
 */
const LOOKS = {
  primary: {...flat(small, 'primaryPurple'), label: smallLabel},
  link: {
    view: {...base, padding: 0, alignItems: 'flex-start'},
    label: {padding: 0, color: colors.primaryPurple},
  },
  disable: {...flat(small, 'neutral'), label: smallLabel},
  button40activesuccess: glowing(h42, 'primary', 'fs14fw700White'),
  button40inactivesuccess: glowing(h42, 'border', 'fs14fw700White'),
  button40blueMarket: glowing(h42, 'blueMarket', 'fs14fw600White'),
  button40GreenPrimary: glowing(h42, 'primary', 'fs14fw600White'),
  button40darkGreyBorder: outlined(h42, 'textField', 1, 'fs14fw600White'),
  button40whiteBorder: outlined(h42, 'white', 1, 'fs14fw600White'),
  button40GreenBorder: outlined(h42, 'primary', 1, 'fs14fw600White'),
  button40RedBorder: outlined(h42, 'statusCanceled', 1, 'fs14fw600White'),
  button40GreenBorderPrimay: outlined(h42, 'primary', 1, 'fs14fw600Primary'),
  button48active: glowing(h48, 'primaryPurple', 'fs14fw700White'),
  button48activeBig: glowing(h48, 'primaryPurple', 'fs16fw700White'),
  button48lightBlue: glowing(h48, 'lightBlue', 'fs16fw700White'),
  button48blueMarket: glowing(h48, 'blueMarket', 'fs16fw700White'),
  button48activesuccess: glowing(h48, 'primary', 'fs14fw700White'),
  button48primaryBorder: outlined(h48, 'primary', 0.8, 'fs16fw700Primary'),
  button48whiteBorder: outlined(h48, 'white', 0.8),
  button48darkGreyBorder: outlined(h48, 'textField', 0.8, 'fs16fw700DarkGrey'),
  button48activewarn: glowing(h48, 'red', 'fs14fw700White'),
  button48inactiveBig: flat(h48, 'border', 'fs16fw700White'),
  button48inactive: flat(h48, 'border', 'fs14fw700White'),
  button48cancel: flat(h48, 'white', 'fs16fw700Cancel'),
  button50active: glowing(h50, 'primaryPurple', 'fs18fw800White'),
  button50activeseconday: flat(
    {...h50, borderWidth: 0.8, borderColor: colors.primaryPurple},
    'white',
    'fs18fw800Primary',
  ),
  button50activesuccess: glowing(h50, 'primary', 'fs18fw800White'),
  button50blue: glowing(h50, 'statusProcedTransaction', 'fs18fw800White'),
  button50lightBlue: glowing(h50, 'lightBlue', 'fs18fw800White'),
  button50marketplaceHeader: glowing(h50, 'marketplaceHeader'),
  button50blueMarket: glowing(h50, 'blueMarket', 'fs18fw800White'),
  button50activewarn: glowing(h50, 'red', 'fs18fw800White'),
  button50yellow: glowing(h50, 'textWarning', 'fs18fw800White'),
  button50whiteBorder: outlined(h50, 'white', 0.8),
  button50inactive: flat(h50, 'border', 'fs18fw800White'),
  circle: glowing(h50, 'backgroundImage', 'fs16fw600White'),
  buttonComplaint: glowing(h48, 'statusWaiting'),
  button48border: outlined(h48, 'primaryPurple', 3, 'fs14fw700PrimaryPurple'),
  button35: glowing(h35, 'primaryPurple', 'fs14fw600White'),
  button35inactive: glowing(h35, 'border', 'fs14fw600White'),
  button35Cancel: glowing(h35, 'statusCanceled', 'fs14fw600White'),
  button35RedBorder: outlined(h35, 'red', 3, 'fs14fw600Red'),
  button35CancelBorder: outlined(h35, 'statusCanceled', 3, 'fs14fw600StatusCancel'),
  button35border: outlined(h35, 'primaryPurple', 3, 'fs14fw600PrimaryPurple'),
  button35borderGreen: outlined(h35, 'primary', 3),
  button35borderWhite: outlined(h35, 'white', 3, 'fs14fw600White'),
  button35borderDarkGrey: outlined(h35, 'darkGrey', 3, 'fs14fw600White'),
  button35activesuccess: glowing(h35, 'primary', 'fs14fw600White'),
  button35activewarn: glowing(h35, 'red', 'fs14fw600White'),
} satisfies Record<string, Look>

type LookName = keyof typeof LOOKS

/** "button40" has no look of its own: `buttonLook` falls back to "primary". */
export type ButtonPreset = LookName | 'button40'

const looks = Object.entries<Look>(LOOKS)

/**
 * Partial, because a string may name no look. 'button40' yields undefined here, and the type makes
 * the reader provide for that.
 */
export const viewPresets: Partial<Record<string, ViewStyle>> = Object.fromEntries(
  looks.map(([name, {view}]) => [name, view]),
)

/**
 * Looks without a label are left out: 'button48whiteBorder' has a view above, but no entry here.
 */
export const textPresets: Partial<Record<string, TextStyle>> = Object.fromEntries(
  looks.flatMap(([name, {label}]) => (label ? [[name, label]] : [])),
)

/**
 * A preset that is missing here turns into 'button48inactive' while disabled, whatever its own
 * shape. An entry is what lets 'button35' stay 35 high.
 */
const WHILE_DISABLED: Partial<Record<ButtonPreset, LookName>> = {
  button50active: 'button50inactive',
  button50activesuccess: 'button50inactive',
  button48activeBig: 'button48inactiveBig',
  button35: 'button35inactive',
  button35activesuccess: 'button35inactive',
  button40: 'button40inactivesuccess',
  button40activesuccess: 'button40inactivesuccess',
}

export function buttonLook(preset: ButtonPreset, isDisabled: boolean) {
  // The exchange comes before the lookup, so 'button40' does get a look of its own while disabled:
  // 'button40inactivesuccess'.
  const name = isDisabled ? (WHILE_DISABLED[preset] ?? 'button48inactive') : preset
  // View and label can come from different looks: 'button50whiteBorder' keeps its own view, but
  // takes the label of "primary".
  return {
    view: viewPresets[name] ?? viewPresets.primary,
    label: textPresets[name] ?? textPresets.primary,
  }
}
