/*
 * Draws single feed cards against the sandbox and checks what a member sees and can press. A post
 * is loaded by the real task and then changed in its cell, so a test names just the fields it is
 * about. Later changes to the cells or the clock must reach the card without a new render by the
 * test. The rule that decides whether a text needs measuring is checked directly.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {Linking} from 'react-native'

import {aProfileData} from '@/core/member/cells'
import {profileTask} from '@/core/member/tasks'
import {aSnackbar} from '@/core/snackbar'
import {readCell, writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {phone} from '@/testing/doubles/phone'
import {perform} from '@/testing/renderApp'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoPosts} from '../../../../sandbox/hub-feed/seed/demoPosts.ts'
import {changePost} from '../state/posts'
import {timelineDetailTask} from '../state/timelineState'
import type {TimelinePost} from '../state/types'
import {mayExceedLines} from './rules'
import {TimelinePostCard} from './TimelinePostCard'

setUpSandbox()
// The mock is shared by the tests, and calls left from an earlier one would break the check that
// nothing has opened yet.
beforeEach(() => jest.mocked(Linking.openURL).mockClear())
afterEach(() => jest.useRealTimers())

/**
 * The change follows the awaited load, so it is laid over the post from the sandbox.
 */
async function hold(id: string, change: Partial<TimelinePost> = {}) {
  await runTask(timelineDetailTask, id)
  changePost(writeCell, id, change)
}

async function renderCard(id: string, change?: Partial<TimelinePost>) {
  signInAs('buyer')
  await hold(id, change)
  await render(<TimelinePostCard id={id} />)
}

/**
 * Nothing measures text in these tests, so the number of lines is reported by hand. The lines
 * themselves are empty objects.
 */
const layOut = (text: string, count: number) =>
  fireEvent(screen.getByText(text), 'textLayout', {nativeEvent: {lines: Array(count).fill({})}})

const long = 'panjang '.repeat(30).trim()
const fiveLines = 'pendek '.repeat(25).trim()

// A cut text reports just its five visible lines, so the second report must not undo the cut. The
// new id then reuses the opened card, and a text of exactly five lines gets neither button.
test('a text of over five lines is cut, and a recycled card does not stay open', async () => {
  await renderCard(demoPosts.longText, {description: long})
  await layOut(long, 6)
  await layOut(long, 5)
  expect(screen.getByText(long)).toHaveProp('numberOfLines', 5)

  await fireEvent.press(screen.getByText('Selengkapnya'))
  expect(screen.getByText(long)).not.toHaveProp('numberOfLines')
  expect(screen.getByText('Lebih sedikit')).toBeOnTheScreen()

  await hold(demoPosts.mention, {description: fiveLines})
  await screen.rerender(<TimelinePostCard id={demoPosts.mention} />)
  await layOut(fiveLines, 5)
  expect(screen.queryByText(/Selengkapnya|Lebih sedikit/)).toBeNull()
})

// Blank lines count: the third text has seven characters but six lines. The last one has no line
// break at all, but is long enough to wrap.
test.each([
  ['Ada yang masih bangun?', false],
  ['1\n2\n3\n4\n5', false],
  ['1\n\n\n\n\n6', true],
  ['W'.repeat(101), true],
])('%j needs measuring: %s', (text, needsIt) => {
  expect(mayExceedLines(text, 5)).toBe(needsIt)
})

// `getAllByLabelText` gives the photos in the order of the tree, and `getByLabelText` throws if a
// label is missing or appears twice. Together they prove the order and that no photo is repeated.
test.each([1, 2, 3, 4, 5])('the grid of %i photos has each once, in order', async count => {
  const media_list = Array.from({length: count}, (_, place) => ({
    type: 'Image',
    url: `https://contoh.test/${place}.jpg`,
  }))
  await renderCard(demoPosts.mention, {media_list})

  expect(screen.getAllByLabelText(/^Foto/)).toEqual(
    media_list.map((_, place) => screen.getByLabelText(`Foto ${place + 1} dari ${count}`)),
  )
})

// The scheme is added for opening only, so the link is still found by the text as it was written.
test('a link without a scheme opens as https', async () => {
  await renderCard(demoPosts.mention, {description: 'lihat www.contoh.test/a ya'})
  await fireEvent.press(screen.getByText('www.contoh.test/a'))

  expect(Linking.openURL).toHaveBeenCalledWith('https://www.contoh.test/a')
})

// The word "youtube" in a query or a fragment is enough to bring up the question. After the member
// agrees, the scheme decides: `https` opens, the other two give a message.
test.each([
  ['https://YouTu.be/a', [['https://YouTu.be/a']], undefined],
  ['nuvexa://mp/cart?youtube', [], 'Link tidak tersedia'],
  ['tel:123#youtube', [], 'Link tidak tersedia'],
])('the video %s is asked about, and opens only as a web page', async (url, opened, message) => {
  await renderCard(demoPosts.video, {media_list: [{type: 'Video', url}]})
  await fireEvent.press(screen.getByLabelText('Putar video'))
  expect(Linking.openURL).not.toHaveBeenCalled()
  await fireEvent.press(screen.getByText('Ya, Lanjutkan'))

  await waitFor(() => expect(jest.mocked(Linking.openURL).mock.calls).toEqual(opened))
  expect(readCell(aSnackbar)?.text).toBe(message)
})

// `reported` swaps the card for the thanks, which has no buttons. When it is false again, the post
// returns with its note.
test('a report is thanked for, and afterwards noted on the post', async () => {
  const id = demoPosts.reportedByBuyer
  await renderCard(id, {reported: true})
  expect(screen.getByText('Post berhasil dilaporkan')).toBeOnTheScreen()
  expect(screen.queryByRole('button')).toBeNull()

  await perform(() => changePost(writeCell, id, {reported: false}))
  expect(screen.getByText('Postingan ini telah dilaporkan')).toBeOnTheScreen()
})

// The profile arrives after the card is drawn, and the new name is written to the profile's cell
// alone. The post's own cell keeps the old name.
test("the viewer's new name shows at once on their own post", async () => {
  await renderCard(demoPosts.buyersDiscussed)
  await act(() => runTask(profileTask))
  await perform(() => writeCell(aProfileData, own => own && {...own, member_name: 'Budi Baru'}))

  expect(screen.getByText('Budi Baru')).toBeOnTheScreen()
})

// `feed_created` has no time zone and is read as +07:00, so 12:00 is five minutes before the faked
// 12:05. `advanceTimers` lets the fake clock run along with real time, so that awaited work can
// finish.
test("a post's age moves on while the post stays as it is, also after the background", async () => {
  jest.useFakeTimers({now: new Date('2026-08-20T12:05:00+07:00'), advanceTimers: true})
  await renderCard(demoPosts.mention, {feed_created: '2026-08-20 12:00:00'})
  expect(screen.getByText('5 menit lalu')).toBeOnTheScreen()

  await act(() => jest.advanceTimersByTime(60_000))
  expect(screen.getByText('6 menit lalu')).toBeOnTheScreen()

  // This moves the clock without running timers, so the new age has to come from the app becoming
  // active.
  jest.setSystemTime(new Date('2026-08-20T15:00:00+07:00'))
  await act(() => phone.setAppState('active'))
  expect(screen.getByText('3 jam lalu')).toBeOnTheScreen()
})
