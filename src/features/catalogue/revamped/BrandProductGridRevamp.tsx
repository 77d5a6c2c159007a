import type {PagedList} from '@/core/query/usePagedList'
import type {ProductListItem} from '@/shared/product/ProductListItem'

import {BrandBannerCarousel} from '../components/BrandBannerCarousel'
import {ProductGrid} from '../components/ProductGrid'
import {ShimmerBrandGrid} from '../components/shimmers'
import {useBackToTop} from '../components/useBackToTop'

type Props = {
  list: PagedList<ProductListItem>
  /** Changes with the filters. Each change takes the list back to its top. */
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
  const grid = useBackToTop<ProductListItem>(listKey)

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
