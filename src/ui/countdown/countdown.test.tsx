/*
 * Checks both countdowns against a fake clock that starts at noon, UTC+7. The tests read the
 * digits on the screen, let time pass and read them again.
 */
import {act, render, screen} from '@testing-library/react-native'

import {ProcessingCountdown} from '@/shared/order/ProcessingCountdown'
import {phone} from '@/testing/doubles/phone'

import {CounterTimer} from './CounterTimer'

beforeEach(() => jest.useFakeTimers({now: new Date('2025-01-31T12:00:00+07:00')}))
afterEach(() => jest.useRealTimers())

/**
 * Joins the texts that consist only of digits, in the order of the screen, and so skips units such
 * as "Hari".
 */
const digits = () =>
  screen
    .getAllByText(/^\d+$/)
    .map(text => text.props.children)
    .join(':')
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000))

test('it ticks, and reads the clock again when the app returns to the front', async () => {
  await render(<CounterTimer endTime="2025-02-01 13:01:01" />)
  expect(digits()).toBe('01:01:01:01')
  await wait(2)
  expect(digits()).toBe('01:01:00:59')

  await act(() => phone.setAppState('background'))
  // Moves the clock by ten minutes without firing a timer, so the new digits can't come from
  // ticks.
  jest.setSystemTime(Date.now() + 10 * 60_000)
  await act(() => phone.setAppState('active'))
  expect(digits()).toBe('01:00:50:59')
})

test('it rests at zero after its end, and follows an end time that comes later', async () => {
  await render(<CounterTimer endTime="2025-01-31 11:00:00" />)
  expect(digits()).toBe('00:00:00:00')

  await screen.rerender(<CounterTimer endTime="2025-01-31 12:00:30" />)
  await wait(1)
  expect(digits()).toBe('00:00:00:29')

  await screen.rerender(<CounterTimer endTime="" />)
  expect(screen.toJSON()).toBeNull()
})

// 12:02:05 is 125 seconds after noon, shown as 2:5 without padding. The 200 seconds run past the
// end, yet it stays at 0:0.
test('the processing time counts minutes and seconds down to 0', async () => {
  await render(<ProcessingCountdown until="31-01-2025 12:02:05" />)
  expect(digits()).toBe('2:5')
  await wait(200)
  expect(digits()).toBe('0:0')
})
