/*
 * Tests the home through what it shows, where it leads and which requests it sends. A sandbox
 * answers the requests: `serveSections` chooses the sections that the home receives, and single
 * tests replace the answers for products or banners. Tests of routes render the whole app, the
 * others just the component in question. `answersHaveCome` lets pending answers settle before a
 * test counts requests or ends.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {ScrollView} from 'react-native'

import {
  MP_BANNER,
  MP_BRAND_LIST,
  MP_PRODUCT,
  MP_PRODUCT_RECOMMENDATION,
  MP_PRODUCT_TERAKHIR,
  MP_PRODUCT_TERMURAH,
  MP_SECTION,
} from '@/core/api/endpoints'
import {GENERAL_FAILURE} from '@/core/api/envelope'
import {queryClient} from '@/core/query/queryClient'
import {readCell, resetCell, writeCell} from '@/core/state/cells'
import {delay} from '@/core/timing'
import {perform, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {aScrollToTopHome, aSelectedHomeChips, aSelectedOtherChips} from '../state/home'
import {CategoryNavigator} from './CategoryNavigator'
import {ExploreSections} from './ExploreSections'

const sandbox = setUpSandbox()

// The chosen chips live in cells outside the components, so a chip pressed in one test would still
// be chosen in the next.
beforeEach(() => {
  resetCell(aSelectedHomeChips)
  resetCell(aSelectedOtherChips)
})
// The placeholder test switches to fake timers and may stop early at a failed expectation.
// Restoring them here keeps later tests on the real clock, which `answersHaveCome` waits on.
afterEach(() => jest.useRealTimers())

const product = (name: string) => ({id: name, variation_name: name, variation_price_text: '1.000'})
const listOf = (...data: object[]) => ({status: true, data})
/**
 * The sandbox records paths with the `/api` prefix, which the endpoint constants lack. The list is
 * filtered anew at each call, so counts before and after a pull can be compared.
 */
const sentTo = (path: string) => sandbox.requests.filter(each => each.path === `/api${path}`)

/**
 * Serves the sections as page 1 and an empty page 2, so that the home does not receive further
 * sections when it asks for more. Despite its name, `fail` also gives successful answers, as here.
 * Only the handle of page 1 is returned, which lets a test release that answer and serve other
 * sections for a reload.
 */
function serveSections(...sections: object[]) {
  sandbox.fail({path: MP_SECTION, query: {page: '2'}, body: listOf()})
  return sandbox.fail({path: MP_SECTION, query: {page: '1'}, body: listOf(...sections)})
}

/**
 * Waits until no query is fetching, then lets 50 ms pass inside `act`, so that the renders that
 * follow the last answer are done too.
 */
async function answersHaveCome() {
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
  await act(() => delay(50))
}

test.each([
  ['Top Up', 'CategoryDetail', {categoryId: '1', categoryName: 'Top Up'}],
  ['Orbit Sembilan', 'BrandDetail', {brandName: 'Orbit Sembilan'}],
  ['Lihat semua Game Populer', 'AllBrand', {slug: 'game-populer', brandName: 'Game Populer'}],
  ['Lihat semua Diskon Gajian', 'AllProduct', {slug: 'diskon-gajian', sectionId: '3'}],
])('on the home, "%s" opens %s', async (name, route, params) => {
  await renderApp()
  // Several buttons may share a name, so the first is pressed. `findAllByRole` itself fails when
  // there is none, so the check below only narrows the type.
  const [control] = await screen.findAllByRole('button', {name})
  if (control) await fireEvent.press(control)
  await routeOpens(route, params)
  await answersHaveCome()
})

test('a pull also reloads the grid that ends the home', async () => {
  // Counts requests for page 1 only, since the grid may also ask for further pages without a pull.
  const firstPages = () => sentTo(MP_PRODUCT_RECOMMENDATION).filter(({query}) => query.page === '1')
  serveSections({type: 'other_product', title: 'Produk Lainnya', detail: []})
  await render(<ExploreSections />)
  await waitFor(() => expect(firstPages()).toHaveLength(1))
  await answersHaveCome()

  await act(() => screen.getByTestId('homeListTI').props.refreshControl.props.onRefresh())
  await answersHaveCome()
  expect(firstPages()).toHaveLength(2)
})

