/*
 * Tests the player through its labelled buttons, with a double in place of the native player.
 * `report` sends the double's events into the component, and the checks read the double's own
 * state and the statuses passed to `onStatusChange`.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'

import type {PlayerDouble} from '@/testing/doubles/media'

import {VideoPlayerView} from './VideoPlayerView'

const onStatusChange = jest.fn()
const view = (uri: string) => <VideoPlayerView uri={uri} onStatusChange={onStatusChange} />
const player = (): PlayerDouble => screen.getByTestId('videoTI').props.player
const report = (event: string, change: object) => act(async () => player().report(event, change))
const press = (label: string) => fireEvent.press(screen.getByLabelText(label))

beforeEach(() => {
  jest.useFakeTimers()
  onStatusChange.mockClear()
})
afterEach(() => jest.useRealTimers())

test('the controls drive the player, leave while it plays, and start an ended video anew', async () => {
  await render(view('https://contoh.test/a.mp4'))
  await report('statusChange', {status: 'readyToPlay', duration: 65})
  await press('Maju 10 detik')
  expect(player().currentTime).toBe(10)

  await press('Putar')
  // The wait matches the 3000 ms that the controls stay after playback starts.
  await act(async () => jest.advanceTimersByTime(3000))
  expect(screen.queryByLabelText('Jeda')).toBeNull()
  await press('Tampilkan kontrol video')
  await press('Jeda')
  expect(player().playing).toBe(false)

  // An idle player with a known duration has ended, not yet to begin, so the status stays ready
  // and "Putar" goes back to 0 before it plays.
  await report('statusChange', {status: 'idle', currentTime: 65})
  await press('Putar')
  expect(player()).toMatchObject({playing: true, currentTime: 0})
  expect(onStatusChange.mock.calls).toEqual([['loading'], ['ready']])
})

test('a failure is said and reported, and does not outlast its address', async () => {
  await render(view('https://contoh.test/a.mp4'))
  await report('statusChange', {status: 'error'})
  expect(screen.getByText('Video tidak dapat diputar')).toBeOnTheScreen()

  await screen.rerender(view('https://contoh.test/b.mp4'))
  await screen.rerender(view(''))
  // The second failure comes from the empty address alone, without an event from a player.
  expect(onStatusChange.mock.calls.flat()).toEqual(['loading', 'failed', 'loading', 'failed'])
})
