/*
 * Runs a paged list against a fake server that logs the page numbers it is asked for, so the tests
 * compare the order and number of requests as well as the rows. `renderList` resolves once page 1
 * has arrived, so its logs begin with 1. From then on a test steers the server through `isDown`
 * and `answering`, scrolls, pulls or sends news, and waits for the list to settle.
 */
import {act, renderHook, waitFor} from '@testing-library/react-native'

import {setUpSandbox} from '@/testing/setUpSandbox'

import {GENERAL_FAILURE} from '../api/envelope'
import {aSnackbar} from '../snackbar'
import {cell, readCell, writeCell} from '../state/cells'
import {reloadReads} from './queryClient'
import {refetchPages} from './useCatchUp'
import {preloadList, usePagedList} from './usePagedList'

setUpSandbox()

const aShelf = cell('test/shelf', 'a')

/** A list of two pages with one row each. */
async function renderList() {
  // `asked` is filled before the wait, so it also counts requests that are held or fail. A request
  // waits on the `answering` it found when it began; replacing the promise later neither holds nor
  // frees it.
  const server = {isDown: false, asked: [] as number[], answering: Promise.resolve()}
  async function fetchPage(page: number) {
    server.asked.push(page)
    await server.answering
    if (server.isDown) return undefined
    // Page 3 is empty, and an empty page ends the list, so loading all of it takes three requests.
    return {status: true, data: page <= 2 ? [readCell(aShelf) + page] : [], page: page + 1}
  }
  const {result} = await renderHook(() => usePagedList({key: ['shelf', aShelf], fetchPage}))
  const reaches = (state: object) =>
    waitFor(() => expect(result.current).toMatchObject({isFetching: false, ...state}))
  // `fetchNextPage` returns nothing to wait for, so this ends even while the answer is held.
  // `pull` lasts until the reload is over.
  const scrollToEnd = () => act(async () => result.current.fetchNextPage())
  const pull = () => act(() => result.current.reload())

  await reaches({status: 'ready'})
  return {server, reaches, scrollToEnd, pull}
}

test('a failed further page keeps the rows and is asked for again', async () => {
  const {server, reaches, scrollToEnd} = await renderList()
  server.isDown = true
  await scrollToEnd()
  await reaches({rows: ['a1'], nextPageFailed: true})

  server.isDown = false
  await scrollToEnd()
  await reaches({rows: ['a1', 'a2'], nextPageFailed: false})
  await scrollToEnd()
  await reaches({hasNextPage: false})
  await scrollToEnd()
  // The failed page 2 is asked for twice, the empty page 3 once, and the scroll after the end adds
  // nothing.
  expect(server.asked).toEqual([1, 2, 2, 3])
})

test('a pull starts again from page 1, at the end too, and says so when it fails', async () => {
  const {server, reaches, scrollToEnd, pull} = await renderList()
  await scrollToEnd()
  await scrollToEnd()
  await reaches({rows: ['a1', 'a2'], hasNextPage: false})

  server.isDown = true
  await pull()
  // `status` stays "ready" because `data` is still held, so the snackbar has to tell of the
  // failure.
  await reaches({rows: ['a1'], status: 'ready', isRefreshing: false})
  expect(server.asked).toEqual([1, 2, 3, 1])
  expect(readCell(aSnackbar)?.text).toBe(GENERAL_FAILURE)
})

test('a pull leaves the pages of the same list under another key', async () => {
  const {reaches, scrollToEnd} = await renderList()
  await scrollToEnd()
  const fetchPage = async () => ({status: true, data: ['x']})
  const {result} = await renderHook(() => usePagedList({key: ['shelf', 'other'], fetchPage}))
  await act(() => result.current.reload())
  await reaches({rows: ['a1', 'a2']})
})

test('an end that is reached during a reload gets its page afterwards', async () => {
  const {server, reaches, scrollToEnd} = await renderList()
  let answer = () => {}
  server.answering = new Promise(resolve => (answer = resolve))
  await act(async () => void reloadReads('shelf'))
  await reaches({isFetching: true})
  // The reload is still held, so this call is only noted, and the effect in `useNextPage` requests
  // page 2 when the reload ends.
  await scrollToEnd()

  answer()
  await reaches({rows: ['a1', 'a2']})
  expect(server.asked).toEqual([1, 1, 2])
})

