import {
  each,
  either,
  flag,
  id,
  list,
  number,
  oneOf,
  optional,
  optionalText,
  record,
  sometimes,
  text,
  type RecordOf,
  type Shape,
  type Shaped,
} from '@/core/api/shape'
import {bannerTargetFields} from '@/core/navigation/bannerTarget'
import {productFields, productShape} from '@/shared/product/ProductListItem'

/** "1" is on. */
export type Flag = '0' | '1'

/** A choice of a filter. The id "0" means all. */
export const optionShape = record({id, name: text})
export type FilterOption = Shaped<typeof optionShape>

export const categoryShape = record({
  id,
  name: text,
  icon: optionalText,
  category_kilat_status: flag,
})
export type CategoryRecord = Shaped<typeof categoryShape>

const brandFields = {
  ...each(sometimes(optionalText), 'brand_id', 'id', 'brand_name', 'name'),
  ...each(sometimes(optionalText), 'brand_url', 'brand_icon', 'icon', 'url'),
}

/**
 * The server's lists name the fields of a brand differently, so read them through `brandOption` and
 * `brandPicture`.
 */
export type BrandRecord = RecordOf<typeof brandFields>
export const brandShape: Shape<BrandRecord> = either(
  record({...brandFields, brand_id: id}),
  record({...brandFields, id}),
)

/** All filters that a listing of products can send. An empty text means "any". */
export type CatalogueQuery = {
  /** The search text. */
  query: string
  /** The direction of the sort. */
  sorter: string
  sortby: string
  /** Only products with four stars or more. */
  rating: boolean
  minPrice: string
  maxPrice: string
  category: string
  brand: string
  group: string
  /** A name, while the category, brand, group and game server are ids. */
  variant: string
  server: string
  filterInstant: Flag
  filterKilat: Flag
  /** The home section whose products are listed. */
  slug?: string
}

/** The first product of a search answer also says how many products and pages there are in all. */
export const listedProductShape = record({
  ...productFields,
  ...each(sometimes(optional(number)), 'total_items', 'total_page'),
})
export type ListedProduct = Shaped<typeof listedProductShape>

/** The category, group and game server that a brand's page opens with. */
export const brandDefaultsShape = record(
  each(optionalText, 'default_category', 'default_group', 'default_server'),
)
export type BrandDefaults = Shaped<typeof brandDefaultsShape>

export const brandBannerShape = record({
  ...bannerTargetFields,
  id: text,
  ...each(optionalText, 'name', 'cover_banner_app', 'target_url'),
})
export type BrandBanner = Shaped<typeof brandBannerShape>

export const homeBannerShape = record({
  ...bannerTargetFields,
  ...each(optionalText, 'image', 'link'),
})
export type HomeBannerItem = Shaped<typeof homeBannerShape>

const sectionBannerShape = record({
  ...bannerTargetFields,
  ...each(optionalText, 'banner_app', 'banner_link_app', 'banner_type_brand'),
})
export type SectionBannerItem = Shaped<typeof sectionBannerShape>

const sectionCategoryShape = record({
  category_id: id,
  category_name: text,
  category_icon: optionalText,
})
export type SectionCategory = Shaped<typeof sectionCategoryShape>

const sectionTileShape = record({
  ...each(text, 'product_id', 'product_name'),
  ...each(optionalText, 'product_image_app', 'product_link_app'),
})
export type SectionTile = Shaped<typeof sectionTileShape>

const sectionFields = {
  ...each(text, 'id', 'title'),
  ...each(optionalText, 'description', 'link_type', 'banner_app'),
  /** The section's slug, with which "Lihat semua" opens its page. */
  url: text,
  external_link: flag,
}

const detailOf = <Entry>(entry: Shape<Entry>) => ({...sectionFields, detail: optional(list(entry))})

/** A titled block of the home. Its `type` says what `detail` lists. */
export const sectionShape = either(
  record({type: oneOf('banner'), ...detailOf(sectionBannerShape)}),
  record({type: oneOf('category'), ...detailOf(sectionCategoryShape)}),
  record({type: oneOf('brand'), ...detailOf(brandShape)}),
  record({type: oneOf('product', 'instant', 'kilat'), ...detailOf(productShape)}),
  record({type: oneOf('all_product'), ...detailOf(sectionTileShape)}),
  record({type: oneOf('other_product'), ...detailOf(oneOf())}),
  // Sections of an unknown type are kept, since an empty page would look like the end of the list.
  record({type: text, ...detailOf(oneOf())}) as Shape<never>,
)
export type MarketplaceSection = Shaped<typeof sectionShape>
