import {useState} from 'react'

import {usePagedList, type PagedList} from '@/core/query/usePagedList'

import {ListingFilterPanel} from '../classic/ListingFilterPanel'
import {useFeatureSwitches} from '../classic/useFeatureSwitches'
import {ProductGrid} from '../components/ProductGrid'
import {generateParamFilter, totalPagesOf, totalProductsOf} from '../rules'
import {useFreshFilters} from '../state/filters'
import {fetchListSearchProduct} from '../state/listings'
import {countText} from './rules'

/** The classic search results: how many were found, the filter panel, and three columns of cards. */
export function SearchProductResults({query}: {query: string}) {
  // Kept here: a listing that opens over the results clears the app-wide filters.
  const [filters, setFilters] = useState(useFreshFilters({resetsOnLeave: false}))
  const found = usePagedList(fetchListSearchProduct(generateParamFilter(filters, {query})))
  const list = found.isRefreshing ? asLoading(found) : found
  const switches = useFeatureSwitches()

  // Only the first answer is sure to tell how many pages there are.
  function fetchNextPage() {
    if (totalPagesOf(list.rows) > list.pages.length) list.fetchNextPage()
  }

  // How many there are is not known when they did not come.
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

/** The shimmer stands in for the indicator of a pull. */
function asLoading<Row>(list: PagedList<Row>): PagedList<Row> {
  return {...list, rows: [], status: 'loading', isRefreshing: false}
}
