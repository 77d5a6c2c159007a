/*
 * Renders the whole app against a sandboxed server, opens catalogue routes and checks what the
 * listings show and request. `start` comes first in each test: it sets the `REVAMP_BRANDS` switch,
 * which picks the classic or the revamped form, and then opens the route. The classic tests
 * compare the requests that the sandbox recorded with what was chosen in the filter panel. The
 * revamped ones cover the brand list, its search, its failure and the header of a section.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'

import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {
  MP_BRAND_LIST,
  MP_PRODUCT,
  MP_PRODUCT_BRAND,
  MP_PRODUCT_CATEGORY,
  MP_SECTION_DETAIL,
} from '@/core/api/endpoints'
import {GENERAL_FAILURE} from '@/core/api/envelope'
import {goBack, openRoute} from '@/core/navigation/openRoute'
import {queryClient} from '@/core/query/queryClient'
import {readCell} from '@/core/state/cells'
import {perform, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {DEFAULT_FILTERS} from '../rules'
import {aFilters} from '../state/filters'

const sandbox = setUpSandbox()

/**
 * Longer than the testing library's usual second, because these waits span the loading of a whole
 * page.
 */
const PATIENT = {timeout: 5000}
const TOP_UP = {categoryId: '1', categoryName: 'Top Up'}
const MOBARA = {brandId: '101', brandName: 'Mobara Arena'}
const SECTION = {slug: 'diskon-gajian', name: 'Diskon', sectionId: '3'}

const queriesTo = (path: string) => sandbox.requestsTo(path).map(({query}) => query)
const shows = (text: string) => screen.findByText(text, {}, PATIENT)

/**
 * The switch is set before rendering, so the first render already has it. Fake timers begin after
 * `renderApp`, so the app starts up in real time and only the opened route runs on the fake clock.
 */
async function start(isRevamped: boolean, open: () => void) {
  await sandbox.setSwitches({REVAMP_BRANDS: isRevamped})
  await renderApp()
  jest.useFakeTimers()
  await perform(open)
}

// Fake timers left on would also hold up the next test, whose `renderApp` runs before `start`
// turns them on.
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

describe('the classic form', () => {
  test.each([
    {
      listing: 'category',
      // Instant is missing from the features because the route fixes category 1. This agrees with
      // `offersInstant`, which accepts a fixed category only if it is `INSTANT_CATEGORY_ID`.
      open: () => openRoute('CategoryDetail', TOP_UP),
      path: MP_PRODUCT_CATEGORY,
      query: {category: '1', brand: ''},
      features: ['Proses Kilat'],
    },
    {
      listing: 'brand',
      // The route names group 301, but the request expected after "Terapkan" carries group 0.
      open: () => openRoute('BrandDetail', {...MOBARA, addtionalFilter: {groupId: '301'}}),
      path: MP_PRODUCT_BRAND,
      query: {brand: '101', group: '0'},
      features: ['Instant', 'Proses Kilat'],
    },
    {
      listing: 'brand in a category',
      // A brand inside a category goes out as one joined value: category 1 and brand 101 give
      // `1-101`.
      open: () => openRoute('BrandDetail', {...MOBARA, ...TOP_UP}),
      path: MP_PRODUCT_BRAND,
      query: {brand: '1-101'},
      features: ['Proses Kilat'],
    },
    {
      listing: 'section',
      open: () => openRoute('AllProduct', SECTION),
      path: MP_SECTION_DETAIL,
      query: {slug: 'diskon-gajian', limit: '12'},
      features: ['Instant', 'Proses Kilat'],
    },
    {
      listing: 'Proses Kilat',
      open: () => openRoute('AllProduct', {slug: 'serba-kilat', isKilat: true}),
      path: MP_PRODUCT,
      query: {instant: '0', tenmin: '1', filtercat: ''},
      features: [],
    },
  ])('of the $listing listing follows its panel', async ({open, path, query, features}) => {
    await start(false, open)
    await fireEvent.press(await shows('Filter'))
    // `queryAllByRole` returns an empty list where `getAllByRole` would throw, and the Proses
    // Kilat listing expects no checkbox. The length is compared first, because the loop below
    // looks only at the expected names and would miss an extra one.
    const offered = screen.queryAllByRole('checkbox', {name: /^(Instant|Proses Kilat)$/})
    expect(offered).toHaveLength(features.length)
    features.forEach((name, index) => expect(offered[index]).toHaveTextContent(name))

    await fireEvent.press(screen.getByRole('radio', {name: 'Termahal'}))
    await fireEvent.press(screen.getByText('Terapkan'))
    const sorted = expect.objectContaining({...query, page: '1', sortby: 'price'})
    await waitFor(() => expect(queriesTo(path)).toContainEqual(sorted))

    // Leaving the listing must put the sort back to its default, so that "Termahal" doesn't carry
    // over to the next one.
    await perform(goBack)
    expect(readCell(aFilters)).toMatchObject({sort: DEFAULT_FILTERS.sort})
  })

  test('reports a category once its products show', async () => {
    const logEvent = jest.spyOn(AnalyticsMonitoring, 'logEvent')
    await start(false, () => openRoute('CategoryDetail', TOP_UP))
    await screen.findByTestId('listingShimmerTI', {}, PATIENT)
    // While the shimmer shows, nothing may be reported yet. The next line compares the full list
    // of calls, so a second report would fail too.
    expect(logEvent).not.toHaveBeenCalled()
    await waitFor(() => expect(logEvent.mock.calls).toEqual([['categoryDetail', TOP_UP]]), PATIENT)
  })
})

describe('the revamped form', () => {
  test('of a category lists its brands, keeps them through a vain search, and opens one', async () => {
    await start(true, () => openRoute('CategoryDetail', TOP_UP))
    const field = await screen.findByPlaceholderText('Cari Brand', {}, PATIENT)
    // No time is advanced on purpose between the two texts, so `z` is overtaken by `zzz` and must
    // not reach the server. The expected searches are the opening one, which is empty, and `zzz`.
    await fireEvent.changeText(field, 'z')
    await fireEvent.changeText(field, 'zzz')
    const searches = () => queriesTo(MP_BRAND_LIST).map(({search}) => search)
    await waitFor(() => expect(searches()).toEqual(['', 'zzz']), PATIENT)
    // The vain search has to finish first. Before that, the old brands could still be on screen
    // merely because no answer had come.
    await waitFor(() => expect(queryClient.isFetching()).toBe(0), PATIENT)
    await act(() => jest.advanceTimersByTimeAsync(100))

    await fireEvent.press(screen.getByText('Mobara Arena'))
    await routeOpens('BrandDetail', {...MOBARA, ...TOP_UP})
    await shows('Semua')
  })

  test('of a category whose brands did not come says so, and asks again', async () => {
    // Only the first request is cut off, so "Coba Lagi" gets a real answer.
    sandbox.fail({path: MP_BRAND_LIST, cut: true, times: 1})
    await start(true, () => openRoute('CategoryDetail', {categoryId: '2'}))
    await shows(GENERAL_FAILURE)
    expect(screen.queryByText('Data tidak ditemukan')).toBeNull()
    await fireEvent.press(screen.getByText('Coba Lagi'))
    await shows('Mobara Arena')
  })

  test('of a section has its name and tabs in place of the search bar', async () => {
    await start(true, () => openRoute('AllProduct', SECTION))
    await shows('Semua')
    expect(screen.getByRole('heading', {name: 'Diskon'})).toBeVisible()
    expect(screen.queryByLabelText('Pencarian baru')).toBeNull()
  })
})
