/*
 * Runs the catalogue's sources, hooks and filter cells against a sandbox that records requests and
 * can hold, fail or replace their answers. The search tests cover late answers and paging, the
 * next one a change of brand, and the last ones the app-wide filters. Most tests wait for a hook's
 * result to settle and then compare it, or the recorded requests, with what is expected.
 */
import {act, renderHook, waitFor} from '@testing-library/react-native'

import {MP_PRODUCT, MP_SERVER_LIST} from '@/core/api/endpoints'
import {useFetched} from '@/core/query/useFetched'
import {usePagedList} from '@/core/query/usePagedList'
import {readCell, resetCell, writeCell} from '@/core/state/cells'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {DEFAULT_FILTERS, generateParamFilter, totalProductsOf} from '../rules'
import {aFilterSearch, aFilters, applyFilters, useFreshFilters} from './filters'
import {fetchListSearchProduct} from './listings'
import {fetchFilterServerList} from './options'

const sandbox = setUpSandbox()

/**
 * The totals go into the row itself, because `totalProductsOf` reads them from the rows:
 * `total_items: '1'` comes back as 1.
 */
const found = (id: string, totals?: object) => ({status: true, data: [{id, ...totals}]})
const pagesAsked = () => sandbox.requests.map(({query}) => query.page)
/**
 * A request without a status is still open. Waiting for all of them ensures that a released answer
 * has arrived before the test checks that it changed nothing.
 */
const allAnswered = () => waitFor(() => expect(sandbox.requests.every(r => r.status)).toBe(true))

describe('the product search', () => {
  const useSearch = (query: string) =>
    usePagedList(fetchListSearchProduct(generateParamFilter(DEFAULT_FILTERS, {query})))

  test('drops a late answer for an older text', async () => {
    // `hold` keeps the answer for 'a' back until `release()`, so it arrives after the one for
    // 'ab'.
    const slow = sandbox.fail({path: MP_PRODUCT, query: {search: 'a'}, hold: true})
    const body = found('ab', {total_items: '1'})
    sandbox.fail({path: MP_PRODUCT, query: {search: 'ab'}, body})
    const {result, rerender} = await renderHook(useSearch, {initialProps: 'a'})
    await rerender('ab')
    await waitFor(() => expect(result.current.status).toBe('ready'))
    slow.release()
    await allAnswered()

    expect(result.current).toMatchObject({rows: [{id: 'ab'}]})
    expect(totalProductsOf(result.current.rows)).toBe(1)
  })

  test('keeps its rows when a page fails, and starts at page 1 on the next visit', async () => {
    // `times: 1` fails only the first request for page 2. The second `fetchNextPage` therefore
    // succeeds and takes the list from 21 rows to 42.
    sandbox.fail({path: MP_PRODUCT, query: {page: '2'}, status: 500, times: 1})
    const {result, unmount} = await renderHook(useSearch, {initialProps: ''})
    await waitFor(() => expect(result.current.rows).toHaveLength(21))
    await act(() => result.current.fetchNextPage())
    await waitFor(() => expect(result.current.nextPageFailed).toBe(true))
    expect(result.current.rows).toHaveLength(21)

    await act(() => result.current.fetchNextPage())
    await waitFor(() => expect(result.current.rows).toHaveLength(42))
    await unmount()

    const again = await renderHook(useSearch, {initialProps: ''})
    await waitFor(() => expect(again.result.current.isFetching).toBe(false))
    expect(again.result.current.rows).toHaveLength(21)
    // Page 2 appears twice, once failed and once repeated. The last '1' belongs to the new visit,
    // which does not ask for page 2 again.
    expect(pagesAsked()).toEqual(['1', '2', '2', '1'])
  })
})

test("a list of choices never shows another brand's, while loading or after a failure", async () => {
  sandbox.fail({path: MP_SERVER_LIST, query: {brandid: 'A'}, body: found('a')})
  sandbox.fail({path: MP_SERVER_LIST, query: {brandid: 'B'}, status: 500})
  const useServers = (brandId: string) =>
    useFetched(brandId ? fetchFilterServerList({brandId}) : undefined)
  const {result, rerender} = await renderHook(useServers, {initialProps: ''})
  expect(result.current.status).toBe('idle')

  await rerender('A')
  await waitFor(() => expect(result.current.data).toMatchObject([{id: 'a'}]))
  await rerender('B')
  // Checked straight after the switch, before the request for B has failed: the row of A must
  // already be gone.
  expect(result.current.data).toBeUndefined()
  await waitFor(() => expect(result.current).toMatchObject({status: 'failed', data: undefined}))
  // Three brand ids were rendered but only two requests sent, since the empty id gives
  // `useFetched` no source.
  expect(sandbox.requests).toHaveLength(2)
})

describe('filters', () => {
  test('a named cell is one field of the app-wide filters', () => {
    applyFilters({kilat: '1'})
    writeCell(aFilterSearch, 'koin')
    expect(readCell(aFilters).search).toBe('koin')

    // Resetting the named cell restores its own field only, so `kilat` keeps its '1'.
    resetCell(aFilterSearch)
    expect(readCell(aFilters)).toEqual({...DEFAULT_FILTERS, kilat: '1'})
  })

  test('a classic listing never sees the filters of the one before, and leaves none', async () => {
    const category = {id: '2', name: 'Item'}
    applyFilters({star: true, category})
    // Collects the value of each render. Looking only at the final result would miss a first
    // render that still had the old `star`.
    const stars: boolean[] = []
    const {result, unmount} = await renderHook(() => {
      const filters = useFreshFilters({keep: ['category']})
      stars.push(filters.star)
      return filters
    })
    expect(stars).not.toContain(true)

    await act(() => applyFilters({instant: '1'}))
    expect(result.current.instant).toBe('1')
    await unmount()
    // Leaving also clears `instant`, which was set during the visit, while the kept `category`
    // survives.
    expect(readCell(aFilters)).toEqual({...DEFAULT_FILTERS, category})
  })
})
