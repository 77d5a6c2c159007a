import type {BannerTarget} from '@/core/navigation/bannerTarget'
import type {ProductListItem} from '@/shared/product/ProductListItem'

/** "1" is on. */
export type Flag = '0' | '1'

/** A choice of a filter. The id "0" means all. */
export type FilterOption = {id: string; name: string}

export type CategoryRecord = FilterOption & {icon?: string; category_kilat_status?: string}

/** Each list spells a brand in its own way: read it through `brandOption` and `brandPicture`. */
export type BrandRecord = Partial<
  Record<
    'brand_id' | 'id' | 'brand_name' | 'name' | 'brand_url' | 'brand_icon' | 'icon' | 'url',
    string
  >
>

export type SortValue = {sortby: string; sorttype: string}

/** All that a product listing can be asked. An empty text means "any". */
export type CatalogueQuery = {
  /** The search text. */
  query: string
  /** The direction of the sort. */
  sorter: string
  sortby: string
  /** Four stars and more only. */
  rating: boolean
  minPrice: string
  maxPrice: string
  category: string
  brand: string
  group: string
  /** The variant's name; the others are ids. */
  variant: string
  server: string
  filterInstant: Flag
  filterKilat: Flag
  /** The home section, for the listing of one. */
  slug?: string
}

/** The first product of a search answer also carries the numbers of the whole list. */
export type ListedProduct = ProductListItem & {
  total_items?: number | string
  total_page?: number | string
}

/** Where a brand's page opens. */
export type BrandDefaults = {
  default_category?: string
  default_group?: string
  default_server?: string
}

export type BrandBanner = BannerTarget & {
  id: string
  name?: string
  cover_banner_app?: string
  target_url?: string
}

export type HomeBannerItem = BannerTarget & {image?: string; link?: string}

export type SectionBannerItem = BannerTarget & {
  banner_id: string
  banner_app?: string
  banner_link_app?: string
  banner_type_brand?: string
}

export type SectionCategory = {category_id: string; category_name: string; category_icon?: string}

export type SectionTile = {
  product_id: string
  product_name: string
  product_image_app?: string
  product_link_app?: string
}

type SectionOf<Type, Entry> = {
  type: Type
  id: string
  title: string
  description?: string
  /** The slug that "Lihat semua" opens. */
  url: string
  link_type?: string
  external_link?: number
  banner_app?: string
  detail?: Entry[] | null
}

/** A block of the home. The server may also send types that this version does not know. */
export type MarketplaceSection =
  | SectionOf<'banner', SectionBannerItem>
  | SectionOf<'category', SectionCategory>
  | SectionOf<'brand', BrandRecord>
  | SectionOf<'product' | 'instant' | 'kilat', ProductListItem>
  | SectionOf<'all_product', SectionTile>
  | SectionOf<'other_product', never>
