import {StyleSheet} from 'react-native'

import {usePagedList, type PagedList} from '@/core/query/usePagedList'
import {View} from '@/ui/View'

import {ListingFilterPanel} from '../classic/ListingFilterPanel'
import {useFeatureSwitches} from '../classic/useFeatureSwitches'
import {ProductGrid} from '../components/ProductGrid'
import {TitleShimmer} from '../components/shimmers'
import {generateParamFilter, totalProductsOf} from '../rules'
import {useFreshFilters} from '../state/filters'
import {fetchListSearchProduct} from '../state/listings'
import {countText} from './rules'

/** The classic search results: how many were found, the filter panel, and three columns of cards. */
export function SearchProductResults({query}: {query: string}) {
  const filters = useFreshFilters({resetsOnLeave: false})
  const found = usePagedList(fetchListSearchProduct(generateParamFilter(filters, {query})))
  const list = found.isRefreshing ? asLoading(found) : found
  const count = list.status === 'loading' ? undefined : countText(totalProductsOf(list.rows), query)

  return (
    <ProductGrid
      list={list}
      header={<CountAndFilter count={count} />}
      empty={{picture: 'variationNoData', title: 'Produk tidak ditemukan'}}
      loadingMoreText="Memuat lebih banyak..."
    />
  )
}

/** The shimmer stands in for the indicator of a pull. The end of the emptied list asks nothing. */
function asLoading<Row>(list: PagedList<Row>): PagedList<Row> {
  return {...list, rows: [], status: 'loading', isRefreshing: false, fetchNextPage: () => {}}
}

/** The panel stays while the count is unknown: a pick in its open sheet can reload the list. */
function CountAndFilter({count}: {count?: string}) {
  const switches = useFeatureSwitches()

  return (
    <View size="plain">
      <ListingFilterPanel brandName={count} {...switches} />
      {count === undefined && (
        <View size="plain" style={styles.overTitle}>
          <TitleShimmer />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  overTitle: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
})
