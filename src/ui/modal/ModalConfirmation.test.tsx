/*
 * Renders a dialog whose right button is loading and whose left button has words but no handler,
 * then presses the button and the card in turn and counts the calls.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'

import {ModalConfirmation} from './ModalConfirmation'

jest.useFakeTimers()

test('a button needs its handler and works while loading; a press on the card closes', async () => {
  const close = jest.fn()
  const remove = jest.fn()
  await render(
    <ModalConfirmation
      visible
      onRequestClose={close}
      headerText="Hapus produk?"
      negativeText="Batal"
      positiveText="Hapus"
      positivePress={remove}
      positiveLoading
    />,
  )
  expect(screen.queryByText('Batal')).toBeNull()
  // The spinner has replaced these words, so the button is found by its label below.
  expect(screen.queryByText('Hapus')).toBeNull()

  await fireEvent.press(screen.getByRole('button', {name: 'Hapus'}))
  // One call with an empty argument list: the press event is not passed on.
  expect(remove.mock.calls).toEqual([[]])
  expect(close).not.toHaveBeenCalled()

  await fireEvent.press(screen.getByText('Hapus produk?'))
  expect(close.mock.calls).toEqual([[]])
})
