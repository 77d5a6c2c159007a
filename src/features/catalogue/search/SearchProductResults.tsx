import {useState} from 'react'

import {usePagedList, type PagedList} from '@/core/query/usePagedList'

import {ListingFilterPanel} from '../classic/ListingFilterPanel'
import {useFeatureSwitches} from '../classic/useFeatureSwitches'
import {ProductGrid} from '../components/ProductGrid'
import {generateParamFilter, totalPagesOf, totalProductsOf} from '../rules'
import {useFreshFilters} from '../state/filters'
import {fetchListSearchProduct} from '../state/listings'
import {countText} from './rules'

/** The search results while the switch `REVAMP_BRANDS` is off. */
export function SearchProductResults({query}: {query: string}) {
  // Opening another listing clears the shared filters, but not this copy.
  const [filters, setFilters] = useState(useFreshFilters({resetsOnLeave: false}))
  const found = usePagedList(fetchListSearchProduct(generateParamFilter(filters, {query})))
  const list = found.isRefreshing ? asLoading(found) : found
  const switches = useFeatureSwitches()

  // The first product says how many pages there are, so no page after the last one is requested.
  function fetchNextPage() {
    if (totalPagesOf(list.rows) > list.pages.length) list.fetchNextPage()
  }

  // After a failed load the number of products is unknown, so the title is just the search text.
  const title = list.status === 'failed' ? query : countText(totalProductsOf(list.rows), query)

  return (
    <ProductGrid
      list={{...list, fetchNextPage}}
      header={
        <ListingFilterPanel
          brandName={title}
          isTitleLoading={list.status === 'loading'}
          own={{filters, onApplied: setFilters}}
          {...switches}
        />
      }
      empty={{picture: 'variationNoData', title: 'Produk tidak ditemukan'}}
      loadingMoreText="Memuat lebih banyak..."
    />
  )
}

/** While the shopper pulls to refresh, a placeholder replaces the results. */
function asLoading<Row>(list: PagedList<Row>): PagedList<Row> {
  return {...list, rows: [], status: 'loading', isRefreshing: false}
}
