/*
 * Tests the product grid, the search bar and the banner carousel on their own, without the app
 * around them. The sandbox plays the server: it can cut a connection, answer with a given body or
 * fail with a status, and it records requests. Tests that depend on delays switch to fake timers
 * and move the clock with `pass`.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'

import {MP_BANNER_BRAND_NO_TOKEN, MP_BANNER_CLICK, MP_PRODUCT} from '@/core/api/endpoints'
import {GENERAL_FAILURE} from '@/core/api/envelope'
import {queryClient} from '@/core/query/queryClient'
import {usePagedList} from '@/core/query/usePagedList'
import {readCell, resetCell} from '@/core/state/cells'
import {delay} from '@/core/timing'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {DEFAULT_FILTERS, generateParamFilter} from '../rules'
import {aFilterSearch} from '../state/filters'
import {fetchAllProduct} from '../state/listings'
import {BrandBannerCarousel} from './BrandBannerCarousel'
import {ListingSearchBar} from './ListingSearchBar'
import {ProductGrid} from './ProductGrid'

const sandbox = setUpSandbox()

afterEach(() => jest.useRealTimers())

/**
 * Wrapped in `act`, so that state updates caused by the timers are rendered before the next check.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

test('a grid that lost the connection says so, and can be asked again', async () => {
  function Listing() {
    const list = usePagedList(fetchAllProduct(generateParamFilter(DEFAULT_FILTERS)))
    return <ProductGrid list={list} />
  }
  // Only one request is cut off, so the retry below loads products.
  sandbox.fail({path: MP_PRODUCT, cut: true, times: 1})
  await render(<Listing />)
  await screen.findByText(GENERAL_FAILURE)
  expect(screen.queryByText('Data tidak ditemukan')).toBeNull()

  await fireEvent.press(screen.getByText('Coba Lagi'))
  expect(await screen.findAllByTestId('productCardTI')).not.toHaveLength(0)
})

test('the search bar writes after a pause, clears after a longer one, and follows a reset', async () => {
  jest.useFakeTimers()
  await render(<ListingSearchBar />)
  const field = screen.getByPlaceholderText('Cari')
  // Returns what the cell holds once the time has passed, not what the field shows.
  const searchAfter = async (text: string, ms: number) => {
    await fireEvent.changeText(field, text)
    await pass(ms)
    return readCell(aFilterSearch)
  }

  // One millisecond short of the pause, nothing is written. Typing `koin` then starts a new wait
  // of 1000 ms.
  expect(await searchAfter('k', 999)).toBe('')
  expect(await searchAfter('koin', 1000)).toBe('koin')
  // An empty text waits 2000 ms, so after 1999 the cell still holds `koin`. The second empty text
  // starts the wait again.
  expect(await searchAfter('', 1999)).toBe('koin')
  expect(await searchAfter('', 2000)).toBe('')

  await searchAfter('pass', 1000)
  // Stands for another listing emptying the cell: the field must follow although nobody typed.
  await act(() => resetCell(aFilterSearch))
  expect(field).toHaveDisplayValue('')
})

describe("a brand's banners", () => {
  async function showBrandA(banner: object) {
    await sandbox.setSwitches({SHOW_BRAND_BANNER: true})
    const body = {status: true, data: [{id: '7', name: 'Promo A', ...banner}]}
    sandbox.fail({path: MP_BANNER_BRAND_NO_TOKEN, query: {brand: 'A'}, body})
    await render(<BrandBannerCarousel brandId="A" />)
    return screen.findByLabelText('Promo A')
  }

  test('never show on the page of another brand', async () => {
    await showBrandA({})
    // Brand B fails, so it has no banners of its own that could cover up those of A. The check
    // runs twice: while B is loading, and after its failure has been rendered.
    sandbox.fail({path: MP_BANNER_BRAND_NO_TOKEN, query: {brand: 'B'}, status: 500})
    await screen.rerender(<BrandBannerCarousel brandId="B" />)
    expect(screen.queryByLabelText('Promo A')).toBeNull()
    await waitFor(() => expect(queryClient.isFetching()).toBe(0))
    await act(() => delay(0))
    expect(screen.queryByLabelText('Promo A')).toBeNull()
  })

  // The last column is the expected list of report bodies. Only a member's tap on an outside link
  // gives one.
  test.each([
    ['a member', 'an outside link', {target_url: 'https://contoh.test'}, [{id: '7'}]],
    ['a guest', 'an outside link', {target_url: 'https://contoh.test'}, []],
    ['a member', 'a screen', {banner_screen_name: 'store'}, []],
  ])('a tap by %s on the way to %s', async (who, _target, fields, reports) => {
    if (who === 'a member') signInAs('buyer')
    const banner = await showBrandA(fields)
    // The banner loads in real time. The clock is faked just before the tap, so that the report's
    // timer falls under it.
    jest.useFakeTimers()
    await fireEvent.press(banner)
    // Longer than the report's delay of 500 ms, so an empty list means that no report was made,
    // not that it was still waiting.
    await pass(600)

    const clicks = sandbox.requests.filter(({path}) => path.endsWith(MP_BANNER_CLICK))
    expect(clicks.map(({body}) => body)).toEqual(reports)
  })
})