test('a page that had failed is asked for again after a reload', async () => {
  const {server, reaches, scrollToEnd} = await renderList()
  server.isDown = true
  await scrollToEnd()
  await reaches({nextPageFailed: true})
  await act(async () => void refetchPages({key: ['shelf']}))
  await reaches({rows: ['a1'], nextPageFailed: true})

  server.isDown = false
  await act(async () => void refetchPages({key: ['shelf']}))
  await reaches({rows: ['a1', 'a2']})
  // Each reload asks for page 1 and then for page 2 again, because `askingListId` is kept while
  // that page's error stands.
  expect(server.asked).toEqual([1, 2, 1, 2, 1, 2])
})

test('news that overtakes a page loads what is there, and then that page', async () => {
  const {server, reaches, scrollToEnd} = await renderList()
  let answer = () => {}
  server.answering = new Promise(resolve => (answer = resolve))
  await scrollToEnd()
  await act(async () => void refetchPages({key: ['shelf']}))

  answer()
  await reaches({rows: ['a1', 'a2']})
  expect(server.asked).toEqual([1, 2, 1, 2])
})

test('news that comes faster than answers holds no load up, and one more brings it all', async () => {
  let news = 0
  const answers: (() => void)[] = []
  async function fetchPage(page: number) {
    // Made before the wait, so an answer shows the news known when its request began.
    const data = page === 1 ? [`news ${news}`] : []
    await new Promise<void>(resolve => answers.push(resolve))
    return {status: true, data, page: page + 1}
  }
  const hear = () =>
    act(async () => {
      news += 1
      void refetchPages({key: ['news']})
    })
  const {result} = await renderHook(() => usePagedList({key: ['news'], fetchPage}))

  for (const shown of ['news 0', 'news 2']) {
    await hear()
    await hear()
    // `pop` empties the array, so the length of 1 below means exactly one new request. Round one
    // releases the load that began at news 0; its successor began at news 2, which round two
    // shows.
    await act(async () => answers.pop()?.())
    await waitFor(() => expect(answers).toHaveLength(1))
    expect(result.current.rows).toEqual([shown])
  }
})

test('a cell in the key loads the list afresh when it changes', async () => {
  const {reaches} = await renderList()
  await act(async () => writeCell(aShelf, 'b'))
  await reaches({rows: ['b1']})
})

test('while news keeps coming, a reload does not overtake the next page each time', async () => {
  const {server, scrollToEnd, reaches} = await renderList()
  const hear = () => act(async () => void refetchPages({key: ['shelf']}))
  let answer = () => {}
  const holdAnswers = () => (server.answering = new Promise(resolve => (answer = resolve)))

  holdAnswers()
  await hear()
  await scrollToEnd()
  for (const asked of [
    [1, 1, 2],
    [1, 1, 2, 1],
  ]) {
    await hear()
    // Released and held again in the same turn, so that the next request waits on the new promise.
    // In round one that is page 2, although more news has come; the reload gets its turn in round
    // two.
    answer()
    holdAnswers()
    await waitFor(() => expect(server.asked).toEqual(asked))
  }
  answer()
  await reaches({rows: ['a1', 'a2']})
})

test('news waits for no list that was left during its first load', async () => {
  const server = Promise.withResolvers<{status: true; data: string[]}>()
  void preloadList({key: ['shelf', 'left'], fetchPage: () => server.promise})
  let isOver = false
  void refetchPages({key: ['shelf']}).then(() => (isOver = true))
  // Passes microtasks only, so no timer can help `refetchPages` to end.
  for (let turn = 0; turn < 100; turn++) await undefined
  const wasOver = isOver
  // With a fault in the code, promises would follow each other for ever, and no timer would fire.
  // This answer ends them, so that the test fails and doesn't hang.
  server.resolve({status: true, data: []})
  expect(wasOver).toBe(true)
})

test('news gives up a reload that hangs after some seconds, but not the one after it', async () => {
  const {server, reaches} = await renderList()
  jest.useFakeTimers()
  let answer = () => {}
  server.answering = new Promise(resolve => (answer = resolve))
  // Each round is one piece of news and six seconds. The second gives up the hanging reload and
  // asks again; the third leaves that new request alone, so the log stays at three.
  for (const asked of [
    [1, 1],
    [1, 1, 1],
    [1, 1, 1],
  ]) {
    await act(async () => void refetchPages({key: ['shelf']}))
    await act(() => jest.advanceTimersByTimeAsync(6000))
    expect(server.asked).toEqual(asked)
  }
  jest.useRealTimers()
  answer()
  await reaches({rows: ['a1']})
})