test('a pull loads the banners again only if they have failed', async () => {
  const failure = sandbox.fail({path: MP_BANNER, status: 500})
  await render(<ExploreSections />)
  await answersHaveCome()
  // From here on the sandbox gives its usual banners, so the first pull can repair the failed
  // load.
  failure.release()

  const pull = () => screen.getByTestId('homeListTI').props.refreshControl.props.onRefresh()
  await perform(pull)
  await screen.findByLabelText('Banner 1')
  // Counted after the banners have come. The second pull must leave this number as it is.
  const loads = sentTo(MP_BANNER).length
  await perform(pull)
  await answersHaveCome()
  expect(sentTo(MP_BANNER)).toHaveLength(loads)
})

describe('the Instant rail', () => {
  // `detail` is what the section itself carries, and `answer` shapes the reply to the separate
  // request for products. That reply is held back until the section's title is on the screen, so
  // it comes after the rail was first drawn. Returns the handle of the sections, for tests that
  // replace them.
  async function showRail(detail: object[], answer: object) {
    const sections = serveSections({type: 'instant', title: 'Instant', detail})
    const late = sandbox.fail({path: MP_PRODUCT, hold: true, ...answer})
    await render(<ExploreSections />)
    await screen.findByText('Instant')
    late.release()
    await answersHaveCome()
    return sections
  }

  test('takes the first ten late products when it was empty', async () => {
    await showRail([], {})
    await fireEvent.scroll(screen.getByTestId('productRailTI'), {
      nativeEvent: {contentOffset: {x: 50, y: 0}},
    })
    // The rail is cut to `RAIL_LENGTH`, so ten is the count even if the answer holds more
    // products.
    expect(screen.getAllByTestId('productCardTI')).toHaveLength(10)
  })

  // `productsOf` prefers the separately loaded products, yet the rail must stay with those of the
  // section here, because they were on the screen first.
  test('keeps the products that it shows', async () => {
    await showRail([product('Sendiri')], {body: listOf(product('Susulan'))})
    expect(screen.getByText('Sendiri')).toBeOnTheScreen()
    expect(screen.queryByText('Susulan')).toBeNull()
  })

  test('shows the products of a reload, though its own request failed', async () => {
    const sections = await showRail([product('Lama')], {status: 500})
    // Frees page 1 before new sections are served, as otherwise two handlers would match the same
    // request.
    sections.release()
    serveSections({type: 'instant', title: 'Instant', detail: [product('Segar')]})
    await perform(() => screen.getByTestId('homeListTI').props.refreshControl.props.onRefresh())
    expect(await screen.findByText('Segar')).toBeOnTheScreen()
    await answersHaveCome()
  })
})

test('sections without entries, and of unknown types, do not break the home', async () => {
  serveSections(
    ...['banner', 'category', 'brand', 'product', 'all_product', 'video'].map(type => ({
      type,
      title: type,
      description: '',
      detail: null,
    })),
  )
  await render(<ExploreSections />)
  // A section of an unknown type still shows its title. This one is the last of the six, so its
  // text tells that the list has been drawn.
  await screen.findByText('video')
  await answersHaveCome()
  expect(screen.getAllByText('Tidak ada produk ditemukan')).toHaveLength(2)
  expect(screen.queryByText('banner')).toBeNull()
})

