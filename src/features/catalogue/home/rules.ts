import type {Destination} from '@/core/navigation/routes'
import type {ProductListItem} from '@/shared/product/ProductListItem'

import type {MarketplaceSection} from '../api/types'

export type ProductSection = Extract<MarketplaceSection, {type: 'product' | 'instant' | 'kilat'}>

/**
 * The outcome of the request for the Instant or Proses Kilat products. After a failure it holds no
 * `products`.
 */
export type FetchedProducts = {products?: ProductListItem[]}

/**
 * The products for the Instant and the Proses Kilat section, which the home requests separately.
 * Absent while they load.
 */
export type SeparateProducts = {instant?: FetchedProducts; kilat?: FetchedProducts}

/**
 * A row of the home's list. The products at the end form many rows of two, since a single row would
 * be drawn all at once.
 */
export type HomeRow = {key: string} & (
  | {kind: 'section'; section: MarketplaceSection; fetched?: FetchedProducts}
  | {kind: 'productPair'; products: ProductListItem[]}
  | {kind: 'noProducts'}
)

const RAIL_LENGTH = 10

export const isProductSection = (section: MarketplaceSection): section is ProductSection =>
  section.type === 'product' || section.type === 'instant' || section.type === 'kilat'

export const isOtherProducts = (section: MarketplaceSection | undefined) =>
  section?.type === 'other_product'

export function homeRows(
  sections: MarketplaceSection[],
  separate: SeparateProducts,
  otherProducts: ProductListItem[],
): HomeRow[] {
  return sections.flatMap((section, index) => {
    const {type, title} = section
    const key = `${title}-${index}`
    // Only the first section of a type gets the separately loaded products. Otherwise, two sections
    // would show the same ones.
    const isFirst = sections.findIndex(each => each.type === type) === index
    const fetched = isFirst && (type === 'instant' || type === 'kilat') ? separate[type] : undefined
    const row: HomeRow = {kind: 'section', key, section, fetched}
    return isOtherProducts(section) ? [row, ...gridRows(key, otherProducts)] : [row]
  })
}

function gridRows(sectionKey: string, products: ProductListItem[]): HomeRow[] {
  if (products.length === 0) return [{kind: 'noProducts', key: `${sectionKey}-none`}]

  return Array.from({length: Math.ceil(products.length / 2)}, (_, pair) => ({
    kind: 'productPair',
    key: `${sectionKey}-${pair}`,
    products: products.slice(pair * 2, pair * 2 + 2),
  }))
}

export const productsOf = (section: ProductSection, fetched?: FetchedProducts) =>
  fetched?.products ?? section.detail ?? []

export const railProductsOf = (section: ProductSection, fetched?: FetchedProducts) =>
  productsOf(section, fetched).slice(0, RAIL_LENGTH)

/** The screen that "Lihat semua" opens. Undefined when the section has none. */
export function seeAllOf(
  section: MarketplaceSection,
  fetched?: FetchedProducts,
): Destination | undefined {
  const {url: slug, title} = section
  if (section.link_type !== 'slug') return undefined
  if (section.type === 'brand') return {name: 'AllBrand', params: {slug, brandName: title}}
  if (!isProductSection(section)) return undefined

  return {
    name: 'AllProduct',
    params: {
      slug,
      name: title,
      brandId: sharedBrandId(productsOf(section, fetched)),
      isInstant: section.type === 'instant' && fetched !== undefined,
      isKilat: section.type === 'kilat' && fetched !== undefined,
      sectionId: section.external_link === 1 ? '' : section.id,
    },
  }
}

function sharedBrandId(products: ProductListItem[]) {
  const brandId = products[0]?.brand_id
  return brandId && products.every(product => product.brand_id === brandId) ? brandId : ''
}
