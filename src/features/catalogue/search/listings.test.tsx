/*
 * Opens the search results and a section's brand list inside the app, and judges them by the
 * requests that reach the sandbox and by what is on the screen. Each test starts with `open`,
 * which sets the switches, renders and fakes the clock, so later waiting is done with `pass`. Page
 * numbers and filters are read back from `searches`.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'

import {MP_PRODUCT, MP_SECTION_DETAIL} from '@/core/api/endpoints'
import {goBack, openRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {perform, renderApp} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {aFilterSearch, applyFilters} from '../state/filters'

const sandbox = setUpSandbox()

afterEach(() => jest.useRealTimers())

const pass = (ms = 50) => act(() => jest.advanceTimersByTimeAsync(ms))
const press = (text: string) => fireEvent.press(screen.getByText(text))
const shows = (text: string) => expect(screen.getByText(text)).toBeOnTheScreen()

/** Requests with a search text. The home loads products from the same endpoint without one. */
const searches = () =>
  sandbox.requestsTo(MP_PRODUCT).flatMap(({query}) => (query.search ? [query] : []))

/**
 * The switches are set before the app renders, and the clock is faked before the route opens, so
 * the timers of the new screen run on it.
 */
async function open(route: () => void, switches = {REVAMP_BRANDS: false}) {
  await sandbox.setSwitches(switches)
  await renderApp()
  jest.useFakeTimers()
  await perform(route)
  await pass()
}

/**
 * Returns a function, since `open` calls the route itself once the app is rendered.
 */
const search = (searchQuery: string) => () => openRoute('ListSearchProduct', {searchQuery})

test('a search starts without the filters of the listing before it', async () => {
  // The shared cell holds `star: true` when the results first render, yet their first request has
  // to carry `top_star` 0.
  await open(() => {
    applyFilters({star: true})
    search('mob')()
  })
  shows('356 produk ditemukan untuk "mob"')

  await press('Filter')
  await press('Termurah')
  await press('Terapkan')
  await pass()

  await fireEvent.changeText(screen.getByDisplayValue('mob'), 'zzz')
  await fireEvent(screen.getByDisplayValue('zzz'), 'submitEditing')
  await pass()
  shows('0 produk ditemukan untuk "zzz"')
  shows('Produk tidak ditemukan')

  // Further pages are left out, because the grid may ask for them by itself. The third search is
  // back at 'terlaris': a new query gives the screen a new key, and with it fresh filters.
  expect(searches().filter(({page}) => page === '1')).toMatchObject([
    {search: 'mob', sortby: 'terlaris', top_star: '0'},
    {search: 'mob', sortby: 'price', top_star: '0'},
    {search: 'zzz', sortby: 'terlaris', top_star: '0'},
  ])
})

test('the results keep their filters while another listing opens over them', async () => {
  await open(search('mob'))
  await press('Filter')
  await press('Termurah')
  await press('Terapkan')
  await pass()
  const askedBefore = searches().length

  // Classic listings clear the shared `aFilters` when they open, while the results underneath hold
  // a copy of their own.
  await perform(() => openRoute('BrandDetail', {brandId: '102', brandName: 'Naga Langit'}))
  await pass(1000)
  await perform(goBack)
  await pass(1000)
  await press('Filter')
  await press('Terapkan')
  await pass()

  expect(searches().at(-1)?.sortby).toBe('price')
  // Applying unchanged filters must not start the list again from its first page.
  expect(searches().slice(askedBefore)).not.toContainEqual(expect.objectContaining({page: '1'}))
})

test('a search of three pages, as its first answer says, asks for none beyond', async () => {
  for (const page of ['1', '2', '3']) {
    // Spreading `false` adds nothing, so pages 2 and 3 come without `total_page` and the first row
    // has to supply it.
    const total = page === '1' && {total_page: 3}
    const data = [{id: page, variation_name: `Halaman ${page}`, ...total}]
    sandbox.fail({path: MP_PRODUCT, query: {search: 'tiga', page}, body: {status: true, data}})
  }
  await open(search('tiga'))
  // With three pages loaded the check is 3 > 3, which is false, so reaching the end once more
  // sends nothing.
  for (let end = 1; end <= 3; end++) {
    await fireEvent(screen.getByTestId('productGridTI'), 'endReached')
    await pass()
  }

  shows('Halaman 3')
  expect(searches().map(({page}) => page)).toEqual(['1', '2', '3'])
})

test('a further page that fails leaves the products and their count, and is asked again', async () => {
  const pagesAsked = () => searches().map(({page}) => page)
  // `times: 1` makes the first request for page 2 fail and lets the repeated one through.
  sandbox.fail({path: MP_PRODUCT, query: {page: '2'}, status: 500, times: 1})
  // In this test a whole page fits on the screen, so its end is reached without scrolling.
  await open(search('mob'))
  await pass()
  expect(pagesAsked()).toEqual(['1', '2'])
  shows('356 produk ditemukan untuk "mob"')
  expect(screen.getAllByTestId('productCardTI')).not.toHaveLength(0)

  await fireEvent(screen.getByTestId('productGridTI'), 'endReached')
  await pass()
  // What follows is cut off, as page 3 may be requested without scrolling once page 2 has arrived.
  expect(pagesAsked().slice(0, 3)).toEqual(['1', '2', '2'])
})

test.each([
  ['mob', 'mob'],
  ['', 'Semua Produk'],
])('the revamped results for "%s" are titled %s', async (text, title) => {
  await open(search(text), {REVAMP_BRANDS: true})
  await pass(1000)
  await pass()

  expect(screen.getByRole('heading', {name: title})).toBeOnTheScreen()
  expect(screen.getByRole('tab', {name: /Semua/})).toBeOnTheScreen()
  expect(screen.getAllByTestId('productCardTI')).not.toHaveLength(0)
})

test("a section's brands follow the typed name, which leaves with the screen", async () => {
  await open(() => openRoute('AllBrand', {slug: 'game-populer', brandName: 'Game Populer'}))
  // `open` has already let 50 ms pass, so this makes 1450 of the placeholder's 1500, and the next
  // 100 end it.
  await pass(1400)
  expect(screen.queryByText('Naga Langit')).toBeNull()
  await pass(100)
  shows('Game Populer')
  shows('Naga Langit')

  await fireEvent.changeText(screen.getByPlaceholderText('Cari'), 'mob')
  await pass(1000)
  await pass()
  expect(sandbox.requestsTo(MP_SECTION_DETAIL).at(-1)?.query.search).toBe('mob')
  shows('Mobara Arena')
  expect(screen.queryByText('Naga Langit')).toBeNull()

  await perform(goBack)
  // The name is kept in a shared cell that outlives the screen, so leaving has to empty it.
  expect(readCell(aFilterSearch)).toBe('')
})
