/*
 * Checks the product listings of a brand, a section, a search and the Instant page, mainly by the
 * requests that they send. Each test opens a route in the whole app, presses tabs, chips and sheet
 * buttons by their visible labels, and then compares the newest query with the expected filters.
 * Faults set in the sandbox make chosen endpoints fail or hang until they are released. The order
 * of steps matters, because the assertions look at the last request or at counts taken earlier.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'

import {
  MP_BRAND_LIST,
  MP_CATEGORY,
  MP_CATEGORY_LIST,
  MP_GROUP_VARIANT,
  MP_PRODUCT,
  MP_PRODUCT_BRAND,
  MP_SECTION_DETAIL,
  MP_SERVER_LIST,
} from '@/core/api/endpoints'
import {GENERAL_FAILURE} from '@/core/api/envelope'
import {openRoute} from '@/core/navigation/openRoute'
import type {RouteParams} from '@/core/navigation/routes'
import {pauseBeforeNextPress} from '@/testing/pauseBeforeNextPress'
import {perform, renderApp} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

const sandbox = setUpSandbox()
// Raises Jest's default of 5 seconds, as a test renders the whole app and sits through real waits,
// such as the one-second start delay of the page.
jest.setTimeout(60_000)

const MOBARA = {brandId: '101', brandName: 'Mobara Arena'}

/**
 * The filter button marks the end of the spinner and the shimmer, so the tests continue with a tab
 * that can be used.
 */
async function open(go: () => unknown) {
  await renderApp()
  await perform(go)
  await screen.findByRole('button', {name: 'Filter'})
}

/**
 * The given parameters come last and win: with `brandId: '102'` the name from `MOBARA` still
 * remains.
 */
const openBrand = (params?: Partial<RouteParams['BrandDetail']>) =>
  open(() => openRoute('BrandDetail', {...MOBARA, ...params}))

const press = async (role: 'button' | 'tab' | 'checkbox' | 'radio', name: string | RegExp) =>
  fireEvent.press(await screen.findByRole(role, {name}))

const queriesTo = (path: string) => sandbox.requestsTo(path).map(({query}) => query)

/**
 * Leaves out the requests for further pages, so an entry stands for a list that was started anew.
 */
const firstPages = () => queriesTo(MP_PRODUCT_BRAND).filter(({page}) => page === '1')

/** Waits until the newest request to that endpoint holds these values. */
const asks = (path: string, query: object) =>
  waitFor(() => expect(queriesTo(path).at(-1)).toMatchObject(query))

// Two entries are expected: the question for the defaults, then the single request for products.
// `toMatchObject` also compares the length of an array, so an extra request would fail the test.
test("a brand opens on its defaults with one request, and a tab's own press clears them", async () => {
  await openBrand()
  expect(screen.getByRole('tab', {name: 'Top Up'})).toBeSelected()
  expect(firstPages()).toMatchObject([
    {is_default: '1'},
    {brand: '1-101', group: '301', server: '202', limit: '12'},
  ])

  // Pressing the tab that is already open sets group and server back to '0'. The brand value
  // carries the category in front, '1-101' for "Top Up", and is plain '101' under "Semua".
  await press('tab', 'Top Up')
  await asks(MP_PRODUCT_BRAND, {brand: '1-101', group: '0', server: '0'})
  await press('tab', 'Semua')
  await asks(MP_PRODUCT_BRAND, {brand: '101', group: '0', server: '0'})
})

test('a brand opened on a category asks for no defaults, and takes its first server', async () => {
  await openBrand({brandId: '102', categoryId: '4'})
  // One entry means that no question for defaults was sent. Server '204' was not in the route
  // parameters; it comes from the list of servers.
  expect(firstPages()).toMatchObject([{brand: '4-102', group: '0', server: '204'}])
})

test('a banner presets the filters, and "Termurah" can follow its falling prices', async () => {
  const sorting = {sortby: 'price', sorttype: 'desc'}
  const presets = {sorting, groupId: '302', serverId: '201', variantId: '1009', rating: true}
  await openBrand({addtionalFilter: presets})
  // The banner names the variation by its id '1009', while the product request carries its name.
  const preset = {group: '302', server: '201', variant: 'Pass Bulanan', top_star: 'true'}
  expect(firstPages()).toMatchObject([{is_default: '1'}, {...preset, ...sorting}])

  await press('button', 'Filter')
  await press('checkbox', 'Termurah')
  await press('button', 'Terapkan')
  // "Termurah" turns the direction from 'desc' to 'asc' and leaves the other presets alone.
  await asks(MP_PRODUCT_BRAND, {...preset, sortby: 'price', sorttype: 'asc'})
})

