/*
 * Chooses how a home section looks by its `type`, and where its "see all" action leads. Banners
 * and the heading of the other products return early with layouts of their own; the remaining
 * types share `SectionBlock` and differ in what they put inside. Products can come with the
 * section or later through `fetched`, and `SectionRail` decides which of them stay on screen.
 */
import {useState} from 'react'

import {openDestination} from '@/core/navigation/openRoute'
import {resetCell} from '@/core/state/cells'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {MarketplaceSection} from '../../api/types'
import {aFilterSearch} from '../../state/filters'
import {
  isProductSection,
  railProductsOf,
  seeAllOf,
  type FetchedProducts,
  type ProductSection,
} from '../rules'
import {AllProductMosaic} from './AllProductMosaic'
import {OtherProductsSection} from './OtherProductsSection'
import {ProductSectionRail} from './ProductSectionRail'
import {SectionBlock} from './SectionBlock'
import {SingleBannerSection} from './SingleBannerSection'
import {BrandSlider, CategorySlider} from './sliders'

/**
 * The type parameter lets `SectionRail` demand a product section, while `HomeSection` accepts all
 * types.
 */
type Props<Section = MarketplaceSection> = {section: Section; fetched?: FetchedProducts}

/** Draws a section of the home by its type. A section of an unknown type shows only its title. */
export function HomeSection({section, fetched}: Props) {
  if (section.type === 'banner') {
    // Only the first entry is drawn. Without one, the section returns null before the spacing is
    // added, so it leaves no gap.
    const banner = section.detail?.[0]
    if (!banner) return null
    return (
      <View style={spaced}>
        <SingleBannerSection banner={banner} title={section.title} />
      </View>
    )
  }

  if (section.type === 'other_product') return <OtherProductsSection title={section.title} />

  // The type check is stored once and used for the description, the "see all" action and the rail,
  // so these can't disagree.
  const hasRail = isProductSection(section)
  const hasSeeAll = hasRail || section.type === 'brand'

  return (
    <View style={spaced}>
      <SectionBlock
        title={section.title}
        description={hasRail ? section.description : undefined}
        onSeeAll={hasSeeAll ? () => seeAll(section, fetched) : undefined}
      >
        {section.type === 'category' && <CategorySlider categories={section.detail ?? []} />}
        {section.type === 'brand' && <BrandSlider brands={section.detail ?? []} />}
        {section.type === 'all_product' && <AllProductMosaic tiles={section.detail} />}
        {hasRail && <SectionRail section={section} fetched={fetched} />}
      </SectionBlock>
    </View>
  )
}

/**
 * Keeps the products that it has drawn. If a late `fetched` replaced them, the cards would change
 * while the shopper looks at them.
 */
function SectionRail({section, fetched}: Props<ProductSection>) {
  const offered = railProductsOf(section, fetched)
  const [kept, setKept] = useState({section, products: offered})
  // Setting state during the render makes React render again before the old products reach the
  // screen. It can't loop: afterwards the section matches, and the kept list is either filled or
  // as empty as the offered one. If a section starts with 0 products and 6 arrive, the 6 are kept;
  // a later offer of 8 is ignored until `section` is another object.
  if (kept.section !== section || (kept.products.length === 0 && offered.length > 0)) {
    setKept({section, products: offered})
  }

  return (
    <ProductSectionRail
      products={kept.products}
      picture={section.banner_app}
      title={section.title}
      onPressSeeAll={() => seeAll(section, fetched)}
    />
  )
}

/**
 * Uses the current `fetched`, not the products that the rail has kept. The search filters are
 * reset before the destination opens, so that it doesn't start with those of an earlier search.
 * Without a destination, the filters stay untouched.
 */
function seeAll(section: MarketplaceSection, fetched?: FetchedProducts) {
  const destination = seeAllOf(section, fetched)
  if (!destination) return
  resetCell(aFilterSearch)
  openDestination(destination)
}

const spaced = {paddingBottom: spacings.space16}
