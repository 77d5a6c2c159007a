import {BEST_SELLING, defaultValueBrand, defaultValueCategory} from '@/shared/listing/choices'

/** The choices of the filter sheet. The search text is not one of them, so "Reset" keeps it. */
export const DEFAULT_CHOICES = {
  sort: BEST_SELLING,
  category: defaultValueCategory,
  brand: defaultValueBrand,
  /** Only products with four stars or more. */
  star: false,
  kilat: false,
  instant: false,
}

export const DEFAULT_STORE_FILTERS = {...DEFAULT_CHOICES, search: ''}

export type StoreChoices = typeof DEFAULT_CHOICES
export type StoreFilters = typeof DEFAULT_STORE_FILTERS
