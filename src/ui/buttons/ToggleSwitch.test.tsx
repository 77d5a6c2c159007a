/*
 * Checks that a press only reports the wanted state, and that the switch changes once its owner
 * passes `isOn`.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'

import {ToggleSwitch} from './ToggleSwitch'

jest.useFakeTimers()

test('the switch asks for the other state and waits for its owner', async () => {
  const toggle = jest.fn()
  await render(<ToggleSwitch isOn={false} toggle={toggle} />)

  await fireEvent.press(screen.getByRole('switch'))
  expect(toggle.mock.calls).toEqual([[true]])
  // Still off: the press alone changed nothing.
  expect(screen.getByRole('switch', {name: 'Tutup'})).not.toBeChecked()

  await screen.rerender(<ToggleSwitch isOn toggle={toggle} />)
  expect(screen.getByRole('switch', {name: 'Buka'})).toBeChecked()
})
