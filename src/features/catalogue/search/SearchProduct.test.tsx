/*
 * Runs the search screen inside the app against a sandboxed server, and checks which texts are
 * requested, what shows meanwhile and what remains after a hit is opened. The tests of typing go
 * through `openSearch`, which switches to fake timers, and then `type`, which moves the clock past
 * the typing pause or stops short of it.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'

import {MP_PRODUCT_SEARCH} from '@/core/api/endpoints'
import {GENERAL_FAILURE} from '@/core/api/envelope'
import {goBack, openRoute, pushRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {aSearchVal} from '@/shared/search/searchCells'
import {currentRoute, perform, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

const sandbox = setUpSandbox()

// `openSearch` turns fake timers on, so real ones have to be handed back before the next test
// starts the app.
afterEach(() => jest.useRealTimers())

const BOX = 'Cari Toko atau Brand'
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const press = (text: string) => fireEvent.press(screen.getByText(text))
const searched = () => sandbox.requestsTo(MP_PRODUCT_SEARCH).map(({query}) => query.search)
const listedHistory = () => screen.queryAllByTestId('historyRowTI')

async function openSearch(history: string[] = []) {
  await renderApp({storage: {SEARCH_HISTORY: JSON.stringify(history)}})
  await perform(() => openRoute('SearchProduct'))
  await screen.findByPlaceholderText(BOX)
  jest.useFakeTimers()
  await pass(50)
}

/**
 * By default 1050 ms pass: 1000 for the pause and 50 for the answer. With 500 the steps are 500
 * and 0, and the pause isn't over.
 */
async function type(text: string, thenWaitMs = 1050) {
  await fireEvent.changeText(screen.getByPlaceholderText(BOX), text)
  // The request is sent by the render that follows the pause, so the time passes in two steps.
  await pass(Math.min(thenWaitMs, 1000))
  await pass(Math.max(thenWaitMs - 1000, 0))
}

/**
 * `sandbox.fail` serves here to set a successful answer, with `status: true` in its body.
 */
const answer = (search: string, data: object, delayMs?: number) =>
  sandbox.fail({path: MP_PRODUCT_SEARCH, query: {search}, body: {status: true, data}, delayMs})

test('only a text that stood for a second is looked up', async () => {
  await openSearch()
  await type('x', 500)
  await type('')
  await type('y', 500)
  await fireEvent.press(screen.getByLabelText('Hapus pencarian'))
  expect(screen.getByText('Cari produk yang kamu inginkan')).toBeOnTheScreen()
  await pass(1050)
  await type('mo', 999)
  await type('mob')

  // The blank comes from opening the screen. 'x' and 'y' stood for 500 ms and 'mo' for 999 ms, and
  // the change after each cancelled its timer.
  expect(searched()).toEqual([' ', 'mob'])
  expect(screen.getByText('Mobara Arena')).toBeOnTheScreen()
})

test('a late answer neither replaces newer hits nor ends their wait', async () => {
  answer('a', {brand: [{id: 1, name: 'Lambat'}]}, 3000)
  answer('ab', {store: [{id: 2, name: 'Cepat', slug: 'cepat'}]}, 200)
  await openSearch()
  await type('a')
  await type('ab', 4000)
  expect(screen.getByText('Cepat')).toBeOnTheScreen()
  // 'Lambat' would have come under the heading 'Brand'. Its answer is due within these 4000 ms,
  // when 'ab' is already the text looked up.
  expect(screen.queryByText('Brand')).toBeNull()

  await type('a', 3500)
  // After 900 ms 'ab' has not been requested yet, so the spinner has to stay even if an answer to
  // 'a' comes in meanwhile.
  await type('ab', 900)
  expect(screen.getByTestId('spinnerTI')).toBeOnTheScreen()
})

test('a lost connection leaves the earlier hits, and says so', async () => {
  await openSearch()
  await type('mob')
  sandbox.fail({path: MP_PRODUCT_SEARCH, cut: true})
  await type('moba')

  expect(screen.getByText('Mobara Arena')).toBeOnTheScreen()
  expect(screen.getByText(GENERAL_FAILURE)).toBeOnTheScreen()
})

// The history starts as 'Dua', 'lama'. 'Satu' is new and goes to the end, while 'Dua' keeps its
// place. The id 1 of the answer reaches the route as the text '1'.
test.each([
  ['Satu', 'BrandDetail', {brandId: '1', brandName: 'Satu'}, ['Dua', 'lama', 'Satu']],
  ['Dua', 'Store', {slug: 'dua'}, ['Dua', 'lama']],
])('the hit %s opens %s and is remembered once', async (name, route, params, stored) => {
  answer('x', {brand: [{id: 1, name: 'Satu'}], store: [{id: 2, name: 'Dua', slug: 'dua'}]})
  await openSearch(['Dua', 'lama'])
  await type('x')
  await press(name)

  expect(currentRoute()).toEqual({name: route, params})
  expect(await asyncStorage.getObject('SEARCH_HISTORY')).toEqual(stored)
})

test('the history unfolds, closes without loss, and looks an entry up at once', async () => {
  await openSearch(['a', 'b', 'c', 'Mobara'])
  await press('Lihat Semua')
  expect(listedHistory()).toHaveLength(4)
  expect(screen.queryByText('Lihat Semua')).toBeNull()

  await fireEvent.press(screen.getByLabelText('Tutup riwayat'))
  expect(listedHistory()).toHaveLength(0)
  // Typing a text unmounts the history and emptying the field mounts it again, so it is open once
  // more and folded to three of its four rows.
  await type('z', 0)
  await type('', 0)
  expect(listedHistory()).toHaveLength(3)

  await press('Mobara')
  await pass(50)
  expect(screen.getByText('Mobara Arena')).toBeOnTheScreen()
})

test.each([
  ['inside the marketplace', 'guest', false],
  ['above a store, as a guest', 'guest', true],
  ['above a store, as a member', 'buyer', true],
] as const)('a submit %s puts the results in its place', async (_where, as, isAboveStore) => {
  await renderApp({as})
  if (isAboveStore) await perform(() => pushRoute('Store', {slug: 'toko'}))
  await perform(() => openRoute('SearchProduct'))
  const box = await screen.findByPlaceholderText(BOX)
  await fireEvent.changeText(box, 'mob')
  await fireEvent(box, 'submitEditing')

  await routeOpens('ListSearchProduct', {searchQuery: 'mob'})
  // The results took the place of the search screen, whose unmounting ran `clearSearch`.
  expect(readCell(aSearchVal)).toBe('')
  await perform(goBack)
  await routeOpens('Marketplace')
})
