import type {FlashListRef} from '@shopify/flash-list'
import {useEffect, useRef} from 'react'

import type {ProductListItem} from '@/core/catalogue/ProductListItem'
import type {PagedList} from '@/core/query/usePagedList'

import {BrandBannerCarousel} from '../components/BrandBannerCarousel'
import {ProductGrid} from '../components/ProductGrid'
import {ShimmerBrandGrid} from '../components/shimmers'

type Props = {
  list: PagedList<ProductListItem>
  /** Changes with the filters. */
  listKey: string
  brandId: string | undefined
}

const NOT_FOUND = {
  picture: 'variationNoData',
  title: 'Ooops!',
  text: 'Produk tidak ditemukan',
} as const

/** Two columns of products under the brand's banners. */
export function BrandProductGridRevamp({list, listKey, brandId}: Props) {
  const grid = useRef<FlashListRef<ProductListItem>>(null)

  // A list that comes from the cache replaces the last one without being empty in between.
  useEffect(() => {
    grid.current?.scrollToOffset({offset: 0, animated: false})
  }, [listKey])

  return (
    <ProductGrid
      ref={grid}
      list={list}
      card="brandGrid"
      header={<BrandBannerCarousel brandId={brandId} />}
      loading={<ShimmerBrandGrid />}
      empty={NOT_FOUND}
      loadingMoreText="Memuat lebih banyak..."
    />
  )
}
