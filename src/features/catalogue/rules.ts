import {
  ALL_ID,
  BEST_SELLING,
  chosenId,
  defaultValueBrand,
  defaultValueCategory,
  type SortValue,
} from '@/shared/listing/choices'

import type {BrandRecord, CatalogueQuery, FilterOption, Flag, ListedProduct} from './api/types'

/** Instant products are voucher codes that are delivered at once. Only this category has them. */
export const INSTANT_CATEGORY_ID = '3'
/** The category whose brands the classic Proses Kilat listing offers as filters. */
export const KILAT_CATEGORY_ID = '2'

/** What the shopper has chosen for a listing. */
export type Filters = {
  sort: SortValue
  /** As typed. An empty text sets no limit. */
  price: {min: string; max: string}
  /** Only products with four stars or more. */
  star: boolean
  instant: Flag
  kilat: Flag
  search: string
  category: FilterOption
  brand: FilterOption
  server: FilterOption
  group: FilterOption
  variant: FilterOption
}

export const DEFAULT_FILTERS: Filters = {
  sort: BEST_SELLING,
  price: {min: '', max: ''},
  star: false,
  instant: '0',
  kilat: '0',
  search: '',
  category: defaultValueCategory,
  brand: defaultValueBrand,
  server: {id: ALL_ID, name: 'Semua Server'},
  group: {id: ALL_ID, name: 'Semua Group'},
  variant: {id: ALL_ID, name: 'Semua Variant'},
}

export const clearedFilters = (
  filters: Filters,
  keep: readonly (keyof Filters)[] = [],
): Filters => ({
  ...DEFAULT_FILTERS,
  ...Object.fromEntries(keep.map(name => [name, filters[name]])),
})

/**
 * Turns the filters into a listing's query. `fixed` holds what the screen sets, such as a category.
 */
export const generateParamFilter = (
  filters: Filters,
  fixed?: Partial<CatalogueQuery>,
): CatalogueQuery => ({
  query: filters.search,
  sorter: filters.sort.sorttype,
  sortby: filters.sort.sortby,
  rating: filters.star,
  minPrice: filters.price.min,
  maxPrice: filters.price.max,
  category: chosenId(filters.category.id),
  brand: chosenId(filters.brand.id),
  group: chosenId(filters.group.id),
  variant: chosenId(filters.variant.id) && filters.variant.name,
  server: chosenId(filters.server.id),
  filterInstant: filters.instant,
  filterKilat: filters.kilat,
  ...fixed,
})

export const totalProductsOf = (rows: ListedProduct[]) => rows[0]?.total_items ?? 0
export const totalPagesOf = (rows: ListedProduct[]) => rows[0]?.total_page ?? 0

export const brandOption = (brand: BrandRecord): FilterOption => ({
  id: brand.brand_id || brand.id || '',
  name: brand.brand_name || brand.name || '',
})

export const brandPicture = (brand: BrandRecord) =>
  brand.brand_icon || brand.brand_url || brand.icon || brand.url
