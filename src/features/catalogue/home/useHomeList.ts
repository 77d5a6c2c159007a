import {usePagedList, type PagedList} from '@/core/query/usePagedList'

import type {ListedProduct} from '../api/types'
import {fetchListSection, useProductInstantKilat} from '../state/home'
import {homeRows, isOtherProducts, type FetchedProducts} from './rules'
import {useOtherProducts} from './useOtherProducts'

/**
 * The home as one paged list: the server's sections, and the products that a chip such as "Terbaru"
 * (newest) chooses.
 */
export function useHomeList() {
  const sections = usePagedList(fetchListSection())
  const instant = useFetchedProducts(useProductInstantKilat({isInstant: '1', isKilat: '0'}))
  const kilat = useFetchedProducts(useProductInstantKilat({isInstant: '0', isKilat: '1'}))
  const others = useOtherProducts(sections.rows.some(isOtherProducts))

  // The section of other products grows only if it is the last one. Otherwise, its new rows would
  // push the next section away.
  const growing = isOtherProducts(sections.rows.at(-1)) ? [sections, others] : [sections]

  const list = {
    ...sections,
    rows: homeRows(sections.rows, {instant, kilat}, others.rows),
    isFetchingNextPage: growing.some(each => each.isFetchingNextPage),
    nextPageFailed: growing.some(each => each.nextPageFailed),
    fetchNextPage: () => growing.forEach(each => each.fetchNextPage()),
    async reload() {
      await Promise.all([sections.reload(), others.reload()])
    },
  }
  return {list, others}
}

function useFetchedProducts({
  status,
  pages,
}: PagedList<ListedProduct>): FetchedProducts | undefined {
  'use memo'
  const data = pages[0]?.data
  return status === 'loading' ? undefined : {products: Array.isArray(data) ? data : undefined}
}
