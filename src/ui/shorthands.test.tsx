/*
 * Renders a box and a text with style props, and checks which values count and which of two
 * competing props wins.
 */
import {render, screen} from '@testing-library/react-native'

import {PaddedView} from './PaddedView'
import {Text} from './Text'
import {colors} from './theme/colors'

// `toHaveStyle` compares just the styles listed. The box's own padding is 4 by 8: a 0 replaces it,
// while `false` counts as not given and leaves the 8.
test.each([
  ['the usual padding', {}, {paddingHorizontal: 4, paddingVertical: 8}],
  ['0 takes part', {paddingHorizontal: 0}, {paddingHorizontal: 0}],
  ['false does not', {paddingVertical: false}, {paddingVertical: 8}],
  ['column beats row', {column: true, row: true}, {flexDirection: 'column'}],
  [
    'a separator is 1 wide',
    {separator: true, borderBottomWidth: 3},
    {borderBottomWidth: 1, borderBottomColor: colors.grey},
  ],
  ['style wins', {style: {paddingVertical: 1}, paddingVertical: 2}, {paddingVertical: 1}],
] as const)('View: %s', async (_name, props, style) => {
  await render(<PaddedView {...props} />)
  expect(screen.getByTestId('customView')).toHaveStyle(style)
})

// The size 'm' stands for a vertical padding of 6, which an explicit `paddingVertical` of 10
// overrides.
test.each([
  [{right: true, center: true}, {textAlign: 'right'}],
  [{lineThrough: true, underline: true}, {textDecorationLine: 'line-through'}],
  [{verticalSpace: 'm'}, {paddingVertical: 6}],
  [{paddingVertical: 10, verticalSpace: 'm'}, {paddingVertical: 10}],
] as const)('Text with %j', async (props, style) => {
  await render(<Text {...props} />)
  expect(screen.getByTestId('customText')).toHaveStyle(style)
})

// The name must come from the content even when a test ID is set.
test('a screen reader hears the words of a text, not its test id', async () => {
  await render(<Text testID="priceTI">Rp10.000</Text>)
  expect(screen.getByTestId('priceTI')).toHaveAccessibleName('Rp10.000')
})
