import {useState} from 'react'

import {usePagedList} from '@/core/query/usePagedList'
import type {GridProps} from '@/shared/listing/Grid'
import {ProductCard} from '@/shared/product/cards'
import type {ProductListItem} from '@/shared/product/ProductListItem'
import {Spinner} from '@/ui/feedback/Spinner'
import {display} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {DEFAULT_STORE_FILTERS, type StoreFilters} from './filters'
import {fetchProductStore} from './storeProfileState'

/**
 * Replaces the list's source while the products tab is hidden: nothing loads, and the reopened tab
 * starts at page 1.
 */
const HIDDEN = {key: ['hiddenStoreGrid'], enabled: false} as const

/** The `Grid` props and the filters for the products tab of a store's page. */
export function useStoreProductGrid(slug: string, isShown: boolean) {
  const [filters, setFilters] = useState(DEFAULT_STORE_FILTERS)
  const list = usePagedList({...fetchProductStore(slug, filters), ...(!isShown && HIDDEN)})

  const grid: GridProps<ProductListItem> = {
    list,
    columns: 2,
    renderItem: renderCard,
    onEndReachedThreshold: list.nextPageFailed ? 0 : 0.1,
    loading: <GridSpinner />,
    empty: {picture: 'emptySearchProduct', title: 'Ooops!', text: 'Produk tidak ditemukan'},
  }

  return {
    grid,
    filters,
    narrow: (change: Partial<StoreFilters>) => setFilters(current => ({...current, ...change})),
    startOver: () => setFilters(DEFAULT_STORE_FILTERS),
  }
}

const renderCard = (item: ProductListItem) => <ProductCard isRevamp item={item} />

/** As high as the screen, so that the page doesn't scroll back while other products load. */
function GridSpinner() {
  return (
    <View height={display.screenHeight}>
      <View size="normal">
        <Spinner />
      </View>
    </View>
  )
}
