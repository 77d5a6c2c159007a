import {Dimensions, Platform} from 'react-native'

// prettier-ignore
const WHOLE_SPACINGS = [
  0, 1, 2, 3, 4, 5, 6, 7, 8, 10, 12, 13, 14, 15, 16, 18, 20, 21, 22,
  23, 24, 25, 26, 27, 28, 30, 32, 35, 36, 38, 40, 42, 44, 45, 46, 48, 50, 52,
  54, 55, 56, 58, 60, 62, 65, 66, 69, 70, 72, 74, 80, 84, 86, 88, 89, 90, 92,
  96, 100, 110, 115, 120, 125, 128, 130, 132, 135, 140, 150, 155, 158, 160, 162, 170, 175, 180,
  183, 186, 190, 200, 209, 220, 225, 230, 234, 250, 260, 270, 275, 300, 335, 400, 500,
] as const

const RADII = [4, 5, 7, 8, 10, 12, 13, 15, 16, 18, 20, 30, 45, 50] as const

function scale<Prefix extends string, Step extends number>(prefix: Prefix, steps: readonly Step[]) {
  const entries = steps.map(step => [`${prefix}${step}`, step])
  return Object.fromEntries(entries) as Readonly<Record<`${Prefix}${Step}`, number>>
}

/** Lengths in points: `space16` is 16. */
export const spacings = {
  ...scale('space', WHOLE_SPACINGS),
  spaceMin10: -10,
  space2p5: 2.5,
  space3p5: 3.5,
  space7p5: 7.5,
  space12p8: 12.8,
  space13p5: 13.5,
  space17p5: 17.5,
  space19p5: 19.5,
} as const

export const radius = scale('round', RADII)

const MAX_COLUMN_WIDTH = 430
/**
 * On a device up to this wide, the app fills the screen: a column of `MAX_COLUMN_WIDTH` would leave
 * thin margins, which look like a fault.
 */
const WIDEST_PHONE = 500

const {width: windowWidth, height: screenHeight} = Dimensions.get('window')
const isBrowser = Platform.OS === 'web'
const isPhone = !isBrowser && windowWidth <= WIDEST_PHONE
const screenWidth = isPhone ? windowWidth : Math.min(windowWidth, MAX_COLUMN_WIDTH)

/** Centres the app on wide screens. */
export const appColumn = {
  flex: 1,
  width: '100%',
  maxWidth: isBrowser ? MAX_COLUMN_WIDTH : screenWidth,
  alignSelf: 'center',
  overflow: 'hidden',
} as const

/**
 * The size of the app when it started. Turning the phone or resizing the window doesn't change it.
 */
export const display = {
  screenWidth,
  screenHeight,
  halfScreenWidth: screenWidth / 2,
  halfScreenHeight: screenHeight / 2,
  twoPointFiveWidth: screenWidth / 2.5,
} as const

export const percentOfWidth = (percent: number) => (screenWidth * percent) / 100

export const percentOfHeight = (percent: number) => (screenHeight * percent) / 100
