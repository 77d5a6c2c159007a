import {BEST_SELLING, defaultValueBrand, defaultValueCategory} from '@/shared/listing/choices'

/** What the filter sheet chooses. Its "Reset" leaves the search alone. */
export const DEFAULT_CHOICES = {
  sort: BEST_SELLING,
  category: defaultValueCategory,
  brand: defaultValueBrand,
  /** Four stars and more only. */
  star: false,
  kilat: false,
  instant: false,
}

export const DEFAULT_STORE_FILTERS = {...DEFAULT_CHOICES, search: ''}

export type StoreChoices = typeof DEFAULT_CHOICES
export type StoreFilters = typeof DEFAULT_STORE_FILTERS
