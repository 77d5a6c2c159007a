/*
 * Shows a section's brands as a grid under a search bar. The route's `slug` and the text in
 * `aFilterSearch` together pick the paged list, so a changed text leads to another list and not to
 * a filter over the loaded rows. The bar stays mounted while the part below it changes from
 * placeholder to grid.
 */
import {useHasElapsed} from '@/core/hooks/useHasElapsed'
import type {RouteParams, ScreenProps} from '@/core/navigation/routes'
import {usePagedList} from '@/core/query/usePagedList'
import {useCellValue} from '@/core/state/useCell'
import {GRID_MARGIN} from '@/shared/listing/Grid'
import {Screen} from '@/ui/layout/Screen'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import type {BrandRecord} from '../api/types'
import {BrandGrid} from '../components/BrandGrid'
import {ListingSearchBar} from '../components/ListingSearchBar'
import {BrandsShimmer, TitleShimmer} from '../components/shimmers'
import {useBackToTop} from '../components/useBackToTop'
import {fetchListSectionDetail} from '../state/brands'
import {aFilterSearch} from '../state/filters'

const SHIMMER_MS = 1500

/** Every brand of a home section, narrowed by the name typed into the header. */
export function AllBrand({route}: ScreenProps<'AllBrand'>) {
  return (
    <Screen>
      <ListingSearchBar />
      <AllBrandGrid {...route.params} />
    </Screen>
  )
}

function AllBrandGrid({slug, brandName = 'Semua Brand'}: RouteParams['AllBrand']) {
  const search = useCellValue(aFilterSearch)
  const brands = usePagedList(fetchListSectionDetail(slug, search))
  const grid = useBackToTop<BrandRecord>(search)
  const isShimmerOver = useHasElapsed(SHIMMER_MS)

  // The hooks above have already asked for the list, so loading and the 1500 ms of the placeholder
  // run side by side. This return has to stay below them, because React needs the same hooks in
  // each render.
  if (!isShimmerOver) return <BrandGridShimmer />
  return (
    <BrandGrid
      ref={grid}
      list={brands}
      header={
        <Text
          role="heading"
          type="fs18fw700White"
          paddingHorizontal={GRID_MARGIN}
          paddingVertical={spacings.space10}
        >
          {brandName}
        </Text>
      }
    />
  )
}

function BrandGridShimmer() {
  return (
    <>
      <TitleShimmer />
      <BrandsShimmer />
    </>
  )
}