test('each tab offers its own variations, and a group drops the chosen one', async () => {
  await openBrand({categoryId: '1'})
  await press('tab', 'Koin Game')
  await screen.findByRole('checkbox', {name: 'Koin Emas'})
  await press('tab', 'Top Up')
  await press('button', 'Pilih Variasi Semua Group')
  // "Koin Emas" was offered under "Koin Game" and must not carry over to this tab.
  expect(screen.queryByRole('radio', {name: /Koin Emas/})).toBeNull()

  await press('radio', '50 Berlian')
  await asks(MP_PRODUCT_BRAND, {variant: '50 Berlian', server: '202'})
  // A variation belongs to a group, so choosing a group empties the variation in the next request.
  await press('checkbox', 'Berlian')
  await asks(MP_PRODUCT_BRAND, {variant: '', group: '301'})
})

test('the bar stays while the variations of another group load', async () => {
  await openBrand({addtionalFilter: {groupId: '302', variantId: '1009'}})
  // The held request gets no answer, which keeps the variations of the new group loading for the
  // rest of the test.
  sandbox.fail({path: MP_GROUP_VARIANT, hold: true})
  await press('checkbox', 'Berlian')

  expect(screen.getByRole('checkbox', {name: 'Berlian'})).toBeChecked()
  await asks(MP_PRODUCT_BRAND, {group: '301', variant: ''})
})

test('a dismissed sheet forgets its chips', async () => {
  await openBrand()
  await press('button', 'Filter')
  await press('checkbox', 'Global')
  await press('button', 'Tutup')
  await act(pauseBeforeNextPress)
  await press('button', 'Filter')

  // "Global" was pressed but not applied, so the reopened sheet is back at "Indonesia".
  await waitFor(() => expect(screen.getByRole('checkbox', {name: 'Indonesia'})).toBeChecked())
  // Still just the two requests from the opening: neither the chip nor closing the sheet asked for
  // products.
  expect(firstPages()).toHaveLength(2)
})

test('a section offers its brands, and a chosen one brings its servers and groups', async () => {
  await open(() => openRoute('AllProduct', {slug: 'diskon-gajian', sectionId: '3', brandId: ''}))
  await asks(MP_SECTION_DETAIL, {slug: 'diskon-gajian', category: '', brand: ''})
  await press('tab', 'Top Up')
  await asks(MP_BRAND_LIST, {categoryid: '1', sectionid: '3'})

  await press('button', 'Filter')
  await press('checkbox', 'Mobara Arena')
  // Nobody pressed "Indonesia": picking the brand loads its servers and preselects one, which
  // "Terapkan" then sends as server '202'.
  await screen.findByRole('checkbox', {name: 'Indonesia', checked: true})
  await press('button', 'Terapkan')
  await asks(MP_SECTION_DETAIL, {category: '1', brand: '101', server: '202'})
  await screen.findByRole('checkbox', {name: 'Berlian'})
})

test('the Instant listing has one tab, and stays Instant after "Reset"', async () => {
  await open(() => openRoute('AllProduct', {slug: 'pengiriman-instant', isInstant: true}))
  expect(screen.getByRole('tab', {name: 'Voucher'})).toBeSelected()
  expect(screen.queryByRole('tab', {name: 'Semua'})).toBeNull()

  await press('button', 'Filter')
  await press('checkbox', 'Termurah')
  await press('button', 'Terapkan')
  await asks(MP_PRODUCT, {filtercat: '3', sortby: 'price'})
  // The sheet has to be gone before the filter button is pressed again.
  await waitFor(() => expect(screen.queryByText('Terapkan')).toBeNull())

  await press('button', 'Filter')
  await press('button', 'Reset')
  // "Reset" puts the sorting back to 'terlaris', but the category and the Instant flag belong to
  // the listing and stay.
  await asks(MP_PRODUCT, {filtercat: '3', sortby: 'terlaris', instant: '1', tenmin: '0'})
})

test('a brand chip in the sheet starts no search before it is applied', async () => {
  // Other requests can go to the same endpoint, so just the first pages of this search term are
  // counted.
  const searches = () =>
    queriesTo(MP_PRODUCT).filter(({search, page}) => search === 'berlian' && page === '1')
  await open(() => openRoute('ListSearchProduct', {searchQuery: 'berlian'}))
  await press('tab', 'Top Up')
  await waitFor(() => expect(searches().at(-1)).toMatchObject({filtercat: '1'}))
  const askedBefore = searches().length

  await press('button', 'Filter')
  await fireEvent.press(await screen.findByLabelText('Mobara Arena'))
  await screen.findByText('Indonesia')
  // Gives a search that the chip might have started time to show up; without the pause, the count
  // could pass too early.
  await act(pauseBeforeNextPress)
  expect(searches()).toHaveLength(askedBefore)

  await press('button', 'Terapkan')
  await waitFor(() => expect(searches().at(-1)).toMatchObject({brand: '101', server: '202'}))
})

