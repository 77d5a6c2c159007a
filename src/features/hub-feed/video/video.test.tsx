/*
 * Checks which links leave the app, when a slow video is offered outside, and how the video screen
 * recovers from a failed load. The first tests draw the components alone and read the addresses
 * from the mocked `Linking.openURL`; those about waiting also use fake timers. The last one runs
 * the whole app against the sandbox.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Linking} from 'react-native'

import {TIMELINE_LISTS} from '@/core/api/endpoints'
import {aSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {openHubRoute} from '@/shared/hub/hubRoutes'
import type {PlayerDouble} from '@/testing/doubles/media'
import {perform, renderApp} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoPosts} from '../../../../sandbox/hub-feed/seed/demoPosts.ts'
import {OutsideVideoQuestion} from './OutsideVideoQuestion'
import {VideoPlayer} from './VideoPlayer'

const sandbox = setUpSandbox()
const CLIP = 'https://contoh.test/klip.mp4'

const press = (text: string) => fireEvent.press(screen.getByText(text))
const opened = () => jest.mocked(Linking.openURL).mock.calls.map(([url]) => url)

beforeEach(() => void jest.mocked(Linking.openURL).mockClear())

test.each([
  ['https://YouTu.be/a', ['https://YouTu.be/a']],
  ['www.youtube.com/watch?v=a', ['https://www.youtube.com/watch?v=a']],
  ['nuvexa://mp/cart?youtube', []],
  ['tel:123#https://youtube', []],
  ['', []],
])('only a web address is opened: "%s"', async (url, addresses) => {
  const onClose = jest.fn()
  await render(<OutsideVideoQuestion url={url} visible onClose={onClose} />)
  await press('Ya, Lanjutkan')

  expect(opened()).toEqual(addresses)
  // `onOpened` falls back to `onClose`, so one call means that the link was opened. No call means
  // that the dialog stays.
  expect(onClose).toHaveBeenCalledTimes(addresses.length)
  if (addresses.length === 0) expect(readCell(aSnackbar)?.text).toBe('Link tidak tersedia')
})

describe('a video that keeps loading', () => {
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
  const report = (status: string) =>
    act(() => {
      const player: PlayerDouble = screen.getByTestId('videoTI').props.player
      player.report('statusChange', {status})
    })

  beforeEach(() => void jest.useFakeTimers())
  afterEach(() => void jest.useRealTimers())

  test.each([
    ['Batal', 500, []],
    ['Ya, Lanjutkan', 5000, [CLIP]],
  ])('is offered outside; "%s" leaves after %i ms', async (answer, delayMs, addresses) => {
    const onLeave = jest.fn()
    await render(<VideoPlayer url={CLIP} onLeave={onLeave} />)
    await wait(30_000)
    await press(answer)
    // Stops one millisecond short of the delay, so that the next step shows the exact moment of
    // leaving.
    await wait(delayMs - 1)
    expect(onLeave).not.toHaveBeenCalled()

    await wait(1)
    expect(onLeave).toHaveBeenCalledTimes(1)
    expect(opened()).toEqual(addresses)
  })

  // The status comes after 29 seconds, just before the offer is due, and must cancel it for good.
  // A later "loading" doesn't start the wait again.
  test.each([[['readyToPlay', 'loading']], [['error']]])('is not after %j', async statuses => {
    await render(<VideoPlayer url={CLIP} onLeave={jest.fn()} />)
    await wait(29_000)
    for (const status of statuses) await report(status)
    await wait(60_000)
    expect(screen.queryByText('Mohon maaf')).toBeNull()
  })
})

test('a post that no feed has brought is loaded first, also at the second try', async () => {
  await renderApp({as: 'buyer'})
  // The query ties the fault to this post, because feeds use the same path. It strikes once, so
  // the retry gets through.
  sandbox.fail({path: TIMELINE_LISTS, query: {id: demoPosts.video}, cut: true, times: 1})
  await perform(() => openHubRoute('VideoDetail', {timelineId: demoPosts.video}))
  await fireEvent.press(await screen.findByText('Coba Lagi'))

  expect(await screen.findByTestId('videoTI')).toBeOnTheScreen()
})