describe('the other products', () => {
  // The section needs no `detail`, since the products under it come from the requests of the
  // chips.
  beforeEach(() => void serveSections({type: 'other_product', title: 'Lainnya'}))

  test('keep their cards when a further page fails, and do not ask again unbidden', async () => {
    const path = MP_PRODUCT_RECOMMENDATION
    sandbox.fail({path, query: {page: '1'}, body: listOf(product('Pertama'))})
    sandbox.fail({path, query: {page: '2'}, status: 500})
    await render(<ExploreSections />)
    await screen.findByText(GENERAL_FAILURE)
    await answersHaveCome()

    expect(screen.getByText('Pertama')).toBeOnTheScreen()
    // A repeated attempt without a press would add another '2' to this list.
    expect(sentTo(path).map(({query}) => query.page)).toEqual(['1', '2'])
  })

  test('open with a second of placeholder, though they are there already', async () => {
    sandbox.fail({path: MP_PRODUCT_RECOMMENDATION, body: listOf()})
    sandbox.fail({path: MP_PRODUCT_TERMURAH, query: {page: '1'}, body: listOf(product('Murah'))})
    sandbox.fail({path: MP_PRODUCT_TERMURAH, query: {page: '2'}, body: listOf()})
    await render(<ExploreSections />)
    // The first visit loads the products, so that the later, timed visit finds them already there.
    await fireEvent.press(await screen.findByText('Termurah'))
    await screen.findByText('Murah')
    await fireEvent.press(screen.getByText('Rekomendasi'))
    await answersHaveCome()

    // The clock now moves only by hand. `OPENING_MS` is 1000, so the placeholder still covers the
    // product at 900 ms, and its timer has fired at 900 + 200 = 1100 ms.
    jest.useFakeTimers()
    await fireEvent.press(screen.getByText('Termurah'))
    await act(() => jest.advanceTimersByTimeAsync(900))
    expect(screen.queryByText('Murah')).toBeNull()
    await act(() => jest.advanceTimersByTimeAsync(200))
    expect(screen.getByText('Murah')).toBeOnTheScreen()
  })

  // For a guest, a 401 reads the same as an empty list. For a member, the same status is a failure
  // and shows the general message.
  test.each([
    ['guest', {body: listOf()}, 'Belum menjelajahi produk di Nuvexa?'],
    ['guest', {status: 401, body: 'Unauthorized'}, 'Belum menjelajahi produk di Nuvexa?'],
    ['member', {body: listOf()}, 'Produk yang kamu cari tidak dapat ditemukan'],
    ['member', {status: 401}, GENERAL_FAILURE],
  ])('tell a %s whose last viewed are answered with %j: %s', async (who, answer, words) => {
    // Without this call the user is a guest. It comes before the render, so that the first request
    // already belongs to the member.
    if (who === 'member') signInAs('buyer')
    sandbox.fail({path: MP_PRODUCT_TERAKHIR, ...answer})
    await render(<ExploreSections />)
    await fireEvent.press(await screen.findByText('Pencarian Terakhir'))
    expect(await screen.findByText(words)).toBeOnTheScreen()
    await answersHaveCome()
  })
})

test('the home goes to its top when it is asked to', async () => {
  serveSections({type: 'category', title: 'Kategori'})
  await render(<ExploreSections />)
  await answersHaveCome()
  await perform(() => writeCell(aScrollToTopHome, true))

  expect(ScrollView.prototype.scrollTo).toHaveBeenLastCalledWith({x: 0, y: 0, animated: true})
  // The cell is a one-time signal. Were it left at true, writing true again would change nothing,
  // and a second request to scroll could go unnoticed.
  expect(readCell(aScrollToTopHome)).toBe(false)
})

test('the Kategori chip shows the brands of the chosen category', async () => {
  writeCell(aSelectedHomeChips, 'Kategori')
  await renderApp()
  await fireEvent.press(await screen.findByRole('tab', {name: 'Voucher'}))
  await answersHaveCome()
  // The first category, with id 1, was requested on opening. The press on "Voucher" adds the
  // request for id 3.
  expect(sentTo(MP_BRAND_LIST).map(({query}) => query.categoryid)).toEqual(['1', '3'])

  await fireEvent.press(screen.getByText('Mobara Arena'))
  await routeOpens('BrandDetail', {brandId: '101', brandName: 'Mobara Arena'})
  await answersHaveCome()
})

test('the page of categories opens on the first', async () => {
  await render(<CategoryNavigator />)
  // `findByRole` fails on several matches, so this also proves that just one tab is selected.
  expect(await screen.findByRole('tab', {selected: true})).toHaveTextContent('Top Up')
  await answersHaveCome()
})