test('a brand that was picked but not applied leaves the applied server', async () => {
  await open(() => openRoute('ListSearchProduct', {searchQuery: 'berlian'}))
  await press('tab', 'Top Up')
  await press('button', 'Filter')
  await press('checkbox', 'Mobara Arena')
  await press('checkbox', 'Global')
  await press('button', 'Terapkan')
  await asks(MP_PRODUCT, {brand: '101', server: '203'})
  await act(pauseBeforeNextPress)

  await press('button', 'Filter')
  // Picking another brand preselects that brand's server in the sheet. Closing without applying
  // has to bring back "Global", and the last request must still be the one for brand '101' with
  // server '203'.
  await press('checkbox', 'Rimba Royale')
  await screen.findByRole('checkbox', {name: 'Indonesia', checked: true})
  await press('button', 'Tutup')
  await act(pauseBeforeNextPress)
  await press('button', 'Filter')
  await screen.findByRole('checkbox', {name: 'Global', checked: true})
  await asks(MP_PRODUCT, {brand: '101', server: '203'})
})

test('a search keeps its products when a further page fails, and asks for it again', async () => {
  // The fault matches page 2 alone, so the first page arrives and there are products to keep.
  const fault = sandbox.fail({path: MP_PRODUCT, query: {page: '2'}, status: 500})
  await open(() => openRoute('ListSearchProduct', {searchQuery: 'mob'}))
  await screen.findAllByTestId('productCardTI')

  await fireEvent(screen.getByTestId('productGridTI'), 'endReached')
  await screen.findByText(GENERAL_FAILURE)
  expect(screen.getAllByTestId('productCardTI')).not.toHaveLength(0)

  const pages = () => queriesTo(MP_PRODUCT).filter(({search}) => search === 'mob')
  const askedBefore = pages().length
  fault.release()
  await press('button', 'Coba Lagi')
  // The index `askedBefore` is the first request after the press. It must be for page 2, not a
  // fresh start at page 1.
  await waitFor(() => expect(pages()[askedBefore]).toMatchObject({page: '2'}))
})

test('a search whose categories did not come can be asked again', async () => {
  const fault = sandbox.fail({path: MP_CATEGORY, cut: true})
  // `open` would wait for the filter button, which does not appear when the categories fail, so
  // the steps are written out here.
  await renderApp()
  await perform(() => openRoute('ListSearchProduct', {searchQuery: ''}))
  await screen.findByText(GENERAL_FAILURE)

  fault.release()
  await press('button', 'Coba Lagi')
  await screen.findByRole('tab', {name: 'Semua'})
})

test('a brand whose categories fail shows all its products under "Semua"', async () => {
  sandbox.fail({path: MP_CATEGORY_LIST, status: 500})
  await openBrand()
  expect(screen.queryByRole('tab', {name: 'Top Up'})).toBeNull()
  // Without categories there is no prefix in the brand value and no default group.
  await asks(MP_PRODUCT_BRAND, {brand: '101', limit: '12', group: '0'})
})

test('a reload of the products brings the lost tabs too, and keeps the page as it is', async () => {
  const fault = sandbox.fail({path: MP_CATEGORY_LIST, status: 500})
  await openBrand()
  await press('button', 'Filter')
  await press('checkbox', 'Termurah')
  await press('button', 'Terapkan')
  await asks(MP_PRODUCT_BRAND, {sortby: 'price'})
  const grid = await screen.findByTestId('productGridTI')

  fault.release()
  // The grid's refresh runs the tab's `reload`, which repeats the failed request for the
  // categories along with the products.
  await perform(() => grid.props.refreshControl.props.onRefresh())
  await screen.findByRole('tab', {name: 'Top Up'})
  // The same element by identity means that the grid was not mounted again when the tabs arrived.
  expect(screen.getByTestId('productGridTI') === grid).toBe(true)
})

test('the products do not wait for ever for a list of servers', async () => {
  const fault = sandbox.fail({path: MP_SERVER_LIST, hold: true})
  await openBrand()
  // With the servers held back, the products are requested with server '0' after all. Once the
  // list arrives, they are requested again with '202'.
  await asks(MP_PRODUCT_BRAND, {group: '301', server: '0'})

  fault.release()
  await asks(MP_PRODUCT_BRAND, {group: '301', server: '202'})
})
