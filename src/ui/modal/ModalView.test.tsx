/*
 * Tests the sheet together with the layers around it: the ways to close it, its title row, where a
 * snackbar appears and which layer makes room for the keyboard. `SnackbarHost` and `KeyboardRoom`
 * are rendered beside the sheets, so that opening or closing a sheet shows the hand-over between
 * it and the app below.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {showSnackbar} from '@/core/snackbar'

import {SnackbarHost} from '../feedback/SnackbarHost'
import {KeyboardRoom} from '../layout/KeyboardRoom'
import {ModalView} from './ModalView'

jest.useFakeTimers()

const byId = (id: string) => screen.getAllByTestId(id, {includeHiddenElements: true})

// A centred sheet has a backdrop above and below it, so the cross, two backdrops and the back key
// make 1 + 2 + 1 = 4 closings.
test.each([
  {disabledBack: false, closings: 4},
  {disabledBack: true, closings: 0},
])(
  'cross, both backdrops and back key with disabledBack $disabledBack',
  async ({disabledBack, closings}) => {
    const close = jest.fn()
    await render(
      <ModalView
        visible
        isCenter
        headerText="Menu"
        disabledBack={disabledBack}
        onRequestClose={close}
      />,
    )

    for (const control of [...byId('ModalViewCloseTI'), ...byId('ModalViewBackdropTI')]) {
      await fireEvent.press(control)
    }
    // Stands for the back key, which Android reports through the modal's `onRequestClose`.
    await act(() => screen.root?.props.onRequestClose())

    expect(close).toHaveBeenCalledTimes(closings)
  },
)

test('`header` leaves out the title and the cross', async () => {
  await render(<ModalView visible header headerText="Menu" />)
  expect(screen.queryByText('Menu')).toBeNull()
  expect(screen.queryByTestId('ModalViewCloseTI')).toBeNull()
})

test('a snackbar is drawn once, in the uppermost sheet, and outlives it', async () => {
  const app = (openSheets: number) => (
    <>
      <ModalView visible={openSheets > 0} headerText="Luar">
        <ModalView visible={openSheets > 1} headerText="Dalam" />
      </ModalView>
      <SnackbarHost />
    </>
  )
  await render(app(2))
  await act(() => showSnackbar('Tersimpan'))
  const [innerSheet] = screen.container.queryAll(node => node.props['aria-label'] === 'Dalam')
  // `getByText` throws on a second match, so this line also proves that the snackbar is drawn
  // once.
  expect(innerSheet).toContainElement(screen.getByText('Tersimpan'))

  // Both sheets close in one step, and the snackbar has to move to the host below.
  await screen.rerender(app(0))
  expect(screen.getByText('Tersimpan')).toBeOnTheScreen()
})

test('only the uppermost layer makes room for the keyboard', async () => {
  const rooms = () =>
    screen.container
      .queryAll(({props}) => 'automaticOffset' in props)
      .map(({props}) => props.enabled)
  const app = (isOpen: boolean) => (
    <>
      <KeyboardRoom />
      <ModalView visible={isOpen} headerText="PIN" />
    </>
  )
  await render(app(true))
  // The rooms are listed in tree order: the app's own is off while the sheet's is on.
  expect(rooms()).toEqual([false, true])
  await screen.rerender(app(false))
  expect(rooms()).toEqual([true])
})
