/*
 * Shows one of three pages, chosen by a remote switch and the route's parameters. With the switch
 * on, the revamped page appears under the route's title; otherwise a classic grid lists either a
 * section's products or the fast-delivery ones. Both grids turn the filters into a query, and pass
 * a source and a filter panel to `ClassicListing`.
 */
import type {RouteParams, ScreenProps} from '@/core/navigation/routes'
import {useSwitch} from '@/core/remoteConfig/values'

import {TitledPage} from '../components/TitledPage'
import {BrandDetailRevamp} from '../revamped/BrandDetailRevamp'
import {generateParamFilter, INSTANT_CATEGORY_ID, KILAT_CATEGORY_ID} from '../rules'
import {useFreshFilters} from '../state/filters'
import {fetchAllProduct, fetchSectionDetailProduct} from '../state/listings'
import {ClassicListing} from './ClassicListing'
import {ListingFilterPanel} from './ListingFilterPanel'
import {useFeatureSwitches} from './useFeatureSwitches'

type Params = RouteParams['AllProduct']

/** All products of a home section, or all Instant or Proses Kilat products. */
export function AllProduct({route: {params}}: ScreenProps<'AllProduct'>) {
  const isRevamped = useSwitch('REVAMP_BRANDS')
  const Grid = params.isInstant || params.isKilat ? FastProductGrid : SectionProductGrid

  // The key makes React build a new grid when the slug changes, so no component state passes from
  // one section to the next.
  return isRevamped ? (
    <TitledPage title={params.name}>
      <BrandDetailRevamp />
    </TitledPage>
  ) : (
    <Grid key={params.slug} {...params} />
  )
}

/**
 * The slug goes both into the query and to the panel, so the products and the filter choices
 * concern the same section.
 */
function SectionProductGrid({slug, name}: Params) {
  const filters = useFreshFilters()
  const switches = useFeatureSwitches()

  return (
    <ClassicListing
      submitsSearch
      source={fetchSectionDetailProduct(generateParamFilter(filters, {slug}))}
      header={<ListingFilterPanel slug={slug} categoryName={name} {...switches} />}
    />
  )
}

/** Lists only Instant or only Proses Kilat products, so the filter panel offers neither filter. */
function FastProductGrid({slug, name, isInstant, isKilat}: Params) {
  const query = generateParamFilter(useFreshFilters(), {
    filterInstant: isInstant ? '1' : '0',
    filterKilat: isKilat ? '1' : '0',
  })
  // The parent picks this grid only if one of the flags is set, so not Instant means Kilat here.
  // If both are set, Instant's category wins.
  const categoryId = isInstant ? INSTANT_CATEGORY_ID : KILAT_CATEGORY_ID

  return (
    <ClassicListing
      submitsSearch
      source={fetchAllProduct(query)}
      header={<ListingFilterPanel slug={slug} categoryId={categoryId} categoryName={name} />}
    />
  )
}
