/*
 * Checks the text presets from two sides: `normalize` is run under several window sizes, and the
 * finished `fontType` table is tested for completeness and for single presets with special colours
 * or decorations.
 */
import {colors} from './colors'
import {fontType} from './fonts'

/**
 * The screen width is read once, when the modules load. So the registry is emptied first, the
 * window is set next, and `fonts` is loaded last to see it.
 */
function fontsOnPhone(width: number, scale: number) {
  jest.resetModules()
  const {Dimensions} = jest.requireActual<typeof import('react-native')>('react-native')
  Dimensions.set({window: {width, height: 800, scale, fontScale: 1}})
  return jest.requireActual<typeof import('./fonts')>('./fonts')
}

// For example, 64 at width 360 and scale 3 is 61.44, snaps to 61.33, rounds to 61 and loses 2,
// giving 59.
test.each([
  {width: 375, scale: 2, design: [10, 16, 64], drawn: [8, 14, 62]},
  {width: 360, scale: 3, design: [9, 12, 14, 26, 36, 64], drawn: [7, 10, 11, 23, 33, 59]},
  {width: 411.43, scale: 2.625, design: [16], drawn: [16]},
  {width: 480, scale: 3, design: [16], drawn: [18]},
  {width: 1280, scale: 2, design: [16], drawn: [17]},
])('sizes follow a window $width wide', ({width, scale, design, drawn}) => {
  expect(design.map(fontsOnPhone(width, scale).normalize)).toEqual(drawn)
})

test('each of the 167 presets has a size, a face and a colour', () => {
  const complete = Object.values(fontType).filter(
    each => each.fontSize > 0 && each.fontFamily && each.color,
  )
  expect(complete).toHaveLength(167)
})

test.each([
  ['fs14fw700Red', {color: colors.red, fontFamily: 'Rajdhani-Bold'}],
  ['fs12fw700Red', {color: colors.statusCanceled}],
  ['fs16fw400Netral4', {color: colors.neutral4}],
  ['fs18fw600darkGrey', {color: colors.darkGrey, fontFamily: 'Rajdhani-SemiBold'}],
  ['fs14fw400Error', {color: colors.red, fontStyle: 'italic'}],
  ['fs16fw400RedStrike', {color: colors.red, textDecorationLine: 'line-through'}],
] as const)('%s', (name, style) => {
  expect(fontType[name]).toMatchObject(style)
})
