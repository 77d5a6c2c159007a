/*
 * Runs `followEvents` on fake timers against a replaced `phone.fetch`, so that the parsing of a
 * stream and the waits between connections are tested together without real delays.
 */
import {phone} from '@/testing/doubles/phone'

import {followEvents} from './followEvents'

function answerInPieces(text: string, pieceBytes: number) {
  const bytes = Buffer.from(text)
  const pieces = Array.from({length: Math.ceil(bytes.length / pieceBytes)}, (_, index) =>
    Uint8Array.from(bytes.subarray(index * pieceBytes, (index + 1) * pieceBytes)),
  )
  const reader = {
    // `done` is worked out before `shift` removes a piece, so the last piece still arrives with
    // `done: false`.
    read: async () => ({done: pieces.length === 0, value: pieces.shift()}),
    cancel: async () => {},
  }
  return {ok: true, body: {getReader: () => reader}} as Response
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([1, 7, 1000])('events are put together from pieces of %i bytes', async pieceBytes => {
  // Pieces of one byte split the emoji and the line ends. The comment and the `id` line must bring
  // no data, two data lines become one text, and the event without a blank line after it is
  // dropped.
  const stream = ': hello\n\ndata: halo 🎮\n\nid: 2\r\ndata:satu\r\ndata: dua\r\n\r\ndata: cut off'
  phone.fetch = () => answerInPieces(stream, pieceBytes)
  const onData = jest.fn()

  const stop = followEvents('/push', onData)
  // Lets the reading run without reaching the first retry, which would deliver the same events
  // again.
  await jest.advanceTimersByTimeAsync(0)
  stop()

  expect(onData.mock.calls).toEqual([['halo 🎮'], ['satu\ndua']])
})

test('a failing service is tried again ever more slowly, until nobody listens', async () => {
  const startedAt = Date.now()
  const triedAtMs: number[] = []
  phone.fetch = () => {
    triedAtMs.push(Date.now() - startedAt)
    return new Response('', {status: 500})
  }

  const stop = followEvents('/push', () => {})
  await jest.advanceTimersByTimeAsync(8000)
  stop()
  await jest.advanceTimersByTimeAsync(60_000)

  // The waits are 1, 2 and 4 seconds. The next try would come at 15,000 ms, but `stop` was called
  // at 8000.
  expect(triedAtMs).toEqual([0, 1000, 3000, 7000])
})

test('a connection that never opens is given up and made anew', async () => {
  const fetch = jest.fn(() => new Promise<Response>(() => {}))
  phone.fetch = fetch

  const stop = followEvents('/push', () => {})
  // The first connection is given up after 15 seconds, and the second try follows 1 second later.
  await jest.advanceTimersByTimeAsync(16_000)
  stop()

  expect(fetch).toHaveBeenCalledTimes(2)
})
