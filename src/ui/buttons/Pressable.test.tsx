/*
 * Checks which of two presses count, by the time of the touch rather than of its report.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'

import {Pressable} from './Pressable'
import {PressArea} from './PressArea'

// The fake clock also drives `performance.now()`, from which `press` makes its timestamps.
jest.useFakeTimers()

/** Presses a button. A busy phone reports a press late, but with the time of the touch. */
const press = (name: string, lateMs = 0) =>
  fireEvent.press(screen.getByRole('button', {name}), {
    nativeEvent: {timestamp: performance.now() - lateMs},
  })

// In the second case the clock moves 600 ms, but the touch is dated 300 ms back, so it falls
// within the guard. "Batal" doesn't block "Bayar", as each area remembers its own last press.
test.each([
  {Area: Pressable, first: 'Bayar', apartMs: 300, presses: 1},
  {Area: Pressable, first: 'Bayar', apartMs: 300, lateMs: 300, presses: 1},
  {Area: Pressable, first: 'Bayar', apartMs: 600, presses: 2},
  {Area: Pressable, first: 'Batal', apartMs: 0, presses: 2},
  {Area: PressArea, first: 'Bayar', apartMs: 0, presses: 2},
])(
  '$Area.name: $first and, $apartMs ms later, Bayar count as $presses',
  async ({Area, first, apartMs, lateMs = 0, presses}) => {
    jest.advanceTimersByTime(10_000)
    const onPress = jest.fn()
    await render(
      <>
        <Area aria-label="Bayar" onPress={onPress} />
        <Area aria-label="Batal" onPress={onPress} />
      </>,
    )

    await press(first)
    jest.advanceTimersByTime(apartMs + lateMs)
    await press('Bayar', lateMs)

    expect(onPress).toHaveBeenCalledTimes(presses)
  },
)
