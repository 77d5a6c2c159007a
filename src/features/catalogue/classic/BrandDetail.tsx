/*
 * Shows a brand's products, either in the revamped page or in the classic grid, as a remote switch
 * decides. The classic grid starts from filters that the route may preset, and puts the brand's
 * banners and the filter panel above the listing.
 */
import type {RouteParams, ScreenProps} from '@/core/navigation/routes'
import {useSwitch} from '@/core/remoteConfig/values'

import {BrandBannerCarousel, useBrandBanners} from '../components/BrandBannerCarousel'
import {TitledPage} from '../components/TitledPage'
import {BrandDetailRevamp} from '../revamped/BrandDetailRevamp'
import {generateParamFilter} from '../rules'
import {useFreshFilters} from '../state/filters'
import {fetchListDetailBrand} from '../state/listings'
import {ClassicListing} from './ClassicListing'
import {ListingFilterPanel} from './ListingFilterPanel'
import {useFeatureSwitches} from './useFeatureSwitches'

/** The products of a brand. */
export function BrandDetail({route: {params}}: ScreenProps<'BrandDetail'>) {
  const isRevamped = useSwitch('REVAMP_BRANDS')

  // Brand "345" with category "12" gives the key "345/12". A change of either one builds a new
  // grid, with new component state.
  return isRevamped ? (
    <TitledPage title={params.brandName}>
      <BrandDetailRevamp />
    </TitledPage>
  ) : (
    <BrandProductGrid key={`${params.brandId}/${params.categoryId}`} {...params} />
  )
}

function BrandProductGrid({
  brandId,
  brandName,
  categoryId,
  categoryName,
}: RouteParams['BrandDetail']) {
  // A category is preset only if the route has both its id and its name, since a filter choice
  // consists of the two.
  const filters = useFreshFilters({
    keep: ['brand'],
    preset: categoryId && categoryName ? {category: {id: categoryId, name: categoryName}} : {},
  })
  const switches = useFeatureSwitches()
  useBrandBanners(brandId)

  // The brand in the query is the route's, passed explicitly, so the listing and the banners are
  // given the same id.
  return (
    <ClassicListing
      source={fetchListDetailBrand(generateParamFilter(filters, {brand: brandId}))}
      header={
        <>
          <BrandBannerCarousel brandId={brandId} />
          <ListingFilterPanel
            brand_id={brandId}
            brandName={brandName}
            categoryId={categoryId}
            categoryName={categoryName}
            {...switches}
          />
        </>
      }
    />
  )
}
