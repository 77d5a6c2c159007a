/*
 * Checks how a button's props combine into its look, and when it takes presses. The styles are
 * read from the rendered box and label.
 */
import {render, screen, userEvent} from '@testing-library/react-native'

import {colors} from '../theme/colors'
import {fontType} from '../theme/fonts'
import {Button} from './Button'

// The preset's font wins over `textType`: the sixth case asks for `fs14fw600White` and still gets
// `fs18fw800White`. In the last one, the label stays white although `textType` is red.
test.each([
  [{}, {height: 50, backgroundColor: colors.primaryPurple}, fontType.fs18fw800White],
  [{disabled: true}, {height: 50, backgroundColor: colors.border}, fontType.fs18fw800White],
  [{preset: 'button35border', disabled: true}, {height: 48}, fontType.fs14fw700White],
  [{preset: 'button40activesuccess', disabled: true}, {height: 42}, fontType.fs14fw700White],
  [{preset: 'button40'}, {padding: 4}, {color: colors.white, paddingHorizontal: 8}],
  [{textType: 'fs14fw600White'}, {height: 50}, fontType.fs18fw800White],
  [
    {preset: 'button35borderGreen', textType: 'fs14fw600Red'},
    {borderWidth: 3},
    fontType.fs14fw600White,
  ],
] as const)('the look of %j', async (props, box, label) => {
  await render(<Button text="Bayar" {...props} />)
  expect(screen.getByRole('button')).toHaveStyle(box)
  expect(screen.getByText('Bayar')).toHaveStyle(label)
})

test('a loading button keeps its name and takes presses; a disabled one does not', async () => {
  const onPress = jest.fn()
  await render(<Button text="Bayar" loading onPress={onPress} />)
  // The spinner has replaced the text, so the name found below can only come from `aria-label`.
  expect(screen.queryByText('Bayar')).toBeNull()
  await userEvent.press(screen.getByRole('button', {name: 'Bayar', busy: true}))

  await screen.rerender(<Button text="Bayar" disabled onPress={onPress} />)
  await userEvent.press(screen.getByRole('button'))

  // The one call is from the loading button; the disabled one adds none.
  expect(onPress).toHaveBeenCalledTimes(1)
})
