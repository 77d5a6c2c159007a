/*
 * Shows the products of one tab, with its filter bar above the grid. The tab and its start values
 * go into `useTabFilters`; the resulting filters form the product source, and that source is
 * queried once the filters have settled. Until then a shimmer stands in for the bar and the grid.
 */
import {hashKey} from '@tanstack/react-query'

import {retryFailedRequests} from '@/core/query/queryClient'
import {usePagedList} from '@/core/query/usePagedList'
import {View} from '@/ui/View'

import {useBrandBanners} from '../components/BrandBannerCarousel'
import {ShimmerBrand, ShimmerBrandGrid, ShimmerFilterRow} from '../components/shimmers'
import {BrandFilterBar} from './BrandFilterBar'
import {BrandProductGridRevamp} from './BrandProductGridRevamp'
import type {TabParams} from './rules'
import {fetchTabProducts} from './sources'
import {useTabFilters, type TabStart} from './useTabFilters'
import {ShimmerVariationPicker} from './VariationFilterPicker'

type Props = {tab: TabParams; start: TabStart; isShown: boolean}

export function BrandCategoryTab({tab, start, isShown}: Props) {
  const tabFilters = useTabFilters(tab, start)
  const {filters, isSettled} = tabFilters
  const source = fetchTabProducts(tab, filters)
  const list = usePagedList({...source, enabled: isSettled})

  /** Also repeats all other requests that failed, such as those for the tabs and the filters. */
  function reload() {
    // The caller gets the promise of the product list alone, so a slow repeat of another request
    // does not prolong its wait.
    const reloaded = list.reload()
    void retryFailedRequests()
    return reloaded
  }

  // These exits stand below the hooks, which must run in the same order on every render. A hidden
  // tab therefore already settles its filters and loads its products.
  if (!isShown) return null
  if (!isSettled) return <TabShimmer brandId={tab.brandId} />

  // `hashKey` turns the query key into a string that stays equal while the key's contents do, even
  // if the key is a new array on each render.
  return (
    <View flex>
      <BrandFilterBar tab={tab} tabFilters={tabFilters} isLoading={list.status === 'loading'} />
      <BrandProductGridRevamp
        list={{...list, reload}}
        listKey={hashKey(source.key)}
        brandId={tab.brandId}
      />
    </View>
  )
}

function TabShimmer({brandId}: {brandId: string | undefined}) {
  // The banner's placeholder appears only if the brand has banners, so the shimmer does not
  // reserve room for nothing.
  const hasBanners = useBrandBanners(brandId).length > 0

  return (
    <View flex style={clipped}>
      <ShimmerFilterRow />
      <ShimmerVariationPicker />
      {hasBanners && <ShimmerBrand />}
      <ShimmerBrandGrid />
    </View>
  )
}

/**
 * Cuts off placeholders that reach past the tab. `as const` keeps the type at 'hidden' instead of
 * any string, as a style requires.
 */
const clipped = {overflow: 'hidden'} as const
