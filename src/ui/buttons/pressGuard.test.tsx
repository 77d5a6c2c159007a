/*
 * Checks which of several quick presses reach the app when the screen changes between them. A
 * small shop passes on the name of each press that its controls let through, and then changes a
 * label, opens a dialog or switches the scene. The table lists presses with their times, and the
 * test body replays them on a fake clock and compares the names that came through.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {useState} from 'react'

import {changeScene} from '@/core/presses'

import {ModalView} from '../modal/ModalView'
import {Text} from '../Text'
import {PressArea} from './PressArea'

jest.useFakeTimers()

/** Each press changes what is on the screen. */
function Shop({onPress}: {onPress: (name: string) => void}) {
  const [last, setLast] = useState('')
  const [count, setCount] = useState(0)

  // Runs only for presses that were let through, so a refused one changes nothing on the screen.
  // 'Hub' changes the scene but removes no control, and 'Lunasi' opens the dialog 700 ms later,
  // without a further press.
  function press(name: string) {
    onPress(name)
    setLast(name)
    setCount(count + 1)
    if (name === 'Hub') changeScene()
    if (name === 'Lunasi') setTimeout(() => setLast('Bayar'), 700)
  }
  // A plain function, not a component: each control keeps its place in the tree, so a new label
  // updates the same `PressArea` instead of mounting another.
  const control = (label: string, role?: 'tab') => (
    <PressArea role={role} aria-label={label} onPress={() => press(label)} />
  )

  return (
    <>
      {control('Bayar')}
      {control('Lunasi')}
      {control(`Jumlah ${count}`)}
      {control(count > 0 ? `Pesan, ${count}` : 'Pesan')}
      {control(last === 'Suka' ? 'Batal suka' : 'Suka')}
      {control('Hub', 'tab')}
      {control('Akun', 'tab')}
      {count > 0 && <Text aria-label="Syarat" onPress={() => press('Syarat')} />}
      <ModalView visible={last === 'Bayar'} label="Pembayaran">
        {control('Lanjutkan')}
      </ModalView>
    </>
  )
}

/** `heardMs` is when the app is told of the press, which is later on a busy phone. */
type Presses = [ms: number, name: string, heardMs?: number][]

// A name is the label at the moment of the press: 'Jumlah 2' exists only after two counted
// presses. With 'Lunasi' at 0, the dialog opens at 700. A touch at 500 that is heard at 1000 finds
// the dialog there, but is refused because the finger came first.
test.each<{what: string; presses: Presses; counted: string[]}>([
  {
    what: 'what was there all along, as a stepper',
    presses: [
      [0, 'Jumlah 0'],
      [100, 'Jumlah 1'],
      [200, 'Bayar'],
    ],
    counted: ['Jumlah 0', 'Jumlah 1', 'Bayar'],
  },
  {
    what: 'what has got a count meanwhile',
    presses: [
      [0, 'Jumlah 0'],
      [100, 'Pesan, 1'],
    ],
    counted: ['Jumlah 0', 'Pesan, 1'],
  },
  {
    what: 'tab after tab',
    presses: [
      [0, 'Hub'],
      [100, 'Akun'],
    ],
    counted: ['Hub', 'Akun'],
  },
  {
    what: 'a screen that came back',
    presses: [
      [0, 'Hub'],
      [300, 'Bayar'],
    ],
    counted: ['Hub'],
  },
  {
    what: 'a new dialog',
    presses: [
      [0, 'Bayar'],
      [300, 'Lanjutkan'],
    ],
    counted: ['Bayar'],
  },
  {
    what: 'a new dialog, heard of late',
    presses: [
      [0, 'Bayar'],
      [300, 'Lanjutkan', 600],
    ],
    counted: ['Bayar'],
  },
  {
    what: 'a dialog that was not there yet',
    presses: [
      [0, 'Lunasi'],
      [500, 'Lanjutkan', 1000],
    ],
    counted: ['Lunasi'],
  },
  {
    what: 'a dialog under a hammering finger, which then pauses',
    presses: [
      [0, 'Bayar'],
      [400, 'Lanjutkan'],
      [800, 'Lanjutkan'],
      [1300, 'Lanjutkan'],
    ],
    counted: ['Bayar', 'Lanjutkan'],
  },
  {
    what: 'a dialog that a slow answer brings up',
    presses: [
      [0, 'Lunasi'],
      [800, 'Lanjutkan'],
      [1200, 'Lanjutkan'],
      [1800, 'Lanjutkan'],
    ],
    counted: ['Lunasi', 'Lanjutkan'],
  },
  {
    what: 'what a dialog has covered',
    presses: [
      [0, 'Bayar'],
      [600, 'Lanjutkan'],
      [900, 'Jumlah 2'],
    ],
    counted: ['Bayar', 'Lanjutkan'],
  },
  {
    what: 'a new link',
    presses: [
      [0, 'Jumlah 0'],
      [300, 'Syarat'],
    ],
    counted: ['Jumlah 0'],
  },
  {
    what: 'another label',
    presses: [
      [0, 'Suka'],
      [300, 'Batal suka'],
    ],
    counted: ['Suka'],
  },
])('presses on $what', async ({presses, counted}) => {
  const onPress = jest.fn()
  // Puts the presses of the previous row 10 seconds into the past, so that they don't count as
  // part of this row's quick series.
  jest.advanceTimersByTime(10_000)
  const startMs = performance.now()
  await render(<Shop onPress={onPress} />)

  for (const [ms, name, heardMs = ms] of presses) {
    // Advances by what is still missing until the press is heard, which also fires the shop's
    // timer on the way. The presses of a row must therefore be in the order in which they are
    // heard.
    await act(() => jest.advanceTimersByTime(startMs + heardMs - performance.now()))
    // The two times differ only for a late press: [300, 'Lanjutkan', 600] is touched at 300 and
    // heard at 600.
    const press = {timeStamp: performance.now(), nativeEvent: {timestamp: startMs + ms}}
    await fireEvent.press(screen.getByLabelText(name), press)
  }
  expect(onPress.mock.calls.flat()).toEqual(counted)
})
