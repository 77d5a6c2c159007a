import {fireEvent, render, screen} from '@testing-library/react-native'

import {Pressable} from './Pressable'
import {PressArea} from './PressArea'

jest.useFakeTimers()

test.each([
  {Area: Pressable, first: 'Bayar', apartMs: 300, presses: 1},
  {Area: Pressable, first: 'Bayar', apartMs: 600, presses: 2},
  {Area: Pressable, first: 'Batal', apartMs: 0, presses: 2},
  {Area: PressArea, first: 'Bayar', apartMs: 0, presses: 2},
])(
  '$Area.name: $first and, $apartMs ms later, Bayar count as $presses',
  async ({Area, first, apartMs, presses}) => {
    const onPress = jest.fn()
    await render(
      <>
        <Area aria-label="Bayar" onPress={onPress} />
        <Area aria-label="Batal" onPress={onPress} />
      </>,
    )

    await fireEvent.press(screen.getByRole('button', {name: first}))
    jest.advanceTimersByTime(apartMs)
    await fireEvent.press(screen.getByRole('button', {name: 'Bayar'}))

    expect(onPress).toHaveBeenCalledTimes(presses)
  },
)
