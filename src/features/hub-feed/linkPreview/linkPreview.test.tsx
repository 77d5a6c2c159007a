/*
 * Tests link previews from the fetched page up to the drawn card, with `fetch` and the picture
 * measuring replaced. The first tests run the task directly and check what it reads from a page,
 * how it treats endless answers and how long hostile markup takes. The last ones render the card
 * with fake timers, since it waits for a typing pause before it loads anything.
 */
import {act, render, screen} from '@testing-library/react-native'
import {Image, Text} from 'react-native'

import {runTask} from '@/core/tasks/runTask'
import {delay} from '@/core/timing'

import {LinkPreview} from './LinkPreview'
import {getPreviewDataTask} from './previewData'

const YOUTUBE = 'https://www.youtube.com/watch?v=abc_1234567'
const OG_IMAGE = '<meta property="og:image" content="//a.test/640x360">'

/**
 * A `Response` made from a string is labelled as plain text, so these pages match neither the
 * image nor the video pattern.
 */
const page = (head: string, body = '') => new Response(`<head>${head}</head><body>${body}`)

/**
 * The body is never closed, so a reader that waits for its end would hang. A chunk comes after
 * about a millisecond, and its size decides how fast the text grows.
 */
function endless(contentType: string, chunkBytes: number) {
  const body = new ReadableStream({
    pull: stream => delay(1).then(() => stream.enqueue(new Uint8Array(chunkBytes).fill(97))),
  })
  return new Response(body, {headers: {'Content-Type': contentType}})
}

/**
 * Takes a function because a response's body can be read only once: each request gets a new one.
 */
const serve = (answer: () => Response | Promise<Response>) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answer())

// In these tests, a picture has the size that its URL contains, such as "640x360".
beforeEach(() => {
  jest.spyOn(Image, 'getSize').mockImplementation(async (url, onSize, onFailure) => {
    const [, width, height] = /(\d+)x(\d+)/.exec(url) ?? []
    if (width) onSize(Number(width), Number(height))
    else onFailure?.(new Error('No picture'))
  })
})

// The tests of the card switch to fake timers. Real ones must be back for the tests that wait on
// `delay` or measure time.
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

test('a page gives its title, its first description and its picture, and learns no token', async () => {
  // The description holds an apostrophe inside double quotes, and its tag comes before the
  // `og:description`, so it must win over "kedua".
  const fetch = serve(() =>
    page(`<title>A &amp; B</title><meta name='description' content="Jum'at">
      <meta property="og:description" content="kedua">${OG_IMAGE}`),
  )

  // The email address must not count as a link, and the dot that ends the sentence must not become
  // part of the address.
  expect(await runTask(getPreviewDataTask, 'aku@b.test lihat a.test/x.')).toEqual({
    link: 'https://a.test/x',
    title: 'A & B',
    description: "Jum'at",
    image: {url: 'https://a.test/640x360', width: 640, height: 360},
  })
  expect(Object.keys(fetch.mock.lastCall?.[1]?.headers ?? {})).toEqual(['User-Agent'])
})

test('without a picture of its own it takes the first of the largest, and is no video', async () => {
  // The `data:` source is dropped before counting, so /900x900 is the sixth and is never tried.
  // /2000x150 is too thin, /100x900 is one short of the smallest side, and /x can't be measured.
  // /200x300 and /300x200 have equal areas, and the first one stays.
  const sources = [
    'data:900x900',
    '/2000x150',
    '/100x900',
    '/200x300',
    '/300x200',
    '/x',
    '/900x900',
  ]
  serve(() => page('', sources.map(source => `<img src="${source}">`).join('')))

  const {image, video} = await runTask(getPreviewDataTask, YOUTUBE)
  expect([image?.url, video]).toEqual([`${YOUTUBE}/200x300`, undefined])
})

test.each([
  ['a YouTube page', YOUTUBE, () => page(OG_IMAGE), true, {link: YOUTUBE, video: true}],
  [
    'an endless video',
    'a.test',
    () => endless('video/mp4', 1),
    false,
    {link: 'https://a.test', video: true},
  ],
  [
    'a video where only YouTube counts',
    'a.test',
    () => endless('video/mp4', 1),
    true,
    {link: 'https://a.test'},
  ],
  [
    'an endless page',
    'a.test',
    () => endless('text/html', 500_000),
    false,
    {link: 'https://a.test'},
  ],
  ['a page that trickles', 'a.test', () => endless('text/html', 1), false, {}],
])('%s', async (_, text, answer, youtubeOnly, expected) => {
  serve(answer)
  // The limit of 500 ms ends the wait for a trickling page. `toEqual` treats an undefined `video`
  // like an absent one, so the expected objects can leave it out.
  const {link, video} = await runTask(getPreviewDataTask, text, 500, youtubeOnly)
  expect({link, video}).toEqual(expected)
})

// A malicious page could be written to block the app. The time limit is generous, for busy
// machines.
test.each([
  ['a meta tag of names only', `<meta ${'name="" '.repeat(75_000)}`],
  ['an image tag of line ends', `<img${'\r'.repeat(600_000)}`],
])('%s does not keep the app busy', async (_, tag) => {
  // Both tags are about 600,000 characters long. The title stands before the tag, so finding it
  // shows that the page was still read.
  serve(() => page(`<title>Judul</title>${tag}`))
  const begin = performance.now()
  expect(await runTask(getPreviewDataTask, 'a.test')).toMatchObject({title: 'Judul'})
  expect(performance.now() - begin).toBeLessThan(3000)
})

test('the card asks once the typing stops, and drops the answer for a link that has gone', async () => {
  jest.useFakeTimers()
  // The answer takes 4000 ms, longer than the pause of 3000 ms, so the text can change while the
  // request is running.
  const fetch = serve(() => delay(4000).then(() => page(OG_IMAGE)))
  const onFetched = jest.fn()
  const card = (text: string) => (
    <LinkPreview isVideo text={text} onPreviewDataFetched={onFetched} />
  )
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

  // The first link is replaced at 2000 ms, before its pause ends, so it is never requested. The
  // second is requested at 5000 ms and its text is emptied right then. The empty text reports
  // undefined at 8000 ms, and the answer that arrives at 9000 ms is ignored.
  await render(card('youtube.com'))
  await wait(2000)
  await screen.rerender(card(YOUTUBE))
  await wait(3000)
  await screen.rerender(card(''))
  await wait(10_000)

  expect(fetch).toHaveBeenCalledTimes(1)
  expect(onFetched.mock.calls).toEqual([[undefined]])
})

test.each([
  ['a wide picture', '640x360', '<title>Judul</title>', ['kepala', 'besar', 'Judul!']],
  ['a square one beside words', '300x300', '<title>Judul</title>', ['kepala', 'Judul!', 'kecil']],
  ['a square one alone', '300x300', '', ['kepala', 'besar', 'https://a.test', 'kecil']],
])("%s is laid out with the caller's own pieces", async (_, size, title, pieces) => {
  jest.useFakeTimers()
  serve(() => page(`${title}<meta property="og:image" content="//a.test/${size}">`))
  await render(
    <LinkPreview
      text="a.test"
      header="KEPALA"
      renderHeader={header => <Text>{header.toLowerCase()}</Text>}
      renderImage={() => <Text>besar</Text>}
      renderMinimizedImage={() => <Text>kecil</Text>}
      renderTitle={words => <Text>{`${words}!`}</Text>}
    />,
  )
  // Passes the pause of 3000 ms and leaves time for the page and the picture to resolve.
  await act(() => jest.advanceTimersByTimeAsync(4000))

  // Collects the drawn texts in the order of the layout, so the expected lists check both presence
  // and order.
  expect(screen.getAllByText(/./).map(({props}) => props.children)).toEqual(pieces)
})
